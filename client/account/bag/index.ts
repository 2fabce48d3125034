/** The bag, and the purchase of tokens. */
import { defineMainEntry } from '#core/mainEntries';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { book } from '#net/books';
import { buy } from './buy.ts';
import { UI_Warehouse } from './UI_Warehouse.ts';

declare module '#core/screens/popups' {
  interface Popups extends ByPath<buy> {}
}

registerPopups(buy);

book('BuySlCoin', ({ num, yxCoin }) => ({ gain: { slCoin: num }, cost: { yxCoin } }));
book('BuyPkCoin', ({ pkCoin, yxCoin }) => ({ gain: { pkCoin }, cost: { yxCoin } }));

export const bagEntry = defineMainEntry({
  name: 'btn_warehouse',
  label: '背包',
  icon: 'bag',
  open: () => UI_Warehouse.show(),
});
