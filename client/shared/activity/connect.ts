import { G } from '#core/G';
import { clientOnly } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { connection } from '#net/connection';
import { onLogin } from '#net/login';
import { onPurchase } from '#platform/purchase';
import type { Activity } from './Activity.ts';
import { tasksAtMidnight } from './facts.ts';

const counted = (bought: Record<number, number>, id: number, more: number) => ({
  ...bought,
  [id]: (bought[id] ?? 0) + more,
});

/** Writes purchases that a push counts. The push may have overtaken their receipts, which must not count them again. */
export function stateCounts(write: () => void): void {
  write();
  if (connection.pending.length > 0) connection.afterReplies(write);
}

function renewTasks(activity: Activity): void {
  const { plan: { tasks = [] }, record: { taskProcesses } } = activity;
  const daily = tasks.filter(({ per }) => per === 'day');
  if (daily.length > 0)
    activity.update({
      taskProcesses: daily.reduce((progress, { group }) => tasksAtMidnight(group, progress), taskProcesses),
    });
}

/**
 * Writes the replies and purchases of an activity into its record, and books what its shop costs. A feature calls this
 * once, as it loads.
 */
export function connectActivity(activity: Activity): void {
  const { plan: { tasks = [], packs, shop, pass }, calls } = activity;

  clientOnly(activity, 'isjump');
  onLogin(() => {
    activity.isjump = false;
    activity.fetch();
  });
  if (calls.record) G_onMessage.on(calls.record, (record) => activity.update(record));
  // A record that can't be asked for begins the day by itself.
  else G_onMessage.on('DailyUpdate', () => renewTasks(activity));

  G_onMessage.on('ClaimActivityTask', (_reply, { taskId }) => {
    const id = Number(taskId);
    const { taskProcesses } = activity.record;
    if (!tasks.some(({ group }) => G.gc.activityTask[group]?.[id])) return;
    activity.update({ taskProcesses: { ...taskProcesses, [id]: { ...taskProcesses[id], hasTaken: true } } });
  });

  if (packs)
    onPurchase(
      packs.goodsType,
      ({ goodsId }) => activity.update({ payBox: counted(activity.record.payBox, goodsId, 1) }),
    );

  if (shop && calls.exchange) {
    book(calls.exchange, (_reply, { id, num }) => ({
      cost: [[shop.currency, num * G.gc.exchangeMall[shop.type][id].exchangePrice]],
    }));
    G_onMessage.on(calls.exchange, (reply, { id }) => {
      // Where the reply doesn't say how many were bought, a push does.
      if ('num' in reply) activity.update({ shop: counted(activity.record.shop, id, reply.num) });
    });
  }

  if (pass) onPurchase(pass.goodsType, () => activity.update({ seniorBuy: true }));
}
