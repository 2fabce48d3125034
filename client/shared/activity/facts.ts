/** Turns rows of the activity tables into the facts that the lists show. */
import type { RowOf } from '#content/tables/index';
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import { nameOfItem } from '#kit';
import { request } from '#net/request';
import { purchase } from '#platform/purchase';
import type { CommonAward, TaskProcess } from '#protocol/messages/common';
import type { ActivityPlan } from '#rules/activities';
import { type AwardPair, itemType } from '#rules/items';
import { keepsCard } from '../generals/boughtCards.ts';
import type { OfferFacts } from './ExchangeShop.tsx';
import type { PackFacts } from './PackList.tsx';
import type { TaskFacts } from './TaskList.tsx';

type ById<Entry> = Readonly<Partial<Record<number, Entry>>>;

/** A callback for any request or purchase whose reply has an award. */
export const showReplyAward = ({ award }: { award?: CommonAward }): void => award && Tool.showAward(award);

/** The item types that a list names beside their pictures. */
const namedItems: readonly number[] = [itemType.longZhu, itemType.firecrackers];
const captionOf = (reward: readonly AwardPair[]): string =>
  reward.flatMap(([type]) => namedItems.includes(type) ? [nameOfItem(type)] : []).join('、');

export const tasksOf = (group: number, progress: ById<TaskProcess>): TaskFacts[] =>
  Object.values(G.gc.activityTask[group] ?? {}).map(({ id, content, jdNum, useProp, reward }) => ({
    text: X.STR(content, jdNum, G.gc.tips[useProp]?.name ?? ''),
    progress: progress[id]?.num ?? 0,
    target: jdNum,
    taken: progress[id]?.hasTaken ?? false,
    reward,
    caption: captionOf(reward),
    claim: () => request('ClaimActivityTask', { taskId: String(id) }, showReplyAward),
  }));

/**
 * The progress of all tasks as the day begins: those of the daily group start anew, and only the login counts already.
 * The day may begin while the tables are still loading.
 */
export const tasksAtMidnight = (
  group: number,
  progress: Record<number, TaskProcess>,
): Record<number, TaskProcess> => ({
  ...progress,
  ...Object.fromEntries(
    Object.values((G.gc as Partial<typeof G.gc>).activityTask?.[group] ?? {}).map((
      { id, action },
    ) => [id, { num: action === 'login' ? 1 : 0, hasTaken: false }]),
  ),
});

/** The packs of an activity, for its plan's `packs`. */
export function packsOf(packs: ActivityPlan['packs'], bought: ById<number>): PackFacts[] {
  if (!packs) return [];
  const rows = G.gc.activityPacks[packs.group] ?? {};
  return Object.values(rows).map(({ id, describe, reward, PriceShows, limit }) => ({
    title: describe,
    reward,
    caption: captionOf(reward),
    price: PriceShows,
    bought: bought[id] ?? 0,
    limit,
    buy: () => purchase(packs.goodsType, id, showReplyAward),
  }));
}

export const offersOf = (
  { type, currency }: { type: number; currency: number },
  bought: ById<number>,
  buy: (id: number, quantity: number) => void,
): OfferFacts[] =>
  Object.values(G.gc.exchangeMall[type] ?? {}).map((row) => ({
    item: [row.exchangeId, row.exchangeNum],
    name: row.exchangeName,
    price: [currency, row.exchangePrice],
    bought: bought[row.id] ?? 0,
    limit: row.exchangeTimes,
    buy: (quantity) => keepsCard(row.exchangeId) && buy(row.id, quantity),
  }));

/**
 * The rows of a shop whose server lists the purchases left by row, the row 1 first. The list may have more than this
 * client's table.
 */
export const rowsOnSale = <Row>(rows: ById<Row>, left: readonly number[]): { row: Row; left: number }[] =>
  left.flatMap((count, index) => {
    const row = rows[index + 1];
    return row ? [{ row, left: count }] : [];
  });

export const rankRewardsOf = (group: number): RowOf<'activityList'>[] =>
  Object.values(G.gc.activityList[group] ?? {});
