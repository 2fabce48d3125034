/** The one calendar of all features: days, weeks, months and event windows in UTC+8, by the server's clock. */
import { secondsADay, secondsAnHour } from '#rules/time';

export { secondsADay, secondsAnHour };

/** Days and weeks turn at 0:00 in UTC+8. */
const zoneOffset = 8 * secondsAnHour;
/** Day 0, 1 January 1970, was the Thursday of its week. */
const daysFromMonday = 3;

export const dayOf = (time: number): number => Math.floor((time + zoneOffset) / secondsADay);
export const weekOf = (day: number): number => Math.floor((day + daysFromMonday) / 7);
export const startOfDay = (day: number): number => day * secondsADay - zoneOffset;

/** One day, week, season or event window. Both times are whole minutes; `end` is the first second after it. */
export interface Period {
  /**
   * The period's number, which rises by one from each period of a schedule to the next. Store it to notice that a new
   * one has begun.
   */
  readonly index: number;
  readonly start: number;
  readonly end: number;
}

/** Finds the period that runs at `time`, or else the next. A schedule that is over for good gives its last. */
export type Schedule = (time: number, openingTime: number) => Period;

const wholeDays = (index: number, firstDay: number, days: number): Period => ({
  index,
  start: startOfDay(firstDay),
  end: startOfDay(firstDay + days),
});

export const daily: Schedule = (time) => wholeDays(dayOf(time), dayOf(time), 1);

/** Weeks, from Monday to Sunday. */
export const weekly: Schedule = (time) => {
  const week = weekOf(dayOf(time));
  return wholeDays(week, week * 7 - daysFromMonday, 7);
};

export const monthly: Schedule = (time) => {
  const date = new Date((time + zoneOffset) * 1000);
  const index = date.getUTCFullYear() * 12 + date.getUTCMonth();
  const startOf = (month: number) => Date.UTC(Math.floor(month / 12), month % 12) / 1000 - zoneOffset;
  return { index, start: startOf(index), end: startOf(index + 1) };
};

export interface WindowPlan {
  /** The server day on which the first window opens; the server's opening day is 1. */
  firstDay: number;
  days: number;
  /** Days from one start to the next: as many as `days` for seasons. If this is missing, there is only one window. */
  every?: number;
}

/** Event windows and seasons, which count from the server's opening. The first has the index 0. */
export const windows = ({ firstDay, days, every = 0 }: WindowPlan): Schedule => (time, openingTime) => {
  const first = dayOf(openingTime) + firstDay - 1;
  const index = every && Math.max(0, Math.floor((dayOf(time) - first - days) / every) + 1);
  return wholeDays(index, first + index * every, days);
};

/** The same hours of every day: `dailyHours(12, 13.5)` is from 12:00 to 13:30. */
export const dailyHours = (from: number, to: number): Schedule => (time) => {
  const at = (day: number, hour: number) => startOfDay(day) + Math.round(hour * 60) * 60;
  const day = dayOf(time) + (time < at(dayOf(time), to) ? 0 : 1);
  return { index: day, start: at(day, from), end: at(day, to) };
};

/** The periods that ended after `from` and by `to`, the earliest first. */
export function periodsEnded(schedule: Schedule, openingTime: number, from: number, to: number): Period[] {
  const ended: Period[] = [];
  for (let time = from;;) {
    const period = schedule(time, openingTime);
    if (period.end <= time || period.end > to) return ended;
    ended.push(period);
    time = period.end;
  }
}

/** The date at one moment on one server. */
export class Calendar {
  constructor(readonly now: number, readonly openingTime: number) {}

  get day(): number {
    return dayOf(this.now);
  }

  /** The server's day, which is 1 on the day on which it opened. */
  get serverDay(): number {
    return this.day - dayOf(this.openingTime) + 1;
  }

  /** The period that is running, or else the next; the last, if none is to come. */
  period(schedule: Schedule): Period {
    return schedule(this.now, this.openingTime);
  }

  running(schedule: Schedule): Period | undefined {
    const period = this.period(schedule);
    return period.start <= this.now && this.now < period.end ? period : undefined;
  }
}
