/** What both sides of the seven-day journey agree on. */
import { secondsADay } from './time.ts';

export const JOURNEY_DAYS = 7;

/** A row's `type`, which is the tab that lists it. */
export const journeyTabs = { daily: 2, theme: 3, packs: 4 } as const;
/** A pack's `buyType`. */
export const paidWith = { jade: 1, money: 2 } as const;

/** The day of the journey, from 1. */
export const journeyDay = (now: number, endTime: number): number =>
  Math.floor((now - endTime) / secondsADay) + JOURNEY_DAYS + 1;
