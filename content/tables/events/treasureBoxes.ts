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
    [[rare.caoZhi, 1], 15],
    [[rare.jiangWei, 1], 15],
    [[rare.maDaiSkin, 1], 10],
    [[rare.liuShanSkin, 1], 10],
    [[wing.fiveColours, 1], 20],
    [[wing.leviathan, 1], 60],
    [[wing.sunCrow, 1], 170],
    [[bag.mythicCard, 1], 200],
    [[bag.largeJade, 1], 250],
    [[recruitToken, 40], 250],
  ]],
  [prizeGrade.middle, amounts(5, [recruitToken, 2], [jade, 100], [starChart, 2], [skinCoin, 15])],
  [prizeGrade.middle, amounts(5, [trayStone, 100], [qinLong, 5], [baiHu, 5], [zhuQue, 5], [xuanWu, 5])],
  [prizeGrade.common, amounts(6, [coin, 4000], [stone, 20], [wood, 20])],
  [prizeGrade.common, amounts(6, [soulCoin, 80], [gearStone, 25], [meteorIron, 4])],
  [prizeGrade.common, amounts(6, [trayStone, 8], [tokenStone, 5], [starSoulCoin, 4])],
  [prizeGrade.common, amounts(6, [horseSoul, 4], [rope, 1], [leatherRope, 1])],
  [prizeGrade.common, amounts(6, [jade, 10], [skinCoin, 1], [diamond, 1])],
];

/** A set of boxes holds one prize from each shelf, so the printed chances are exact. */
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

/** How readily a prize of each grade comes out of the next box: the best tends to come last. */
export const gradeWeights = { [prizeGrade.top]: 1, [prizeGrade.middle]: 8, [prizeGrade.common]: 60 };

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

/** Its rows of `sevendays`. */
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
