/** The new-server events of the week and of the month: goals to claim and packs to buy. */
import { eventRows } from '#content/tables/shop/newServer';
import type { RequestOf } from '#protocol/calls';
import { goodsTypes } from '#rules/goods';
import type { AwardPair } from '#rules/items';
import { CLAIMED, type Cycle, cycles, openingEvents } from '#rules/newServer';
import { unlocks } from '#rules/unlocks';
import { checkUnlocked, type Context, type Feature, refuse } from '../../core/index.ts';
import { mailLeftovers } from '../../shared/activity/index.ts';
import { goals, isOpening, runningEvents, schedules } from './plan.ts';

interface EventState {
  /** The index of the week or month to which this state belongs. */
  period: number;
  counted: number;
  /** The progress of which the player has been told. It follows `counted` once the feature is unlocked. */
  shown: number;
  /** How often each row was claimed or bought, by its id. */
  taken: Partial<Record<number, number>>;
  /** Whether the event is over and what was left unclaimed has been sent. */
  isSettled?: boolean;
}

declare module '../../core/account.ts' {
  interface Account {
    newServer: Record<Cycle, Partial<Record<number, EventState>>>;
  }
}

const bothCycles = ['week', 'month'] as const;

/**
 * The index of the period to which an event's state belongs. The opening events pay only once, so theirs is always 0.
 */
const periodOf = ({ calendar }: Context, cycle: Cycle, event: number): number =>
  cycle === 'week' && openingEvents.includes(event) ? 0 : calendar.period(schedules[cycle]).index;

/** The player's state in an event, which starts anew with each period. */
function stateOf(context: Context, cycle: Cycle, event: number): EventState {
  const period = periodOf(context, cycle, event);
  const states = context.account.newServer[cycle];
  const state = states[event];
  return state?.period === period ? state : states[event] = { period, counted: 0, shown: 0, taken: {} };
}

function valuesOf(context: Context, cycle: Cycle, event: number): number[] {
  const { shown, taken } = stateOf(context, cycle, event);
  return eventRows(cycle, event).map((row) =>
    'article' in row ? taken[row.id] ?? 0 : taken[row.id] ? CLAIMED : shown
  );
}

/** The JSON reply carries each event's values bare, and the login and the daily push in a wrapper. */
function recordOf<Entry>(context: Context, wrap: (value: number[]) => Entry) {
  const [week, month] = bothCycles.map((cycle) => {
    const list = runningEvents(context, cycle);
    const { index, start } = context.calendar.period(schedules[cycle]);
    return { list, index, start, data: list.map((event) => wrap(valuesOf(context, cycle, event))) };
  });
  return {
    newWeekEventList: week.list,
    newWeekEventData: week.data,
    newWeekEventNum: week.index,
    newWeekEventTime: week.start,
    newMonthEventList: month.list,
    newMonthEventData: month.data,
    newMonthEventNum: month.index,
    newMonthEventTime: month.start,
  };
}

/** Sends what was left unclaimed in the events that are over. */
function settleEvents(context: Context): void {
  mailLeftovers(context, '限时活动', bothCycles.flatMap((cycle) => leftoversOf(context, cycle)));
}

function leftoversOf(context: Context, cycle: Cycle): AwardPair[] {
  const running = runningEvents(context, cycle);
  return Object.entries(context.account.newServer[cycle]).flatMap(([key, state]) => {
    if (!state || state.isSettled) return [];
    const event = Number(key);
    if (running.includes(event) && state.period === periodOf(context, cycle, event)) return [];
    state.isSettled = true;
    return eventRows(cycle, event).flatMap((row) =>
      'article' in row || state.taken[row.id] || state.shown < row.jdNum ? [] : row.reward
    );
  });
}

const wrappedRecord = (context: Context) => recordOf(context, (value) => ({ value }));

const runningGoals = (context: Context) =>
  bothCycles.flatMap((cycle) =>
    runningEvents(context, cycle).map((event) => ({ cycle, event, goal: goals[cycle][event] }))
  );

const claim = (cycle: Cycle) => (context: Context, { eventId, eventIndex }: RequestOf<'WeekEventAward'>) => {
  checkUnlocked(context.account, 'Activity');
  if (!runningEvents(context, cycle).includes(eventId)) refuse('活动已结束');
  const row = eventRows(cycle, eventId)[eventIndex - 1];
  const { shown, taken } = stateOf(context, cycle, eventId);
  if (!row || 'article' in row) return refuse('任务不存在');
  if (taken[row.id]) refuse('已领取');
  if (shown < row.jdNum) refuse('未达到领取条件');
  taken[row.id] = 1;
  return {
    eventId,
    eventIndex,
    eventData: valuesOf(context, cycle, eventId),
    award: context.grant(row.reward),
  };
};

function packOnSale(context: Context, id: number) {
  checkUnlocked(context.account, 'Activity');
  for (const event of runningEvents(context, 'week')) {
    const pack = eventRows('week', event).find((row) => row.id === id);
    if (pack && 'article' in pack) return { pack, taken: stateOf(context, 'week', event).taken };
  }
  return refuse('活动已结束');
}

export const newServer: Feature = {
  start: () => ({ newServer: { week: {}, month: {} } }),
  newDay: settleEvents,
  login: (context) => ({ isOpenNewTask: isOpening(context), otherData: wrappedRecord(context) }),
  dailyPush: wrappedRecord,

  onAction(context, action, times) {
    for (const { cycle, event, goal } of runningGoals(context)) {
      if (goal === action) stateOf(context, cycle, event).counted += times;
    }
  },

  settle(context) {
    // Events are settled here too, because a prize that is due at midnight opens the account before its daily reset.
    settleEvents(context);
    if (context.account.gkNum < unlocks.Activity.gkNum) return;
    for (const { cycle, event, goal } of runningGoals(context)) {
      const state = stateOf(context, cycle, event);
      const progress = typeof goal === 'function' ? goal(context.account) : state.counted;
      if (progress <= state.shown) continue;
      state.shown = progress;
      context.push('NewServerProgress', {
        eventType: cycles[cycle],
        eventId: event,
        eventData: valuesOf(context, cycle, event),
      });
    }
  },

  handlers: {
    NewServerState: (context) => recordOf(context, (value) => value),
    WeekEventAward: claim('week'),
    MonthEventAward: claim('month'),
  },

  sells: {
    [goodsTypes.eventPack]: {
      offer(context, id) {
        const { pack, taken } = packOnSale(context, id);
        return (taken[id] ?? 0) < pack.quota ? pack : refuse('礼包已售罄');
      },
      deliver(context, id) {
        const { pack, taken } = packOnSale(context, id);
        taken[id] = (taken[id] ?? 0) + 1;
        return { award: context.grant(pack.article) };
      },
    },
  },
};
