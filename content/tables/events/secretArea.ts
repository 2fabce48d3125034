/** The secret area. */
import { type AwardPair, itemType } from '#rules/items';
import { wishCosts, wishPrizeType } from '#rules/secretArea';
import { numbered } from '../rows.ts';
import {
  dailyGoals,
  type EventPassRow,
  goal,
  type KitRows,
  offerRows,
  packRows,
  taskRows,
} from './kitRows.ts';
import { bag, rare, token, wing } from './prizes.ts';

const { coin, yxCoin: jade, jjCoin: soulCoin, zbCoin: gearStone, zmCoin: recruitToken, skinCoin } = itemType;
const { astrologyCoin: starChart, tokenStone, wxStone: trayStone, wishStone, wishCoin, wishExp } = itemType;

/**
 * Each layer's grand prize with its weight among a hundred others, the wing that lies on it, and how many times the first
 * layer's usual prizes it gives.
 */
const layers: [grand: AwardPair, weight: number, wing: number, times: number][] = [
  [[starChart, 30], 4, wing.kite, 1],
  [[recruitToken, 50], 2.5, wing.white, 2],
  [[tokenStone, 2000], 3, wing.clockwork, 4],
  [[token.phoenix, 1], 2.5, wing.butterfly, 8],
  [[rare.liuShan, 1], 1, wing.blueBird, 16],
];

const usualPrizes = (cost: number, times: number, wing: number): [AwardPair, weight: number][] => [
  [[wishCoin, 5 * cost], 26],
  [[coin, 50_000 * times], 12],
  [[trayStone, 60 * times], 12],
  [[jade, 160 * times], 8],
  [[wing, 1], 1],
  [[soulCoin, 1200 * times], 11],
  [[skinCoin, 40 * times], 7],
  [[gearStone, 450 * times], 11],
  [[recruitToken, cost], 4],
  [[tokenStone, 70 * times], 8],
];

/** `deplete` is the stones that a wish costs on the row's layer. */
export const uncharted = layers.flatMap(([grand, grandWeight, wing, times], index) => {
  const deplete = wishCosts[index];
  const prizes: [AwardPair, number][] = [[grand, grandWeight], ...usualPrizes(deplete, times, wing)];
  return prizes.map(([[rewardId, rewardNum], weight], spot) => ({
    id: index * prizes.length + spot + 1,
    layer: index + 1,
    type: spot === 0 ? wishPrizeType.grand : wishPrizeType.usual,
    rewardId,
    rewardNum,
    weight,
    deplete,
  }));
});

/** In the shorter events the last five grades are twice as steep: the last takes every task of every day. */
export const unchartedBattle = numbered(35, (grade): EventPassRow => {
  const steps = grade + Math.max(0, grade - 30);
  return {
    grade,
    price: grade === 1 ? '9.98' : '0',
    yjExp: [[wishExp, 6 * steps], [wishExp, 10 * steps], [wishExp, 16 * grade]],
    generalAward: [grade % 5 ? [jade, 20] : [wishStone, 3]],
    upAward: [[recruitToken, 2], [wishStone, 2]],
  };
});

/** The stones that each player is sent as the event begins. */
export const welcomeStones = 10;

const { login, recruit, market, arena, friendGifts, goldExchange, allianceBoss } = dailyGoals;
const goals = [
  login,
  recruit,
  goal('wishStoneUsed', '使用{1}个{2}', 10, wishStone),
  market,
  arena,
  friendGifts,
  goldExchange,
  allianceBoss,
];

export const secretAreaRows: KitRows = {
  tasks: taskRows(
    12,
    103,
    goals.map((goal) => [goal, [[wishExp, 10], goal === login ? [wishStone, 1] : [jade, 20]]]),
  ),
  packs: packRows(10, 58, '许愿礼包', [
    [128, 2, [[jade, 1280], [wishStone, 10]]],
    [328, 3, [[jade, 1280], [wishStone, 15]]],
    [648, 5, [[jade, 1280], [wishStone, 31]]],
    [1298, 10, [[jade, 1280], [wishStone, 64]]],
    [2998, 99, [[jade, 1280], [wishStone, 150]]],
  ]),
  offers: offerRows(7, 58, [
    ['刘禅', [rare.liuShan, 1], 850, 2],
    ['乐不思蜀', [rare.liuShanSkin, 1], 600, 1],
    ['凤凰火羽', [wing.phoenix, 1], 800, 1],
    ['神话武将卡', [bag.mythicCard, 1], 240, 2],
    ['黄金虎符', [token.tiger, 1], 100, 3],
    ['天地灵石', [trayStone, 100], 10, 50],
    ['皮肤币', [skinCoin, 100], 15, 20],
    ['洗练石', [tokenStone, 50], 5, 40],
    ['金币', [coin, 40_000], 1, 99],
  ]),
};
