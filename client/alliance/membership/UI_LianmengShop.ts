/*
 * Sets up the alliance's shop on the shared shop window, where goods are paid for in medals. Rows
 * of the `unionstore` table are joined with the player's `shopData` and turned into offers, which
 * are worked out anew on `shopData_change`. The quotas are fetched again when the weekly countdown
 * ends, on the daily update and after a login.
 */
import type { RowOf } from '#content/tables/index';
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { raiseKeeper } from '#kit';
import { refresh, request } from '#net/request';
import { type AwardPair, itemType } from '#rules/items';
import { nextMonday, type OfferFacts, rowsOnSale, shopWindow, showReplyAward } from '#shared/activity/index';
import { alliance } from '#shared/alliance/index';

/**
 * The server's `left` is turned into a count of purchases: with a quota of 5 and 2 left, 3 were
 * bought.
 */
function offerOf({ row, left }: { row: RowOf<'unionstore'>; left: number }): OfferFacts {
  const { id, propType, getNum, intro, price: medals, quota } = row;
  const price: AwardPair = [itemType.leagueCoin, medals];
  return {
    item: [propType, getNum],
    name: intro,
    price,
    bought: quota - left,
    limit: quota,
    single: true,
    // Without enough medals no request goes out.
    buy: () => Tool.isEnough(price, true) && request('BuyLeagueShopData', { id }, showReplyAward),
  };
}

const fetchQuotas = () => refresh('GetLeagueShopData');

const Stall = shopWindow({
  path: 'prefab/ui/lianmeng/UILianmengShop',
  title: '联盟商店',
  poster: { colour: 'jade', general: 15, title: '自家小铺', words: '都是自己人，勋章还是要给的。' },
  purse: [itemType.leagueCoin],
  countdown: { until: nextMonday, text: '刷新倒计时 {1}', ended: fetchQuotas },
  note: '联盟签到、挑战联盟BOSS可获得联盟勋章',
  facts: () => rowsOnSale(G.gc.unionstore, alliance.shopData).map(offerOf),
  events: ['shopData_change'],
});

export class UI_LianmengShop extends Stall {
  protected override onCreated(): void {
    super.onCreated();
    raiseKeeper(this.node);
    for (const event of ['PushDailyUpdate', 'loggedIn'] as const) this.on(event, fetchQuotas);
  }
}
