/** The seven-day sign-in. */
import { generalType, itemType } from '#rules/items';
import { SEVEN_DAYS_TYPE } from '#rules/welfare';
import { boxSignIn } from '../events/treasureBoxes.ts';

const { coin, yxCoin, zmCoin, jjCoin, zbCoin } = itemType;

/** Six award pairs, and the generals of whom the seventh day gives one. */
export const sevenDayRewards = [
  [zmCoin, 3],
  [coin, 50_000],
  [yxCoin, 300],
  [jjCoin, 3000],
  [zbCoin, 2000],
  [zmCoin, 10],
  [9, 10, 13, 25, 26, 27].map(generalType),
];

export const sevendays = [
  ...sevenDayRewards.map((reward, index) => ({ id: index + 1, type: SEVEN_DAYS_TYPE, reward })),
  ...boxSignIn,
];
