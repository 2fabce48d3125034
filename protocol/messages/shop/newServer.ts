/** The events of a new server. */
import { int, list, message, type Value } from '../../schema.ts';
import { ArrayList } from '../common.ts';

/** The new-server events of the week and of the month. */
export const NewServerEvents = message({
  newMonthEventData: list(ArrayList),
  newMonthEventList: list(int),
  newMonthEventNum: int,
  newMonthEventTime: int,
  newWeekEventData: list(ArrayList),
  newWeekEventList: list(int),
  newWeekEventNum: int,
  newWeekEventTime: int,
});
export type NewServerEvents = Value<typeof NewServerEvents>;
