/** The treasure boxes. */
import { type AwardPair, itemType } from '#rules/items';
import { prizeGrade, REFRESH_PRICE_ID, SIGN_IN_TYPE } from '#rules/treasureBoxes';
import type { DailyPackRow, DrawnPrize } from '../rows.ts';
import { goal, type KitRows, taskRows } from './kitRows.ts';
import { bag, rare, wing } from './prizes.ts';

const { coin, yxCoin: jade, ztCoin: stone, mcCoin: wood, jjCoin: soulCoin, zbCoin: gearStone } = itemType;
const { zmCoin: recruitToken, relicCoin: meteorIron, wxStone: trayStone, skinCoin, horseSoul } = itemType;
const { astrologyCoin: starChart, adamaCoin: diamond, ropeNum: rope, leatherRopeNum: leatherRope } = itemType;
const { tokenStone, starSoulCoin, qinLong, baiHu, zhuQue, xuanWu, treasureCoin: key } = itemType;

export interface BoxPrizeRow extends DrawnPrize {
  /** A `prizeGrade`. */
  r_Type: number;
  /** The chance that a set holds it, in thousandths of a percent. */
  showchance: number;
}

type Prize = [item: AwardPair, weight: number];

/** Each item in so many growing amounts; the more, the rarer. */
const amounts = (steps: number, ...items: AwardPair[]): Prize[] =>
  items.flatMap(([type, count]) =>
    Array.from({ length: steps }, (_, step): Prize => [[type, count * (step + 1)], steps - step])
  );

const shelfPrizes: [grade: number, prizes: Prize[]][] = [
  [prizeGrade.top, [
    [[rare.caoZhi, 1], 30],
    [[rare.jiangWei, 1], 30],
    [[rare.maDaiSkin, 1], 30],
    [[rare.liuShanSkin, 1], 30],
    [[wing.fiveColours, 1], 30],
    [[wing.leviathan, 2], 100],
    [[wing.cicada, 5], 100],
    [[bag.mythicCard, 4], 200],
    [[bag.largeJade, 12], 225],
    [[recruitToken, 60], 225],
  ]],
  [prizeGrade.middle, amounts(5, [recruitToken, 5], [jade, 900], [starChart, 5], [skinCoin, 240])],
  [prizeGrade.middle, amounts(5, [trayStone, 300], [qinLong, 50], [baiHu, 50], [zhuQue, 50], [xuanWu, 50])],
  [prizeGrade.common, amounts(6, [coin, 30_000], [stone, 800], [wood, 1600])],
  [prizeGrade.common, amounts(6, [soulCoin, 250], [gearStone, 50], [meteorIron, 6])],
  [prizeGrade.common, amounts(6, [trayStone, 8], [tokenStone, 8], [starSoulCoin, 4])],
  [prizeGrade.common, amounts(6, [horseSoul, 6], [rope, 1], [leatherRope, 1])],
  [prizeGrade.common, amounts(6, [jade, 15], [skinCoin, 5], [diamond, 1])],
];

/**
 * A set of boxes holds one prize from each shelf, so the printed chances are exact. Only for a player who already has one
 * of the skins, the other prizes of its shelf are a little likelier.
 */
export const shelves = shelfPrizes.map(([r_Type, prizes], shelf) => {
  const firstId = 1 + shelfPrizes.slice(0, shelf).flatMap(([, earlier]) => earlier).length;
  const total = prizes.reduce((sum, [, weight]) => sum + weight, 0);
  return prizes.map(([[rewardId, rewardNum], weight], index): BoxPrizeRow => ({
    id: firstId + index,
    r_Type,
    rewardId,
    rewardNum,
    weight,
    showchance: Math.round(100_000 * weight / total),
  }));
});

export const flop = shelves.flat();

/**
 * How readily a prize of each grade comes out of the next box: the best come last. A set's free first box is worth less
 * than the refresh that deals another set, or refreshing would pay for itself.
 */
export const gradeWeights = { [prizeGrade.top]: 0.1, [prizeGrade.middle]: 1, [prizeGrade.common]: 60 };

export const boxRefreshPrice = { id: REFRESH_PRICE_ID, name: '妖鸡宝藏每次刷新价格', number: [jade, 100] };

export const operaPacks = [[328, 35, 10], [648, 75, 20], [1998, 240, 99]].map((
  [price, number, conday],
  index,
): DailyPackRow => ({
  id: index + 1,
  name: '钥匙礼包',
  des: `${number}把黄金钥匙`,
  price,
  discount: price / 100,
  reward: key,
  number,
  conday,
}));

/** The keys that each player is sent as the event begins. With those of the sign-in, they open seven boxes of a set. */
export const welcomeKeys = 50;

/** The event's rows of `sevendays`. */
export const boxSignIn = [1, 1, 2, 2, 2, 3, 3].map((keys, day) => ({
  id: 8 + day,
  type: SIGN_IN_TYPE,
  reward: [key, keys],
}));

export const boxRows: KitRows = {
  tasks: taskRows(
    6,
    47,
    [100, 200, 300, 500, 800, 1200, 1500, 2000, 3000, 4000, 5000, 6000].map((keys) => [
      goal('goldKeyUsed', '累计使用{1}个黄金钥匙', keys, key),
      [keys % 3000 ? [recruitToken, 4 + keys / 100] : [rare.caoZhi, 1], [skinCoin, keys / 10]],
    ]),
  ),
};
