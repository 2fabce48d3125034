import { host } from '#engine';
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { defineFeature } from '#core/PDA';
import { hooks, services } from '#core/services';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { announceReceipt, CreateOrder, purchaseEventOf, takesMoney } from '#platform/purchase';
import type { ReplyOf, RequestOf } from '#protocol/calls';

declare module '#core/PDA' {
  interface Features {
    Shops: Data_Shops;
  }
}

type VoucherOrder = RequestOf<'VoucherPurchase'>;

const TOO_FEW = 1;
const VOUCHER_PAGE = 20012;

/** The shop's data object: so far, the voucher route of a purchase. */
class Data_Shops {
  /** A purchase whose reply the line has lost. Its ticket keeps the server from selling it twice. */
  unanswered: VoucherOrder | undefined = undefined;

  cashCouponBuyWindow(goodsType: number, goodsId = 0): void {
    if (g_DataMgr.pinfo.isBuyJump) return this.cashCouponBuy(goodsType, goodsId);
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

  askAgain(): void {
    const { unanswered } = this;
    this.unanswered = undefined;
    if (unanswered) this.send(unanswered);
  }

  private send(order: VoucherOrder): void {
    request(
      'VoucherPurchase',
      order,
      (reply) => reply.code === TOO_FEW ? this.fallShort(order) : this.settle(reply),
      (why) => {
        if (why === 'lost') this.unanswered = order;
      },
    );
  }

  private settle(reply: ReplyOf<'VoucherPurchase'>): void {
    vv.configMgr.addTips(`扣除代金券：${g_DataMgr.pinfo.voucher - reply.voucher}`);
    g_DataMgr.setPinfoTo({ voucher: reply.voucher });
    announceReceipt(reply);
  }

  private fallShort({ goodsType, goodsId }: VoucherOrder): void {
    if (takesMoney()) return CreateOrder(goodsType, goodsId, true);
    G_gameEvent.off(purchaseEventOf(goodsType));
    UI_Alert.show({
      title: '提示',
      content: '<size=24>请先购买代金券，代金券可用于购买游戏内付费礼包</size>',
      cbClick: (ok) => ok && Tool.jumpTo(VOUCHER_PAGE),
    });
  }
}

const shops = defineFeature('Shops', () => new Data_Shops());

services.buyWithVouchers = (goodsType, goodsId) => shops.cashCouponBuyWindow(goodsType, goodsId);
// A store that is filled anew has the purchase already, if the server made it.
hooks.on('storeFilled', () => shops.unanswered = undefined);
onLogin(() => shops.askAgain());
