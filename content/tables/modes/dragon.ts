/** The dragon treasure: what can be raided, the shop and the rank rewards. */
import { type AwardPair, itemType } from '#rules/items';
import { type KitRows, offerRows, rankRows } from '../events/kitRows.ts';
import { numbered } from '../rows.ts';

export interface TreasureRow {
  id: number;
  /** One treasure of each group is on offer. */
  boxGroup: number;
  boxQuality: number;
  boxName: string;
  /**
   * The four odds of a group add up to 100: 55, 25, 15 and 5.
   */
  appearOdds: number;
  fixedDrop: AwardPair[];
  /** A find that comes with a chance of `dropOdds` percent. */
  mayDrop: AwardPair;
  dropOdds: number;
  /** A guard's power, as a share of the raider's when the treasure appears. */
  guardShare: number;
  /** The guards' skins. */
  skinVaule: number[];
}

const REFINING_STONE = 2008;
const GROUPS = 6;

// dprint-ignore
const grades = [
  { boxName: '土龙宝藏', appearOdds: 55, coins: 8, stones: 10, token: 3000, dropOdds: 3, share: 0.24, skins: [501, 502, 503, 504] },
  { boxName: '银龙宝藏', appearOdds: 25, coins: 12, stones: 15, token: 3000, dropOdds: 12, share: 0.5, skins: [503, 504, 505, 506] },
  { boxName: '金龙宝藏', appearOdds: 15, coins: 20, stones: 25, token: 3001, dropOdds: 30, share: 0.8, skins: [505, 506, 507, 508] },
  { boxName: '神龙宝藏', appearOdds: 5, coins: 40, stones: 50, token: 3002, dropOdds: 60, share: 1.1, skins: [507, 509, 601, 602] },
];

/**
 * The ids run through all grades of one group before the next group starts: id 7 is the third
 * grade of group 2. Adding a grade would therefore renumber the treasures of every later group.
 */
export const dragonTreasure = numbered(GROUPS * grades.length, (id): TreasureRow => {
  const group = Math.ceil(id / grades.length);
  const boxQuality = (id - 1) % grades.length + 1;
  const { boxName, appearOdds, coins, stones, token, dropOdds, share, skins } = grades[boxQuality - 1];
  // Later groups give more score and have stronger guards, from 90 percent of the grade's share in
  // group 1 to 110 percent in group 6. For id 7 the score is 20 + 2 = 22 and the guard's share is
  // round(0.8 * 94) / 100 = 0.75. The three skins are neighbours in a list of four that wraps
  // round, so none repeats: here 508, 505 and 506.
  return {
    id,
    boxGroup: 100 + group,
    boxQuality,
    boxName,
    appearOdds,
    fixedDrop: [
      [itemType.dragonCoin, coins],
      [itemType.dragonScore, coins + group],
      [REFINING_STONE, stones],
    ],
    mayDrop: [token, 1],
    dropOdds,
    guardShare: Math.round(share * (86 + 4 * group)) / 100,
    skinVaule: numbered(3, (place) => skins[(group + place) % skins.length]),
  };
});

/**
 * Rewards are pairs of item and amount. Only the first three ranks get tokens, and token 3003 is
 * sold in the shop but is neither a rank reward nor a find of the treasures above.
 */
export const dragonRows: KitRows = {
  offers: offerRows(3, 25, [
    ['朱雀令牌', [3003, 1], 740, 5],
    ['黄金令牌', [3002, 1], 160, 5],
    ['青铜令牌', [3001, 1], 40, 5],
    ['黑铁令牌', [3000, 1], 10, 5],
    ['洗练石', [REFINING_STONE, 100], 10, 50],
    ['鸡魂币福袋', [2006, 1], 20, 50],
    ['强化石福袋', [2007, 1], 20, 50],
  ]),
  rankRewards: rankRows(9, 54, [
    [[1], [[2, 6000], [7, 50], [REFINING_STONE, 500], [3002, 5]]],
    [[2], [[2, 4000], [7, 40], [REFINING_STONE, 400], [3001, 5]]],
    [[3], [[2, 2000], [7, 30], [REFINING_STONE, 300], [3000, 5]]],
    [[4, 10], [[2, 1000], [7, 25], [REFINING_STONE, 250]]],
    [[11, 51], [[2, 600], [7, 20], [REFINING_STONE, 200]]],
    [[51, 100], [[2, 400], [7, 15], [REFINING_STONE, 150]]],
    [[101, 500], [[2, 200], [7, 10], [REFINING_STONE, 100]]],
  ]),
};
