/** The cross-server ladder. */
import { controllers } from '#core/controllers';
import { defineQuantityPurchase } from '#core/dialogs/UI_BuyAlert';
import { defineScreenJump } from '#core/navigation/windows';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import { refresh, request } from '#net/request';
import { itemType } from '#rules/items';
import { defineExpedition } from '#shared/expedition/index';
import { featureServices } from '#shared/featureServices';
import { isInSeason } from './record.ts';
import { UI_Crosssuit } from './UI_Crosssuit.tsx';
import { UI_CrosssuitShop } from './UI_CrosssuitShop.tsx';

/** The server day from which the main screen announces the season. */
const NOTICE_DAY = 7;

featureServices.isCrossArenaOpen = () => X.getSeverDay() >= NOTICE_DAY && isInSeason();

defineScreenJump('UI_CrosssuitShop', UI_CrosssuitShop);

defineQuantityPurchase(
  itemType.ascensionCoin,
  (num, bought) =>
    request('BuyLadderTickets', { num }, (_reply, { gain }) => {
      Tool.showAward(gain);
      bought();
    }),
);

defineExpedition('crossArena', {
  // The gates shut only once the answer is there, so that a lost one leaves the player in the hub.
  open: (whileOpen) =>
    refresh(
      'LadderOpponents',
      {},
      whileOpen(() => controllers.g_gameContol?.setJumpCrossPk(() => UI_Crosssuit.show())),
    ),
  progress: () => isInSeason() ? '赛季进行中' : '休战中，可点赞',
});
