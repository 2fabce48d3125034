export const secondsADay = 86_400;

/** Days and weeks turn at 0:00 in UTC+8. */
const zoneOffset = 8 * 3600;
/** Day 0, 1 January 1970, was the Thursday of its week. */
const daysFromMonday = 3;

export const dayOf = (time: number): number => Math.floor((time + zoneOffset) / secondsADay);
export const weekOf = (day: number): number => Math.floor((day + daysFromMonday) / 7);
export const startOfDay = (day: number): number => day * secondsADay - zoneOffset;

/** The date at one moment on one server. */
export class Calendar {
  constructor(readonly now: number, readonly openingTime: number) {}

  get day(): number {
    return dayOf(this.now);
  }

  /** 1 on the day on which the server opened. */
  get serverDay(): number {
    return this.day - dayOf(this.openingTime) + 1;
  }
}
