/** The events of a new server. */
import { int, json, list, message, row, type Value } from '../../schema.ts';
import { ArrayList, CommonAward } from '../common.ts';

/** The new-server events of the week and of the month. Each time is the start of its cycle. */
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

export const NewServerState = json(100015, {
  reply: { ...NewServerEvents.fields, newWeekEventData: list(row(int)), newMonthEventData: list(row(int)) },
});

/** An event's number, and a value for each of its rows: the progress of a goal, or the packs bought. */
const progress = { eventId: int, eventData: list(int) };

export const NewServerProgress = json(100013, { push: { eventType: int, ...progress } });

/** `eventIndex` is the id of the goal's row. */
const claim = {
  request: { eventId: int, eventIndex: int },
  reply: { ...progress, eventIndex: int, award: CommonAward },
};
export const WeekEventAward = json(100014, claim);
export const MonthEventAward = json(100016, claim);
