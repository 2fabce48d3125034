/** The war's dates by the device's calendar. The server keeps its own, and says so where they differ. */
import { G } from '#core/G';
import {
  CHALLENGE_DAYS,
  SECOND_OPENING_DAY,
  SIGN_UP_DAYS,
  type WarPhase,
  warPhase,
} from '#rules/alliance/war';
import { secondsADay } from '#rules/time';

/** The war's dates in the season of that time, in seconds. Challenges run from `startTime` to `restTime`. */
export function battleTime(time = G.time) {
  const date = new Date(time * 1000);
  const isFirstHalf = date.getDate() < SECOND_OPENING_DAY;
  const midnight = (months: number, day: number) =>
    new Date(date.getFullYear(), date.getMonth() + months, day).getTime() / 1000;
  const openTime = midnight(0, isFirstHalf ? 1 : SECOND_OPENING_DAY);
  const startTime = openTime + SIGN_UP_DAYS * secondsADay;
  const nextOpenTime = isFirstHalf ? midnight(0, SECOND_OPENING_DAY) : midnight(1, 1);
  return { openTime, startTime, restTime: startTime + CHALLENGE_DAYS * secondsADay, nextOpenTime };
}

export function getSeasonBattle(time = G.time): WarPhase {
  const { startTime, restTime } = battleTime(time);
  if (time < startTime) return warPhase.signUp;
  return time < restTime ? warPhase.challenge : warPhase.rest;
}
