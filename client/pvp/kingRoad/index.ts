/** The king's road. */
import { defineQuantityPurchase } from '#core/dialogs/UI_BuyAlert';
import { Tool } from '#core/Tool';
import { request } from '#net/request';
import { FREE_MATCHES } from '#rules/kingRoad';
import { defineExpedition } from '#shared/expedition/index';
import { KING_COIN, kingRoad } from './record.ts';
import { UI_kingRoad } from './UI_kingRoad.tsx';

defineQuantityPurchase(KING_COIN, (num, bought) =>
  request('BuyKingCoins', { num }, (_reply, { gain }) => {
    Tool.showAward(gain);
    bought();
  }));

defineExpedition('kingRoad', {
  open: (whileOpen) => UI_kingRoad.open(whileOpen),
  red: () => kingRoad.isRed(),
  waits: () => kingRoad.getTaskRed() || kingRoad.getAwardRed(),
  progress: () => `今日免费挑战：${kingRoad.freeMatches}/${FREE_MATCHES}`,
  events: ['kingRoad_change', 'kingCoin_change', 'kingExp_change'],
});
