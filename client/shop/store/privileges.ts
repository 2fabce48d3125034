/** Keeps the cards, the VIP rewards and the top-ups' first bonuses, which lie in the store's `buyData`. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';
import { onPurchase } from '#platform/purchase';
import { NO_KOI } from '#rules/generals/koiPond';
import { goodsTypes } from '#rules/goods';
import { addSkips, cards, opensKoiPond, rewardState, UNLIMITED, WELFARE_CARD } from '#rules/store';

declare module '#core/events' {
  interface GameEvents {
    perCard_change: void;
    freeCard_change: void;
  }
}

onPurchase(goodsTypes.jade, ({ goodsId }) => {
  const { firstPay } = g_DataMgr.buyData;
  // The count of first bonuses left stops at zero, however often the goods are bought again.
  if (firstPay[goodsId - 1] > 0) firstPay[goodsId - 1]--;
});

onPurchase(goodsTypes.card, ({ goodsId }) => {
  const { buyData, pinfo } = g_DataMgr;
  const { days, lasts, skips } = cards[goodsId - 1];
  // Read before the next line changes it, because the skips depend on whether the card was held.
  const left = buyData[days];
  buyData[days] = lasts === UNLIMITED ? UNLIMITED : left + lasts;
  // Daily skips are added when a card starts, not when days are added to one that is still
  // running.
  if (left === 0) buyData.jumpAdNum = addSkips(buyData.jumpAdNum, skips);
  // Comes after the days are stored, so that the new card counts in the check.
  if (opensKoiPond(buyData)) pinfo.xycWj = NO_KOI;
  G.event.emit('perCard_change');
});

G_onMessage.on('GetPrivilege', ({ vType }) => {
  const { buyData } = g_DataMgr;
  // Zero hides the claim button and puts out the red dot of the welfare card.
  if (vType === WELFARE_CARD) buyData.freeCard = 0;
  else buyData[cards[vType - 1].taken] = true;
  G.event.emit(vType === WELFARE_CARD ? 'freeCard_change' : 'perCard_change');
});

G_onMessage.on('GetVipAward', ({ vipLv }) => {
  // Stored before the event, since the VIP page looks for the lowest unclaimed level as soon as it
  // hears it.
  g_DataMgr.buyData.getVipAward[vipLv - 1] = rewardState.taken;
  G.event.emit('getVipAward_change');
});

G_onMessage.on('GetValueFundList', (funds) => Object.assign(g_DataMgr.buyData, funds));
