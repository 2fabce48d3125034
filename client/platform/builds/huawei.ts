/*
 * Adapts the Huawei quick-game host to the game's build interface: login, consent, leaving and
 * consumable purchases. An order goes through purchaseIntent to the host, and a purchase that
 * succeeds is passed on to orders. The consume step later gives a purchase record to
 * confirmTransct, which has the host consume it. Purchases that were never consumed are listed
 * again when the game opens and after payment failures that leave the ownership open.
 */
import { host } from '#engine';
import { controllers } from '#core/controllers';
import { parseJson } from '#core/util/collections';
import { connection } from '#net/connection';
import { exchange } from '#net/login';
import { overlays } from '#net/overlays';
import type { ReplyCreateOrder } from '#protocol/messages/pay';
import { answer } from '../answer.ts';
import type { Build } from '../Build.ts';
import { g_platformConfig } from '../glue.ts';
import type { HuaweiHost, PurchaseRecord } from '../hosts/quickGames.ts';
import { orders } from '../pay/orders.ts';
import { setting } from '../settings.ts';
import { payBySystem } from './miniGames.ts';

const loginCancelled = [7004, 2012];
const IDENTITY_CHECK_CANCELLED = 7021;
/**
 * The codes of a failed payment after which the player may own the product: he has it already, or the host doesn't
 * know how the purchase ended.
 */
const mayOwnProduct = [60051, -1];
const CONSUMABLE = 0;
const PURCHASED = 0;

/** The prices in fen of the products "001" to "013", as they are registered with the host. */
const productPrices = [100, 300, 600, 1800, 2500, 3000, 6000, 9800, 19800, 32800, 64800, 99800, 199800];

/**
 * The position in the price list makes the id: 600 fen stands at index 2, so it gives "003".
 * Reordering the list or inserting a price in its middle would therefore sell the wrong products.
 * An amount that isn't listed gives undefined.
 */
function productOf(amount: number): string | undefined {
  const index = productPrices.indexOf(amount);
  return index < 0 ? undefined : String(index + 1).padStart(3, '0');
}

/** A product is bought, confirmed by the game's server, and then consumed, so that it can be bought again. */
class HuaweiPay {
  private readonly applicationID = setting('huaweiAppId');

  constructor(private readonly huawei: HuaweiHost) {}

  purchaseIntent({ amount, billNo }: ReplyCreateOrder): void {
    const { huawei, applicationID } = this;
    const publicKey = setting('huaweiPurchaseKey');
    huawei.createPurchaseIntent(
      {
        applicationID,
        productId: productOf(amount),
        priceType: CONSUMABLE,
        developerPayload: billNo,
        publicKey,
      },
      answer('a payment', (record) => orders.finish(billNo, JSON.stringify(record)), (code = 0) => {
        // The order is cancelled whatever the code is. A failure without a code counts as 0, which
        // is not in mayOwnProduct, so no listing follows it.
        orders.cancel(billNo);
        if (mayOwnProduct.includes(code)) this.obtainOwnedPurchases();
      }),
    );
    // The payment doesn't wait for this check: without handlers, the answer does no more than log
    // a failure.
    huawei.isEnvReady(applicationID, answer('checking its payment service'));
  }

  /** Sends again, page by page, all that was bought and not consumed. */
  obtainOwnedPurchases(continuationToken?: string): void {
    const { huawei, applicationID } = this;
    huawei.obtainOwnedPurchases(
      { applicationID, priceType: CONSUMABLE, continuationToken, publicKey: setting('huaweiQueryKey') },
      answer('listing the purchases', (page) => {
        for (const record of page.inAppPurchaseDataList ?? []) orders.finish(JSON.stringify(record));
        // A continuation token means that another page follows. The chain ends at the first page
        // without one, or at a failed request, which is logged and not repeated.
        if (page.continuationToken) this.obtainOwnedPurchases(page.continuationToken);
      }),
    );
  }

  confirmTransct(text: string): void {
    // Object() turns null or undefined into an empty object, so taking the fields can't throw and
    // the check below ends the call.
    const { purchaseToken, purchaseState }: Partial<PurchaseRecord> = Object(parseJson(text));
    if (!purchaseToken || purchaseState !== PURCHASED) return;
    const request = {
      purchaseToken,
      applicationID: this.applicationID,
      publicKey: setting('huaweiPurchaseKey'),
    };
    this.huawei.consumeOwnedPurchase(request, answer('consuming a purchase'));
  }
}

export function huaweiBuild(huawei: HuaweiHost): Build {
  const huaweiPay = new HuaweiPay(huawei);
  return {
    name: 'HUAWEI_Runtime',
    miniGame: huawei,
    video: { unitId: setting('videoId_HUAWEI_Runtime'), excuse: '广告正在准备中' },
    login: (failed) =>
      huawei.login(
        { forceLogin: 1, appid: setting('huaweiAppId') },
        answer('the login', ({ playerId }) => exchange(playerId), (code = 0) => {
          // Code 7021 blocks the game with a notice. Codes 7004 and 2012 return to the loading
          // view without calling failed, provided that this view exists. Everything else, a
          // missing code included, counts as a failed login.
          if (code === IDENTITY_CHECK_CANCELLED)
            overlays.creatblocking('实名认证', '您尚未完成实名认证，无法进入游戏');
          else if (controllers._UIloadIng && loginCancelled.includes(code)) {
            connection.hostLogin = undefined;
            controllers._UIloadIng.setAnewLoading();
          } else failed();
        }),
      ),
    asksConsent: () => true,
    gameOpened: () => huaweiPay.obtainOwnedPurchases(),
    leave: (refusedPrivacy) => refusedPrivacy ? host.exit() : g_platformConfig.doClose(),
    pay: payBySystem({ android: (order) => huaweiPay.purchaseIntent(order) }),
    consume: (record) => huaweiPay.confirmTransct(record),
  };
}
