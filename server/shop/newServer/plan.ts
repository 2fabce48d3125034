/** Which of the new-server events run when, and what their goals count. */
import { type Cycle, MONTH_DAYS, openingEvents } from '#rules/newServer';
import { type Account, type Action, type Context, type Schedule, weekly, windows } from '../../core/index.ts';

export const schedules: Record<Cycle, Schedule> = {
  week: weekly,
  month: windows({ firstDay: 1, days: MONTH_DAYS, every: MONTH_DAYS }),
};

/** A goal counts a deed within its cycle, or measures how far the player has ever come. Shops have none. */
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

/** The server's weeks take turns, each with two goals and their shops. What opens early comes first. */
const rotation = [[3, 4, 7, 8], [5, 6, 14, 16], [9, 10, 13, 15]];
/** In place of the last, when it comes for the first time: no player is far enough for astrology yet. */
const EARLY_WEEK = 2;
const earlyEvents = [9, 10, 3, 4];

/** Calendar weeks, from the one in which the account was made. */
const OPENING_WEEKS = 4;

const weeksSince = ({ calendar }: Context, time: number) =>
  calendar.period(weekly).index - weekly(time, 0).index;

export const isOpening = (context: Context): boolean =>
  weeksSince(context, context.account.createTime) < OPENING_WEEKS;

export function runningEvents(context: Context, cycle: Cycle): number[] {
  if (cycle === 'month') return Object.keys(goals.month).map(Number);
  const week = Math.max(0, weeksSince(context, context.calendar.openingTime));
  const turn = week === EARLY_WEEK ? earlyEvents : rotation[week % rotation.length];
  return [...isOpening(context) ? openingEvents : [], ...turn];
}
