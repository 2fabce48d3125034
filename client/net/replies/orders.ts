/*
 * Ends an order that failed or was cancelled: clears `g_createOrder`, shows a tip, and tells a
 * refused request's caller.
 */
import { vv } from '#core/vv';
import { line } from '../connection.ts';
import { G_onMessage } from '../G_onMessage.ts';

function endOrder(tip: string): void {
  line.g_createOrder = false;
  vv.configMgr.addTips(tip);
}

G_onMessage.on('PayFail', ({ msgId }) => {
  endOrder('充值失败');
  line.settle(msgId)?.failed?.('refused');
});

G_onMessage.on('CancelOrder', () => endOrder('取消订单'));
