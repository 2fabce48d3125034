/** The recruiting contest. */
import { type AwardPair, itemType } from '#rules/items';
import { dailyGoals, type KitRows, taskRows } from '../events/kitRows.ts';
import type { DailyPackRow, Places, RankReward } from '../rows.ts';

const { yxCoin: jade, zmCoin: recruitToken } = itemType;
const soulCoinBag = 2006;

const rankRewards = (rows: [Places, AwardPair[]][]): RankReward[] =>
  rows.map(([ranking, reward], index) => ({ id: index + 1, ranking, reward }));

/** The rewards that are paid at the end of every day, by the running score. */
export const ckday = rankRewards([
  [[1], [[jade, 1000], [recruitToken, 20]]],
  [[2], [[jade, 750], [recruitToken, 15]]],
  [[3], [[jade, 500], [recruitToken, 10]]],
  [[4, 10], [[jade, 300], [recruitToken, 6]]],
  [[11, 100], [[jade, 100], [recruitToken, 2]]],
]);

/** The rewards that are paid at the end of the contest. */
export const cklist = rankRewards([
  [[1], [[jade, 6000], [soulCoinBag, 20], [recruitToken, 300]]],
  [[2], [[jade, 4500], [soulCoinBag, 15], [recruitToken, 200]]],
  [[3], [[jade, 3000], [soulCoinBag, 10], [recruitToken, 100]]],
  [[4, 10], [[jade, 2000], [soulCoinBag, 6], [recruitToken, 50]]],
  [[11, 30], [[jade, 1500], [soulCoinBag, 3], [recruitToken, 30]]],
  [[31, 100], [[jade, 1000], [soulCoinBag, 1], [recruitToken, 10]]],
]);

export const recruitPacks: DailyPackRow[] = [
  { id: 1, price: 648, discount: 3.28, number: 130, conday: 10 },
  { id: 2, price: 998, discount: 6.48, number: 280, conday: 20 },
  { id: 3, price: 2998, discount: 19.98, number: 880, conday: 99 },
].map((pack) => ({ ...pack, name: '招募令', des: '招募令礼包', reward: recruitToken }));

/** The contest's daily gift, a row of `overall`. */
export const contestGift = { id: 2, name: '招募活动每天奖励妖鸡玉', number: [jade, 100] };

export const contestRows: KitRows = {
  tasks: taskRows(3, 17, Object.values(dailyGoals).map((goal) => [goal, [[jade, 30], [recruitToken, 1]]])),
};
