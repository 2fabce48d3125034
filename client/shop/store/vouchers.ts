/** The voucher route of a purchase: every paid item may be ordered through it. */
import { VOUCHER_PAGE } from '#core/navigation/jumpTable';
import { host, perRun } from '#engine';
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { services } from '#core/services';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { announceReceipt, CreateOrder, purchaseEventOf, takesMoney } from '#platform/purchase';
import type { RequestOf } from '#protocol/calls';

type VoucherOrder = RequestOf<'VoucherPurchase'>;

const TOO_FEW = 1;

class VoucherRoute {
  /** Purchases that were lost with a connection. Their tickets keep the server from selling them twice. */
  unanswered: VoucherOrder[] = [];

  cashCouponBuyWindow(goodsType: number, goodsId = 0, isFree = false): void {
    if (isFree || g_DataMgr.pinfo.isBuyJump) return this.cashCouponBuy(goodsType, goodsId);
    UI_Alert.show({
      title: '提示',
      content: '<size=24>是否消耗代金券购买此物品</size>',
      jump: 1,
      cbClick: (ok) => ok && this.cashCouponBuy(goodsType, goodsId),
    });
  }

  cashCouponBuy(goodsType: number, goodsId: number): void {
    this.send({ goodsType, goodsId, ticket: host.now() });
  }

  /** One after another, because a request is dropped while its like is on its way. */
  askAgain(): void {
    const order = this.unanswered.shift();
    if (order) this.send(order);
  }

  private send(order: VoucherOrder): void {
    request('VoucherPurchase', order, (reply, { change: { voucher = 0 } }) => {
      if (reply.code === TOO_FEW) this.fallShort(order);
      else {
        if (!reply.repeat) vv.configMgr.addTips(`扣除代金券：${Math.abs(voucher)}`);
        announceReceipt(reply, reply.repeat);
      }
      this.askAgain();
    }, (why) => {
      if (why === 'lost') this.unanswered.push(order);
      else if (why === 'refused') this.askAgain();
    });
  }

  private fallShort({ goodsType, goodsId }: VoucherOrder): void {
    if (takesMoney()) return CreateOrder(goodsType, goodsId, { force: true });
    G_gameEvent.off(purchaseEventOf(goodsType));
    UI_Alert.show({
      title: '提示',
      content: '<size=24>请先购买代金券，代金券可用于购买游戏内付费礼包</size>',
      cbClick: (ok) => ok && Tool.jumpTo(VOUCHER_PAGE),
    });
  }
}

const vouchers = perRun(() => new VoucherRoute());

services.buyWithVouchers = (...goods) => vouchers.cashCouponBuyWindow(...goods);
book('VoucherPurchase', ({ voucher }) => ({ balance: { voucher } }));
onLogin((_login, isReconnect) => {
  // From the loading scene, the player may have entered another account.
  if (isReconnect) vouchers.askAgain();
  else vouchers.unanswered = [];
});
