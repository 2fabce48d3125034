import { G } from '#core/G';
import { clientOnly } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { onPurchase } from '#platform/purchase';
import type { Activity } from './Activity.ts';

const counted = (bought: Record<number, number>, id: number, more: number) => ({
  ...bought,
  [id]: (bought[id] ?? 0) + more,
});

/**
 * Writes the replies, pushes and purchases of an activity into its record, and books what its shop costs.
 * A feature calls this once, as it loads.
 */
export function connectActivity(activity: Activity): void {
  const { plan: { tasks = [], packs, shop, pass }, calls } = activity;

  clientOnly(activity, 'isjump');
  onLogin(() => {
    activity.isjump = false;
    activity.fetch();
  });
  if (calls.record) G_onMessage.on(calls.record, (record) => activity.update(record));

  G_onMessage.on('ClaimActivityTask', (_reply, { taskId }) => {
    const id = Number(taskId), { taskProcesses } = activity.record;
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
    G_onMessage.on(
      calls.exchange,
      ({ num }, { id }) => activity.update({ shop: counted(activity.record.shop, id, num) }),
    );
  }

  if (pass && calls.pass) {
    onPurchase(pass.goodsType, () => activity.update({ seniorBuy: true }));
    G_onMessage.on(
      calls.pass,
      ({ simpleReward, seniorReward }) => activity.update({ simpleReward, seniorReward }),
    );
  }
}
