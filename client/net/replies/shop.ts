/*
 * Takes in what the server says about payments: VIP and fund data are merged into `buyData`, a
 * daily payment is passed on as an event, and an order's end clears `g_createOrder`.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { vv } from '#core/vv';
import { G_onMessage } from '../G_onMessage.ts';
import { line } from '../connection.ts';

declare module '#core/events' {
  interface SceneEvents {
    PushDailyPay: void;
  }
}

function endOrder(tip: string): void {
  line.g_createOrder = false;
  vv.configMgr.addTips(tip);
}

G_onMessage.on('PayFail', ({ msgId }) => {
  endOrder('充值失败');
  line.settle(msgId)?.failed?.('refused');
});
G_onMessage.on('CancelOrder', () => endOrder('取消订单'));

G_onMessage.on('PushVipUp', (vip) => Object.assign(g_DataMgr.buyData, vip));
G_onMessage.on('GetValueFundList', (funds) => Object.assign(g_DataMgr.buyData, funds));
G_onMessage.on('DailyPay', () => G_gameEvent.emit('PushDailyPay'));
