/** The one way in which anything is bought for money or vouchers. */
import { g_DataMgr } from '#core/g_DataMgr';
import { services } from '#core/services';
import { session } from '#core/session';
import { vv } from '#core/vv';
import { serverList } from '#net/serverList';
import { isNative } from '#net/hostGlue';
import { connection } from '#net/connection';
import type { RequestOf } from '#protocol/calls';
import { goodsTypes } from '#rules/goods';
import { current } from './Build.ts';
import { orders } from './pay/orders.ts';
import { awaitReceipt, type Buyer } from './pay/receipts.ts';
import { View_selectPay } from './pay/View_selectPay.tsx';

export { announceReceipt, onAnyPurchase, onPurchase, purchaseEventOf } from './pay/receipts.ts';

const ANDROID = 1;
const IOS = 2;

const device = () => current.runtime.system === 'ios' && !isNative(session.platformName) ? IOS : ANDROID;

/** Whether goods may be paid with money as well. Elsewhere money buys only vouchers. */
export const takesMoney = (): boolean => session.platformName === 'x7' || device() === IOS;

function orderOf(goodsType: number, goodsId: number | undefined, payType: number): RequestOf<'CreateOrder'> {
  const { oppo } = current.runtime;
  return {
    goodsType,
    goodsId,
    payType,
    device: device(),
    channel: session.platformName === 'tt' ? 2 : 1,
    gameArea: serverList.serverName || 'Morvaska（1服）',
    ...oppo && { appVersion: '1.0.1', engineVersion: String(oppo.systemInfo().platformVersionCode ?? '') },
  };
}

interface OrderTerms {
  /** Pays with money where that is taken, though the player has vouchers. */
  force?: boolean;
  /** The goods cost nothing, so there is nothing to ask, and no host that could be paid. */
  isFree?: boolean;
  /** Runs unless the order is refused because another is in flight, or the player backs out of choosing how to pay. */
  accepted?(): void;
}

/** Orders goods. */
export function CreateOrder(
  goodsType: number,
  goodsId?: number,
  { force = false, isFree = false, accepted }: OrderTerms = {},
): void {
  const place = (payType: number) => {
    const isPack = goodsType === goodsTypes.vouchers;
    const withMoney = isPack || (takesMoney() && !isFree && (force || g_DataMgr.pinfo.voucher <= 0));
    const guarded = withMoney && (isPack || session.platformName !== 'x7');
    if (guarded && connection.g_createOrder) return vv.configMgr.addTips('正在处理订单，请稍等');
    accepted?.();
    if (withMoney) orders.create(orderOf(goodsType, goodsId, payType), guarded);
    else services.buyWithVouchers?.(goodsType, goodsId, isFree);
  };
  if (session.platformName === 'tapTap' && !isFree) View_selectPay.show(place);
  else place(1);
}

/**
 * Orders goods and listens for their purchase event. `bought` runs once for each confirmed order, perhaps long
 * after the window that sold them has closed; it only shows. The receipt's award is booked by then, and `onPurchase`
 * has written the feature's record. `price` is needed only where it may be 0.
 */
export function purchase(
  goodsType: number,
  goodsId: number | undefined,
  bought: Buyer,
  price?: number,
): void {
  const accepted = () => awaitReceipt(goodsType, goodsId, bought);
  CreateOrder(goodsType, goodsId, { accepted, isFree: price === 0 });
}
