/** Orders that are paid with money, from their creation to their confirmation. */
import { perRun, timers } from '#engine';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { g_WebSocket } from '#net/g_WebSocket';
import { connection, type Failure } from '#net/connection';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import type { RequestOf } from '#protocol/calls';
import type { ReplyCreateOrder, ReplyFinishOrder } from '#protocol/messages/pay';
import { answer } from '../answer.ts';
import { current } from '../Build.ts';
import type { Answer } from '../hosts/common.ts';
import { announceReceipt } from './receipts.ts';

/** Seconds for which an unanswered order keeps the next one back. */
const IN_FLIGHT = 7;
const RETRY_DELAY = 1;

class Orders {
  /** The pay method of the latest order: 1 WeChat Pay, 2 Alipay. */
  g_payType = 1;
  /** Made on this page, and not yet shown to the player. */
  readonly awaited = new Set<string>();
  readonly confirmed = new Set<string>();
  /** Orders to finish. They go out one by one, because a call is dropped while the same one is unanswered. */
  private readonly toFinish: string[] = [];
  private isFinishing = false;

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

  pay(order: ReplyCreateOrder): void {
    if (order.amount <= 0) return;
    this.awaited.add(order.billNo);
    if (g_DataMgr.pinfo.skipPay) this.finish(order.billNo);
    else current.build.pay?.(order);
  }

  /** For a payment service that tells how it ended. */
  outcomeOf({ billNo }: ReplyCreateOrder): Answer {
    return answer('a payment', () => this.finish(billNo), () => this.cancel(billNo));
  }

  finish(billNo: string): void {
    if (!this.toFinish.includes(billNo)) this.toFinish.push(billNo);
    this.finishNext();
  }

  cancel(billNo: string): void {
    request('CancelOrder', { billNo });
  }

  /** Fetches what was paid while the game was closed, hidden or cut off. */
  catchUp(): void {
    if (controllers._UIloadIng || g_WebSocket.isDisconnect()) return;
    this.finishNext();
    request('UpdateH5Order', {});
  }

  confirm(reply: ReplyFinishOrder): void {
    const { billNo, earlier, inAppPurchaseData } = reply;
    // An order that the server granted before is news only if its first confirmation never arrived.
    const isNews = earlier ? this.awaited.has(billNo) : reply.payType > 0 && !this.confirmed.has(billNo);
    this.awaited.delete(billNo);
    if (billNo) this.confirmed.add(billNo);
    if (isNews) {
      this.free();
      announceReceipt(earlier ?? reply, !!earlier);
    }
    if (inAppPurchaseData) current.build.consume?.(inAppPurchaseData);
  }

  private finishNext(): void {
    const [billNo] = this.toFinish;
    if (billNo === undefined || this.isFinishing || controllers._UIloadIng) return;
    this.isFinishing = true;
    request('FinishOrder', { billNo }, () => this.finishEnded(), (why) => this.finishEnded(why));
  }

  /** What the connection has lost waits for the next login. */
  private finishEnded(why?: Failure): void {
    this.isFinishing = false;
    if (why === 'lost') return;
    if (why === 'repeated') return timers.scheduleOnce(this, this.finishNext, RETRY_DELAY);
    this.toFinish.shift();
    this.finishNext();
  }
}

export const orders = perRun(() => new Orders());

G_onMessage.on('CreateOrder', (order) => orders.pay(order));
// The repeat of a receipt travels under `earlier`, where it is not booked.
book('FinishOrder', ({ billNo }) => orders.confirmed.has(billNo) ? { gain: [] } : {});
G_onMessage.on('FinishOrder', (reply) => orders.confirm(reply));
G_onMessage.on('CancelOrder', () => orders.end('取消订单'));
G_onMessage.on('PayFail', ({ msgId }) => {
  orders.end('充值失败');
  connection.settle(msgId)?.failed?.('refused');
  // A native SDK may have reported the payment of an older order under the number of a newer one.
  request('UpdateH5Order', {});
});
onLogin(() => orders.catchUp());
