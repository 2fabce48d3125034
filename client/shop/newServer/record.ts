import type { NewServerRow } from '#content/tables/shop/newServer';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { defineFeature } from '#core/PDA';
import { vv } from '#core/vv';
import { connection } from '#net/connection';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { onPurchase } from '#platform/purchase';
import type { NewServerEvents } from '#protocol/messages/shop/newServer';
import { goodsTypes } from '#rules/goods';
import { type Cycle, cycles, MONTH_DAYS, openingEvents } from '#rules/newServer';
import { secondsADay, secondsAWeek } from '#rules/time';

declare module '#core/PDA' {
  interface Features {
    Activity: Record<Cycle, { events: NewServerEvent[]; end: number }>;
  }
}
declare module '#core/events' {
  interface GameEvents {
    /** A value of a new-server event has changed, of the week or of the month. */
    newMonthEventData_change: void;
  }
}

export interface NewServerEvent {
  cycle: Cycle;
  id: number;
  /** For each row: the progress of a goal or `CLAIMED`, or the packs bought. */
  value: number[];
}

export const activity = defineFeature(
  'Activity',
  (): Record<Cycle, { events: NewServerEvent[]; end: number }> => ({
    week: { events: [], end: 0 },
    month: { events: [], end: 0 },
  }),
);

export function rowsOf({ cycle, id }: NewServerEvent): NewServerRow[] {
  // A push may come before the tables have.
  const { newServerWeekEvent, newServerMonthEvent } = vv.gameMgr.uiActivity ?? {};
  return (cycle === 'week' ? newServerWeekEvent : newServerMonthEvent)?.[`activity${id}`] ?? [];
}

export const isShop = (event: NewServerEvent): boolean => rowsOf(event).some((row) => 'article' in row);

/** Whether a goal is reached and unclaimed, or a free gift untaken. */
export const isRed = (event: NewServerEvent): boolean =>
  rowsOf(event).some((row, index) =>
    'article' in row ? row.price === 0 && event.value[index] === 0 : event.value[index] >= row.jdNum
  );

/** Whether to list an event. No shop is listed where nothing is sold, nor an event that only a newer client knows. */
export const isOffered = (event: NewServerEvent): boolean =>
  rowsOf(event).length > 0 && (!!g_DataMgr.pinfo.offBuy || !isShop(event));

/**
 * Whether an event never lights the main screen's dot: the stage and trial events, unless the opening tab is offered.
 */
const isMuted = ({ id }: NewServerEvent) => id <= 2 && !g_DataMgr.pinfo.isOpenNewTask;

export const weekRed = (): boolean =>
  activity.week.events.some((event) => isRed(event) && isOffered(event) && !isMuted(event));
export const monthRed = (): boolean => activity.month.events.some(isRed);

const announce = () => G.event.emit('newMonthEventData_change');

function take(record: NewServerEvents): void {
  const cycleOf = (cycle: Cycle, ids: number[], data: { value: number[] }[], end: number) => ({
    events: ids.map((id, index) => ({ cycle, id, value: data[index]?.value ?? [] })),
    end,
  });
  activity.week = cycleOf(
    'week',
    record.newWeekEventList,
    record.newWeekEventData,
    record.newWeekEventTime + secondsAWeek,
  );
  activity.month = cycleOf(
    'month',
    record.newMonthEventList,
    record.newMonthEventData,
    record.newMonthEventTime + MONTH_DAYS * secondsADay,
  );
  announce();
}

const takeValues =
  (cycle: Cycle | undefined) => ({ eventId, eventData }: { eventId: number; eventData: number[] }) => {
    for (const event of cycle ? activity[cycle].events : [])
      if (event.id === eventId) event.value = eventData;
    announce();
  };

onLogin(({ otherData }) => take(otherData));

G_onMessage.on('DailyUpdate', (push) => {
  // Only the login carries the flag, which would outlast the opening events.
  g_DataMgr.pinfo.isOpenNewTask &&= push.newWeekEventList.some((id) => openingEvents.includes(id));
  take(push);
});

G_onMessage.on('NewServerState', (reply) => {
  const wrapped = (data: number[][]) => data.map((value) => ({ value }));
  take({
    ...reply,
    newWeekEventData: wrapped(reply.newWeekEventData),
    newMonthEventData: wrapped(reply.newMonthEventData),
  });
});

G_onMessage.on('WeekEventAward', takeValues('week'));
G_onMessage.on('MonthEventAward', takeValues('month'));
G_onMessage.on('NewServerProgress', (push) => {
  const cycle = (['week', 'month'] as const).find((one) => cycles[one] === push.eventType);
  const write = () => takeValues(cycle)(push);
  // A shop's values may hold the purchase whose receipt is still on its way, and which is counted as it comes.
  if (cycle && isShop({ cycle, id: push.eventId, value: [] })) connection.afterReplies(write);
  else write();
});

onPurchase(goodsTypes.eventPack, ({ goodsId }) => {
  for (const event of activity.week.events) {
    const index = rowsOf(event).findIndex((row) => 'article' in row && row.id === goodsId);
    if (index >= 0) event.value[index]++;
  }
  announce();
});
