/** The seven-day sign-in. `sevenDaySign` has a `dayState` for each day. */
import { int, json, list } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const SevenDays = json(100057, { reply: { sevenDaySign: list(int) } });
/** `id` is 0 for the earliest of the first six days that is due, or the item type of the last day's general. */
export const SevenDaysAward = json(100058, {
  request: { id: int },
  reply: { sevenDaySign: list(int), award: CommonAward },
});
