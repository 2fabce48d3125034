/** The seven-day ranking. */
import { type AwardPair, generalType, itemType } from '#rules/items';
import { sevenRaces } from '#rules/sevenRank';
import { JADE_A_FEN } from '../rows.ts';
import { type KitRows, packRows, rankRows } from './kitRows.ts';

const { coin, yxCoin: jade, jjCoin: soulCoin, zmCoin: recruitToken } = itemType;

/**
 * Only the first three places win the race's general, in 3, 2 and 1 copies. The list has six rows,
 * and the caller's id step relies on that number.
 */
const prizesOf = ({ rewards, general }: typeof sevenRaces[number], firstId: number) =>
  rankRows(rewards, firstId, [
    [[1], [[generalType(general), 3], [jade, 3000], [recruitToken, 30]]],
    [[2], [[generalType(general), 2], [jade, 2000], [recruitToken, 20]]],
    [[3], [[generalType(general), 1], [jade, 1500], [recruitToken, 15]]],
    [[4, 10], [[jade, 1000], [recruitToken, 10]]],
    [[11, 30], [[jade, 500], [recruitToken, 5]]],
    [[31, 100], [[jade, 200], [recruitToken, 2]]],
  ]);

/**
 * Every content grows in step with `fen`, so a dearer pack gives no better rate: 128 brings 76,800
 * coins and 5,760 soul coins.
 */
const pack = (fen: number, limit: number): [number, number, AwardPair[]] => [fen, limit, [
  [jade, JADE_A_FEN * fen],
  [coin, 600 * fen],
  [soulCoin, 45 * fen],
]];

/**
 * Each race takes six ids in a row, the first from 29 and the second from 35. Another row of
 * places in `prizesOf` needs a larger step, or ids would collide.
 */
export const sevenRankRows: KitRows = {
  packs: packRows(4, 21, '开服冲榜礼包', [
    pack(128, 10),
    pack(328, 20),
    pack(648, 40),
    pack(998, 60),
    pack(1998, 99),
    pack(2998, 999),
  ]),
  rankRewards: sevenRaces.flatMap((race, index) => prizesOf(race, 29 + 6 * index)),
};
