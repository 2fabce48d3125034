/** The seasons of the war, twice a month by the server's calendar. */
import {
  CHALLENGE_DAYS,
  SECOND_OPENING_DAY,
  SIGN_UP_DAYS,
  type WarPhase,
  warPhase,
} from '#rules/alliance/war';
import { monthly, type Period, type Schedule, secondsADay } from '../../core/index.ts';

const seasonFrom = (index: number, start: number): Period => ({
  index,
  start,
  end: start + (SIGN_UP_DAYS + CHALLENGE_DAYS) * secondsADay,
});

/** The two seasons of the month, and the first of the next. */
function seasonsAround(time: number): Period[] {
  const { index, start, end } = monthly(time, 0);
  const middle = start + (SECOND_OPENING_DAY - 1) * secondsADay;
  return [start, middle, end].map((opening, half) => seasonFrom(2 * index + half, opening));
}

export const warSeasons: Schedule = (time) => {
  const [first, second, next] = seasonsAround(time);
  return [first, second].find(({ end }) => time < end) ?? next;
};

/** The season that opened last. Its boards are shown until the next one opens. */
export function latestSeason(time: number): Period {
  const [first, second] = seasonsAround(time);
  return time < second.start ? first : second;
}

export const startOfChallenges = ({ start }: Period): number => start + SIGN_UP_DAYS * secondsADay;

export function phaseAt(time: number): WarPhase {
  const season = latestSeason(time);
  if (time < startOfChallenges(season)) return warPhase.signUp;
  return time < season.end ? warPhase.challenge : warPhase.rest;
}
