/** The voucher route of a purchase: every paid item may be ordered through it. */
import { VOUCHER_PAGE } from '#core/navigation/jumpTable';
import { perRun } from '#engine';
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { services } from '#core/services';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { book, nothing } from '#net/books';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { announceReceipt, CreateOrder, purchaseEventOf, takesMoney } from '#platform/purchase';

const TOO_FEW = 1;

const tellOfPayment = (vouchers: number) => vv.configMgr.addTips(`扣除代金券：${Math.abs(vouchers)}`);

class VoucherRoute {
  /**
   * The vouchers that the player held when a purchase was lost with its connection. The purchase isn't sent again: it
   * may have counted.
   */
  heldBefore: number | undefined = undefined;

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
    request('VoucherPurchase', { goodsType, goodsId }, (reply, { change: { voucher = 0 } }) => {
      if (reply.code === TOO_FEW) return this.fallShort(goodsType, goodsId);
      tellOfPayment(voucher);
      announceReceipt({ ...reply, payType: goodsType, goodsId });
    }, (why) => {
      if (why === 'lost') this.heldBefore ??= g_DataMgr.pinfo.voucher;
    });
  }

  /** Tells of a lost purchase that has counted, since the login has brought what it bought. */
  loggedIn(isReconnect: boolean): void {
    const spent = (this.heldBefore ?? 0) - g_DataMgr.pinfo.voucher;
    this.heldBefore = undefined;
    // Only after a reconnect: from the loading scene, the player may have entered another account.
    if (isReconnect && spent > 0) tellOfPayment(spent);
  }

  private fallShort(goodsType: number, goodsId: number): void {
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
book('VoucherPurchase', ({ code, voucher }) => code === TOO_FEW ? nothing() : { balance: { voucher } });
onLogin((_login, isReconnect) => vouchers.loggedIn(isReconnect));
