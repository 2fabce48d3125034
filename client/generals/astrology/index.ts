/** Astrology, the recruit hall's second page. */
import { defineQuantityPurchase } from '#core/dialogs/UI_BuyAlert';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import { itemType } from '#rules/items';
import { HallPage, hallPages } from '#shared/generals/recruitHall';
import { Astrology } from './record.ts';
import { View_Xinghun } from './View_Xinghun.ts';

hallPages.set(HallPage.astrology, {
  view: View_Xinghun,
  // The unlock is checked as well, so a free draw lights no mark for a player who cannot use the
  // page yet.
  red: () => X.isUnlockModel('zhanxing') && Astrology.hasFreeDraw,
  waits: true,
  events: ['starSoulDailyFree_Change'],
});

// The award shows the number in the reply, and `bought` is called only once that reply is there.
defineQuantityPurchase(itemType.astrologyCoin, (num, bought) =>
  Astrology.buyAstrology(num, (reply) => {
    Tool.showAward({ astrologyCoin: reply.num });
    bought();
  }));
