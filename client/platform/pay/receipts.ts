/** The end of every purchase, by whichever route: its event. */
import { Emitter, perRun } from '#engine';
import { G_gameEvent } from '#core/G_gameEvent';
import { Tool } from '#core/Tool';
import type { Receipt } from '#protocol/messages/pay';

/** The purchase events of the goods types 1 to 13. */
const namedEvents = [
  'BuyYJY',
  'BuyCZLB',
  'BuyTQJK',
  'BuyJJSHOP',
  'FirstCharge',
  'Buyxslb',
  'BuyYJZL',
  'BuyTZL',
  'BuyWeekActivity',
  'Buyxsl',
  'jiazhong',
  'mxlb',
  'houserBox',
] as const;
type NamedEvent = typeof namedEvents[number];

declare module '#core/events' {
  interface SceneEvents extends Record<NamedEvent, Receipt> {
    [purchase: `order_${number}`]: Receipt;
  }
}

export const purchaseEventOf = (goodsType: number): NamedEvent | `order_${number}` =>
  namedEvents[goodsType - 1] ?? `order_${goodsType}`;

export type Buyer = (receipt: Receipt) => void;

/** Who waits for a receipt, by goods, because the confirmations of two orders of one type may come in either order. */
const waiting = perRun(() => ({ buyers: new Map<string, Buyer>() }));

export function awaitReceipt(goodsType: number, goodsId: number | undefined, buyer: Buyer): void {
  waiting.buyers.set(`${goodsType} ${goodsId ?? 0}`, buyer);
}

const records = new Emitter<Record<number, Receipt> & { any: number }>();

/** Has `write` put each purchase of a goods type into the feature's record. A feature calls this once, as it loads. */
export function onPurchase(goodsType: number, write: (receipt: Receipt) => void): void {
  records.on(goodsType, write);
}

/** Has `hear` get the goods type of each purchase, for what counts them all. */
export function onAnyPurchase(hear: (goodsType: number) => void): void {
  records.on('any', hear);
}

/** A repeated receipt is only shown: the login has brought what it bought. */
export function announceReceipt(receipt: Receipt, isRepeat = false): void {
  if (!isRepeat) {
    records.emit(receipt.payType, receipt);
    records.emit('any', receipt.payType);
  }
  const event = purchaseEventOf(receipt.payType);
  const buyer = waiting.buyers.get(`${receipt.payType} ${receipt.goodsId}`);
  if (buyer) G_gameEvent.once(event, buyer);
  // Nobody listens for what was ordered before the page was last opened.
  if (G_gameEvent.hasListener(event)) G_gameEvent.emit(event, receipt);
  else Tool.showAward(receipt.award);
}
