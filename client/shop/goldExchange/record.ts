/** Keeps the day's exchanges, which lie in the store's `buyData`. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { exchangeRowAt } from '#rules/goldExchange';
import { onVipUp } from '#shared/privileges';

declare module '#core/events' {
  interface GameEvents {
    goldExchange_change: void;
  }
}

export const currentRow = () => exchangeRowAt(vv.gameMgr.buyGold, g_DataMgr.pinfo.gkNum);

export const freeLeft = (): number => currentRow().opportunityA - g_DataMgr.buyData.buyCoinCount;

book('BuyCoin', ({ allCoin, yxCoin }) => ({ gain: { coin: allCoin }, cost: { yxCoin } }));

G_onMessage.on('BuyCoin', ({ coin }) => {
  g_DataMgr.buyData.buyCoin -= coin.length;
  g_DataMgr.buyData.buyCoinCount += coin.length;
  G.event.emit('goldExchange_change');
});

onVipUp(({ goldExchanges }) => {
  g_DataMgr.buyData.buyCoin += goldExchanges;
  G.event.emit('goldExchange_change');
});
