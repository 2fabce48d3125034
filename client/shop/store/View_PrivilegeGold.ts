/*
 * Fills the card page and answers its taps. On creation it writes the fixed texts and awards once,
 * pairs each plate with its card by index, and follows the card events for what changes later.
 * Taps send requests or start purchases; the handlers in `privileges.ts` then change `buyData` and
 * emit the events that lead back to the redraw here.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { showPurchase } from '#core/rewards/showPurchase';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { setAwards, setPrice } from '#kit';
import { request } from '#net/request';
import { purchase } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { type Card, cards, stillHeld, UNLIMITED, WELFARE_CARD } from '#rules/store';
import { hasNoVideos } from '#rules/videos';
import { ShopPage } from './ShopPage.ts';
import { cardsPrefab } from './View_PrivilegeGold.prefab.tsx';

/**
 * Card ids count from 1, the rows from 0.
 */
const rowOf = ({ id }: Card) => vv.gameMgr.privilegeCard[id - 1];

function claim(vType: number): void {
  request('GetPrivilege', { vType }, ({ award }) => Tool.showAward(award));
}

function buy(card: Card): void {
  // A card that still has days, or an unlimited one, is not sold again: the tap ends in a tip.
  if (g_DataMgr.buyData[card.days] !== 0) return vv.configMgr.addTips(stillHeld[card.id]);
  purchase(goodsTypes.card, card.id, ({ award }) => showPurchase(rowOf(card).name, award));
}

/** The three privilege cards, and the free one. */
export class View_PrivilegeGold extends ShopPage {
  readonly prefab = cardsPrefab;

  protected override onCreated(): void {
    const { nodes } = this;
    setAwards(nodes.welfare, vv.gameMgr.welfareCard.rewardA);
    this.onButtons({ btn_zxk: () => claim(WELFARE_CARD) });
    this.follow(['freeCard_change', 'PushDailyUpdate'], () => {
      nodes.btn_zxk.active = g_DataMgr.buyData.freeCard === 1;
      nodes.btn_ylq.active = !nodes.btn_zxk.active;
    });
    cards.forEach((card, index) => this.setUpCard(nodes.cards.children[index], card));
  }

  private setUpCard(node: Node, card: Card): void {
    const { title, text, reward, daily, days, kangg, ylq, btn_buy, btn_ygm } = node.nameMap();
    const row = rowOf(card);
    title.setString(row.name);
    text.setString(row.text);
    setAwards(reward, row.reward);
    daily.children.forEach((amount, index) => setPrice(amount, row.rewardA[index]));
    setPrice(btn_buy, { money: row.PriceShows });
    if (kangg) kangg.active = !hasNoVideos(session.platformName);
    // The stamp takes taps as well. An unlimited card has its buy button hidden, so a tap on the
    // stamp is what brings up the tip.
    for (const button of [btn_buy, ylq]) this.onButtonEvent(button, () => buy(card));
    this.onButtonEvent(btn_ygm, () => claim(card.id));

    this.follow(['perCard_change', 'PushDailyUpdate'], () => {
      const left = g_DataMgr.buyData[card.days];
      const isHeld = left !== 0;
      const isTaken = g_DataMgr.buyData[card.taken];
      days.setString(card.lasts === UNLIMITED ? '' : `剩余${left}天`);
      // With 0 days left, this button stands alone. With 3 days left and the gift not taken, only
      // the claim button shows; once the gift is taken, the stamp and this button, now reading 续费,
      // show together. For an unlimited card it stays hidden.
      btn_buy.active = !isHeld || (left !== UNLIMITED && isTaken);
      btn_buy.setString(isHeld ? '续费' : '');
      ylq.active = isHeld && isTaken;
      btn_ygm.active = isHeld && !isTaken;
    });
  }
}
