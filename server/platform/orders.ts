/** Prices, confirms and grants every purchase. What is sold, and for how much, the features' `Seller`s say. */
import { MsgType } from '#protocol/MsgType';
import { Receipt, ReplyCreateOrder, ReplyFinishOrder } from '#protocol/messages/pay';
import { goodsTypes } from '#rules/goods';
import { type Context, type Endpoint, type Handlers, itemType, Refusal, refuse } from '../core/index.ts';
import { type Order, OrderBook } from './orderBook.ts';

const sellerOf = (context: Context, goodsType: number) => context.sellerOf(goodsType) ?? refuse('商品不存在');

/**
 * The seller's offer for these goods. A seller of only one thing doesn't look at the id, so a negative one is refused
 * here, before it is stored with the order.
 */
const offerOf = (context: Context, goodsType: number, goodsId: number) =>
  goodsId < 0 ? refuse('商品不存在') : sellerOf(context, goodsType).offer(context, goodsId);

function isStillSold(context: Context, { goodsType, goodsId }: Order): boolean {
  try {
    offerOf(context, goodsType, goodsId);
    return true;
  } catch (error) {
    if (error instanceof Refusal) return false;
    throw error;
  }
}

/** Hands over what an order has paid for. Goods that sold out while the player was paying are made good in vouchers. */
function grant(context: Context, order: Order): Receipt {
  const { goodsType, goodsId, amount, route } = order;
  const receipt = Receipt.create(
    isStillSold(context, order)
      ? { payType: goodsType, goodsId, ...sellerOf(context, goodsType).deliver(context, goodsId) }
      : { payType: goodsTypes.vouchers, award: context.grant([[itemType.voucher, amount]]) },
  );
  new OrderBook(context).setState(order, 'granted', receipt);
  if (route !== 'voucher') context.bump('fenPaid', amount);
  if (receipt.payType !== goodsTypes.vouchers) context.bump('fenSpent', amount);
  return receipt;
}

function pushOwed(context: Context): void {
  for (const order of new OrderBook(context).owed()) {
    context.push('FinishOrder', { ...ReplyFinishOrder.create(grant(context, order)), repeat: false });
  }
}

/** Huawei's client sends the host's purchase record in place of a bill number. */
function readPurchaseRecord(text: string): { billNo: string; purchased: boolean } | undefined {
  try {
    const { developerPayload, purchaseState } = JSON.parse(text);
    return typeof developerPayload === 'string'
      ? { billNo: developerPayload, purchased: purchaseState === 0 }
      : undefined;
  } catch {
    return undefined;
  }
}

export const orderHandlers: Handlers = {
  CreateOrder(context, { goodsType, goodsId = 0 }) {
    const { price: amount, name } = offerOf(context, goodsType, goodsId);
    const book = new OrderBook(context);
    const { skipPay } = context.account.platform;
    const { billNo } = book.add({
      billNo: book.billNo(),
      goodsType,
      goodsId,
      amount,
      route: skipPay ? 'test' : 'money',
      state: skipPay || amount === 0 ? 'paid' : 'open',
    });
    // The client starts no payment for what is free.
    if (amount === 0) pushOwed(context);
    return ReplyCreateOrder.create({
      amount,
      billNo,
      remark: name,
      orderStr: billNo,
      timestamp: String(context.now),
    });
  },

  /**
   * Grants an order that is paid. If the host hasn't told of its payment, a push tells the failure in place of a reply.
   */
  FinishOrder(context, { billNo }) {
    const record = readPurchaseRecord(billNo);
    const book = new OrderBook(context);
    const order = book.find(record?.billNo ?? billNo);
    const inAppPurchaseData = record ? billNo : '';
    if (order?.state === 'granted') return { ...book.receiptOf(order), inAppPurchaseData, repeat: true };
    if (order && (order.state === 'paid' || record?.purchased))
      return { ...grant(context, order), inAppPurchaseData, repeat: false };
    context.push('PayFail', { msgId: MsgType.FinishOrder });
    return undefined;
  },

  CancelOrder(context, { billNo }) {
    const book = new OrderBook(context);
    const order = book.find(billNo);
    if (order?.state === 'open' || (order?.route === 'test' && order.state === 'paid'))
      book.setState(order, 'cancelled');
    return {};
  },

  /** Hands over what was paid while the player was away. */
  UpdateH5Order(context) {
    pushOwed(context);
    return {};
  },

  VoucherPurchase(context, { goodsType, goodsId }) {
    if (goodsType === goodsTypes.vouchers) refuse('代金券不能用代金券购买');
    const { price: amount } = offerOf(context, goodsType, goodsId);
    const book = new OrderBook(context);
    if (context.count(itemType.voucher) < amount)
      return { code: 1, voucher: 0, ...Receipt.create({ payType: goodsType, goodsId }) };
    context.spend([[itemType.voucher, amount]]);
    const order = book.add({
      billNo: book.billNo(),
      goodsType,
      goodsId,
      amount,
      route: 'voucher',
      state: 'paid',
    });
    const receipt = grant(context, order);
    return { code: 0, ...context.counters('voucher'), ...receipt };
  },
};

export const orderEndpoints: Record<string, Endpoint> = {
  /** Stands for the notice by which a host's payment service tells a game's server that an order is paid. */
  'POST /pay/notify'({ database }, fields) {
    const billNo = fields.get('billNo') ?? '';
    database.run(
      `UPDATE orders SET state = 'paid' WHERE billNo = ? AND state IN ('open', 'cancelled')`,
      billNo,
    );
    const known = database.rows('SELECT billNo FROM orders WHERE billNo = ?', billNo).length > 0;
    return known ? { code: 200, msg: '' } : { code: 400, msg: '订单不存在' };
  },

  'GET /pay/orders': ({ database }) => ({
    code: 200,
    data: database.rows(
      `SELECT billNo, server, player, time, goodsType, goodsId, amount, route, state
       FROM orders ORDER BY rowid DESC LIMIT 500`,
    ),
  }),
};
