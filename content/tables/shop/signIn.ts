/** The thirty-day sign-in. */
import { type AwardPair, generalType, itemType } from '#rules/items';
import { itemName } from '../items/index.ts';
import type { Prize } from '../rows.ts';

/** `id` is the day, and `neme` the name of its reward. */
export type SignRow = Prize & { neme: string };

const { coin: gold, yxCoin: jade, ztCoin: stone, mcCoin: wood } = itemType;
const { jjCoin: souls, zmCoin: recruits, zbCoin: gearStones } = itemType;
const [guoJia, huangZhong, zhaoYun] = [39, 27, 10].map(generalType);

/** The rewards, five days a line, as in the window; each line ends in a larger one. */
const rewards: AwardPair[][] = [
  [[gold, 1000], [jade, 50], [guoJia, 1], [souls, 500], [recruits, 5]],
  [[gold, 10_000], [stone, 1000], [jade, 80], [gearStones, 500], [recruits, 10]],
  [[gold, 20_000], [wood, 2000], [jade, 100], [souls, 1000], [huangZhong, 1]],
  [[gold, 40_000], [stone, 3000], [jade, 120], [gearStones, 1000], [recruits, 10]],
  [[gold, 60_000], [wood, 5000], [jade, 150], [souls, 2000], [jade, 500]],
  [[gold, 100_000], [gearStones, 2000], [jade, 200], [recruits, 10], [zhaoYun, 1]],
];

export const signList = rewards.flat().map(([type, count], index): SignRow => ({
  id: index + 1,
  propType: type,
  icon: type,
  neme: itemName(type),
  intro: `签到第${index + 1}天的奖励`,
  getNum: count,
}));
