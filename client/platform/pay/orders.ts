/** Orders that are paid with money, from their creation to their confirmation. */
import { perRun, timers } from '#engine';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { connection, type Failure } from '#net/connection';
import { onLogin } from '#net/login';
import { loginAgain, refresh, request, requestPatiently } from '#net/request';
import type { RequestOf } from '#protocol/calls';
import type { ReplyCreateOrder, ReplyFinishOrder } from '#protocol/messages/pay';
import { answer } from '../answer.ts';
import { current } from '../Build.ts';
import type { Answer } from '../hosts/common.ts';
import { announceReceipt } from './receipts.ts';

/** Seconds for which an unanswered order keeps the next one back. */
const IN_FLIGHT = 7;
const RETRY_DELAY = 1;
/** Seconds until a silent server is asked again, for each time that it was asked again before. */
const PATIENCE = 20;

interface Order {
  billNo: string;
  /** 0 for an order that this client didn't make: the host says that the player has bought something before. */
  goodsType: number;
  goodsId: number;
  /** The server is told this once the money is paid: the bill number, or the host's record. */
  proof?: string;
  isReported?: boolean;
  /** How often the server has left the report unanswered. */
  silences?: number;
  isConfirmed?: boolean;
  /** The host says that the player hasn't paid, which may turn out wrong. */
  isCancelled?: boolean;
  /** A login since the order was made may have brought the goods. */
  isOld?: boolean;
}

class Orders {
  /** The pay method of the latest order: 1 WeChat Pay, 2 Alipay. */
  g_payType = 1;
  private made: Order[] = [];
  private isReporting = false;
  private needsLogin = false;

  create(order: RequestOf<'CreateOrder'>, guarded: boolean): void {
    this.g_payType = order.payType;
    if (guarded) {
      connection.g_createOrder = true;
      // This takes the place of an older order's timer.
      timers.scheduleOnce(this, this.free, IN_FLIGHT);
    }
    request('CreateOrder', order, undefined, (why) => why === 'refused' && this.free());
  }

  free(): void {
    connection.g_createOrder = false;
  }

  end(tip: string): void {
    this.free();
    vv.configMgr.addTips(tip);
  }

  pay(order: ReplyCreateOrder, { goodsType, goodsId = 0 }: RequestOf<'CreateOrder'>): void {
    this.made.push({ billNo: order.billNo, goodsType, goodsId });
    if (order.amount <= 0) return;
    if (g_DataMgr.pinfo.skipPay) this.finish(order.billNo);
    else current.build.pay?.(order);
  }

  /** The answer to hand to a payment service that tells how a payment ended. */
  outcomeOf({ billNo }: ReplyCreateOrder): Answer {
    return answer('a payment', () => this.finish(billNo), () => this.cancel(billNo));
  }

  /** The payment service has the money. `proof` is what the server is told of it. */
  finish(billNo: string, proof = billNo): void {
    let order = this.made.find((one) => one.billNo === billNo);
    if (!order) this.made.push(order = { billNo, goodsType: 0, goodsId: 0, isOld: true });
    // The server may have heard of the payment first, and has confirmed it by itself.
    if (order.isConfirmed && proof === billNo) return;
    Object.assign(order, { proof, isReported: false, isCancelled: false });
    this.report();
  }

  cancel(billNo: string): void {
    const order = this.made.find((one) => one.billNo === billNo);
    if (order) order.isCancelled = true;
    request('CancelOrder', { billNo });
  }

  /** Fetches what was paid while the game was closed, hidden or cut off. */
  catchUp(): void {
    if (controllers._UIloadIng || !connection.loadOpen) return;
    this.report();
    refresh('UpdateH5Order');
  }

  /** Marks all orders as old: what is reported or confirmed after a reconnect may have counted before. */
  loggedIn(isSamePlayer: boolean): void {
    if (!isSamePlayer) this.made = [];
    for (const order of this.made) Object.assign(order, { isOld: true, isReported: order.isConfirmed });
    this.catchUp();
  }

  /**
   * Which order a confirmation is for, and whether the goods are certainly new to the client. Only our own server says
   * so. Others name just the goods, may confirm by themselves, and may do so a second time.
   */
  judge({ payType, goodsId, repeat }: ReplyFinishOrder, proof: string): { order?: Order; counts: boolean } {
    const isOfThese = (order: Order) =>
      order.goodsType === payType && (!goodsId || order.goodsId === goodsId);
    const alike = this.made.filter(isOfThese);
    const open = alike.find(({ isConfirmed, isCancelled }) => !isConfirmed && !isCancelled)
      ?? alike.find(({ isConfirmed }) => !!isConfirmed === !!repeat);
    const asked = this.made.find((order) => proof && order.proof === proof);
    const isAsked = asked && (!asked.goodsType || isOfThese(asked) || !open);
    const order = isAsked ? asked : open ?? alike[0];
    const isNew = order && !order.isConfirmed && !order.isOld && (isAsked || alike.length === 1);
    return { order, counts: repeat === undefined ? !!isNew : !repeat };
  }

  confirm(reply: ReplyFinishOrder, proof: string): void {
    const { payType, repeat, inAppPurchaseData } = reply;
    const { order, counts } = this.judge(reply, proof);
    if (inAppPurchaseData) current.build.consume?.(inAppPurchaseData);
    // An empty reply says that the server has yet to hear of the payment.
    if (!payType || (order?.isConfirmed && !counts)) return;
    if (order) order.isConfirmed = true;
    // An unknown order is noted too: a server that confirms it at every login must not cause the next login each time.
    else this.made.push({ billNo: '', goodsType: payType, goodsId: reply.goodsId, isConfirmed: true });
    this.free();
    this.needsLogin ||= !counts && !(repeat && order?.isOld);
    // Nothing can be shown before the game has opened, and the login after that has the goods.
    if (controllers._UIloadIng) return;
    const goodsId = order?.goodsType === payType ? order.goodsId : reply.goodsId;
    announceReceipt({ ...reply, goodsId }, !counts);
    this.report();
  }

  /** Reports the payments one by one, because a call is dropped while the same one is unanswered. */
  private report(): void {
    if (this.isReporting || controllers._UIloadIng) return;
    const order = this.made.find(({ proof, isReported }) => proof && !isReported);
    if (!order?.proof) return this.checkBooks();
    const ended = (why?: Failure) => {
      this.isReporting = false;
      if (why === 'lost' && !connection.loadOpen) return;
      if (why === 'repeated') return timers.scheduleOnce(this, this.report, RETRY_DELAY);
      order.isReported = true;
      if (why === 'refused') order.proof = undefined;
      if (why === 'lost') this.reportAgain(order);
      this.report();
    };
    this.isReporting = true;
    requestPatiently('FinishOrder', { billNo: order.proof }, () => ended(), ended);
  }

  /**
   * Reports again a payment that the server left unanswered: it has yet to hear of the money, or its answer was lost.
   */
  private reportAgain(order: Order): void {
    const again = () => {
      order.isReported = order.isConfirmed;
      this.report();
    };
    const { silences = 0 } = order;
    order.silences = silences + 1;
    if (silences === 0) order.isReported = false;
    else timers.scheduleOnce(order, again, PATIENCE * silences);
  }

  private checkBooks(): void {
    if (!this.needsLogin) return;
    this.needsLogin = false;
    loginAgain();
  }
}

export const orders = perRun(() => new Orders());

G_onMessage.on('CreateOrder', (order, asked) => orders.pay(order, asked));
book('FinishOrder', (reply, { billNo }) => orders.judge(reply, billNo).counts ? {} : { gain: [] });
G_onMessage.on('FinishOrder', (reply, { billNo }) => orders.confirm(reply, billNo));
G_onMessage.on('CancelOrder', () => orders.end('取消订单'));
G_onMessage.on('PayFail', ({ msgId }) => {
  orders.end('充值失败');
  connection.settle(msgId)?.failed?.('refused');
  // A native SDK may have reported the payment of an older order under the number of a newer one.
  refresh('UpdateH5Order');
});
onLogin((_login, _isReconnect, isSamePlayer) => orders.loggedIn(isSamePlayer));
