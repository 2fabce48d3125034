import { AttrMap, type AwardPair, type CurrencyKey } from '#rules/items';
import { G } from '../G.ts';
import type { PinfoChange, PinfoNumberKey } from './pinfo.ts';
import { store } from './records.ts';
import { vv } from '../vv.ts';

const entriesOf = (change: PinfoChange) => Object.entries(change) as [PinfoNumberKey, number][];

/** Tells of amounts that were added. */
export function announcePinfo(deltas: PinfoChange): void {
  const changes = entriesOf(deltas).filter(([, delta]) => delta);
  for (const [key, delta] of changes) G.event.emit(`${key}_change`, delta);
  if (deltas.coin || deltas.yxCoin) G.event.emit('NeedRefreshAttr', deltas);
  if (changes.length) G.event.emit('PinfoChange', deltas);
}

/** Adds amounts, which may be negative, and announces each. What a reply gives or takes goes through `book`. */
export function setPinfoBy(deltas: PinfoChange | undefined): void {
  if (!deltas) return;
  for (const [key, delta] of entriesOf(deltas)) if (delta) store.pinfo[key] += delta;
  announcePinfo(deltas);
}

/** Sets new values. The events carry the differences. */
export function setPinfoTo(values: PinfoChange): void {
  setPinfoBy(
    Object.fromEntries(entriesOf(values).map(([key, value]) => [key, value - store.pinfo[key]])),
  );
}

/** An item type with its amount, or amounts by currency. */
export type Cost = Readonly<AwardPair> | Partial<Record<CurrencyKey, number>>;

const isPair = (cost: Cost): cost is Readonly<AwardPair> => Array.isArray(cost);

/** The name of the first thing of which the player has too little. */
function lacking(cost: Cost): string | undefined {
  if (isPair(cost)) {
    const item = G.gc.Item[cost[0]];
    return item?.sName && (store.pinfo[item.sName] ?? 0) < cost[1] ? item.Name : undefined;
  }
  const key = (Object.keys(cost) as CurrencyKey[]).find((key) => store.pinfo[key] < (cost[key] ?? 0));
  return key && AttrMap[key].name;
}

/** Whether the player can pay. What has no counter is always affordable. */
export function isEnough(cost: Cost, showTip = false): boolean {
  const name = lacking(cost);
  if (name && showTip) vv.configMgr.addTips(`${name}不足`);
  return !name;
}
