/*
 * Sells items for glory coins and generals for fragments, each on its own tab. Both kinds of offer
 * are built by offerOf, which ties a table row to its currency and its purchase. The items depend
 * on the ladder record and are set again on ladder_change; the generals come from the table alone
 * and are set once. The stock is requested at opening and again when the countdown ends.
 */
import { countDown } from '#core/util/countdown';
import type { LadderOffer } from '#content/tables/pvp/ladder';
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { definePrefab } from '#engine';
import { Page, Poster, Tab, Tabs } from '#kit';
import { refresh, request } from '#net/request';
import { type AwardPair, itemType } from '#rules/items';
import { ladderShops } from '#rules/ladder';
import { ExchangeShop, type OfferFacts, rowsOnSale, setOffers, showReplyAward } from '#shared/activity/index';
import { keepsCard } from '#shared/generals/boughtCards';
import { ladder, nextSeasonStart } from './record.ts';

const { gloryCoin, universalFragment } = itemType;

const prefab = definePrefab(
  'prefab/ui/crosssuit/UICrosssuitShop',
  ['btn_items', 'btn_generals', 'time', 'items', 'generals'],
  () => (
    <Page title="跨服竞技商城" purse={[gloryCoin, universalFragment]} gap="small">
      <Poster colour="blue" general={23} title="荣耀军需" words="神兵名将，只认战功。" timer="time" />
      <Tabs>
        <Tab name="btn_items">道具兑换</Tab>
        <Tab name="btn_generals">武将兑换</Tab>
      </Tabs>
      <ExchangeShop name="items" />
      <ExchangeShop name="generals" />
    </Page>
  ),
);

/**
 * The type and the currency belong together: the type tells the server which shop the row's id
 * belongs to, and the currency is what the price is checked in.
 */
function offerOf(
  type: number,
  currency: number,
  { id, name, propType, buyNum, price }: LadderOffer,
): OfferFacts {
  const cost: AwardPair = [currency, price];
  // The checks run in order, and the request is sent if both pass. keepsCard isn't asked when the
  // price can't be paid.
  const buy = () =>
    Tool.isEnough(cost, true) && keepsCard(propType)
    && request('LadderExchange', { type, id }, showReplyAward);
  // The count of 0 is a default, which the item offers replace and the generals keep.
  return { name, item: [propType, buyNum], price: cost, bought: 0, single: true, buy };
}

/**
 * Only the remaining number is known, so the bought one is derived: a quota of 10 with 3 left
 * gives 7. It must follow the spread to replace the default.
 */
const itemOffers = () =>
  rowsOnSale(G.gc.kfshop, ladder.pkShop).map(({ row, left }) => ({
    ...offerOf(ladderShops.glory, gloryCoin, row),
    limit: row.quota,
    bought: row.quota - left,
  }));

/** The generals on sale. How often each was bought, only the server counts. */
const generalOffers = () =>
  Object.values(G.gc.spshop).sort((one, other) => other.isLimit - one.isLimit).map((row) => ({
    ...offerOf(ladderShops.fragments, universalFragment, row),
    note: `每期限兑${row.quota}次`,
    isLimited: row.isLimit === 1,
  }));

/** Weapons and materials for glory coins, generals for fragments. */
export class UI_CrosssuitShop extends UIController {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { items, generals, time } = this.nodes;
    refresh('LadderShop');
    // The tabs are given nodes instead of functions here, as both lists are filled beforehand and
    // need no drawing on a switch.
    this.onTabs({ btn_items: items, btn_generals: generals });
    setOffers(generals, generalOffers());
    this.follow(['ladder_change'], () => {
      setOffers(items, itemOffers());
      countDown(time, {
        until: nextSeasonStart(),
        text: '刷新倒计时 {1}',
        ended: () => refresh('LadderShop'),
      });
    });
  }
}
