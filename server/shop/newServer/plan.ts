/** Which of the new-server events run when, and what their goals count. */
import { type Cycle, MONTH_DAYS, openingEvents } from '#rules/newServer';
import { type Account, type Action, type Context, type Schedule, weekly, windows } from '../../core/index.ts';

export const schedules: Record<Cycle, Schedule> = {
  week: weekly,
  month: windows({ firstDay: 1, days: MONTH_DAYS, every: MONTH_DAYS }),
};

/**
 * The goals by event. One counts a deed within its cycle or measures how far a player has ever come. Shops have none.
 */
export const goals: Record<Cycle, Partial<Record<number, Action | ((account: Account) => number)>>> = {
  week: {
    1: ({ gkNum }) => gkNum,
    2: ({ trial }) => trial.cleared,
    3: 'recruit',
    5: 'arenaWin',
    7: 'bossChallenged',
    9: 'warPoints',
    11: ({ lord }) => lord.level,
    12: ({ power }) => power,
    13: 'astrology',
    14: 'ropeThrown',
  },
  month: { 1: 'arenaPoints', 2: 'fenPaid' },
};

/**
 * The week events, of which three sets take turns by the server's weeks: two goals each, with their shops. What opens
 * early comes first.
 */
const rotation = [[3, 4, 7, 8], [5, 6, 14, 16], [9, 10, 13, 15]];
/**
 * The weeks of the first and the last set's first turns, in which `earlyEvents` run instead: no player can challenge
 * many bosses yet, nor is far enough for astrology.
 */
const earlyWeeks = [0, 2];
const earlyEvents = [3, 4, 9, 10];

/** For how many calendar weeks an account has the opening events, from the one in which it was made. */
const OPENING_WEEKS = 4;

const weeksSince = ({ calendar }: Context, time: number) =>
  calendar.period(weekly).index - weekly(time, 0).index;

export const isOpening = (context: Context): boolean =>
  weeksSince(context, context.account.createTime) < OPENING_WEEKS;

export function runningEvents(context: Context, cycle: Cycle): number[] {
  if (cycle === 'month') return Object.keys(goals.month).map(Number);
  const week = Math.max(0, weeksSince(context, context.calendar.openingTime));
  const turn = earlyWeeks.includes(week) ? earlyEvents : rotation[week % rotation.length];
  return [...isOpening(context) ? openingEvents : [], ...turn];
}
