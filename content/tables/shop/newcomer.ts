/** The newcomer's packs, sold one after another. */
import { itemType } from '#rules/items';
import { type PackRow, priced } from '../rows.ts';
import { worth } from './packValue.ts';

/**
 * Contents are reckoned on one and a half times the price: the 68 pack gives 5 × 102 × 10 / 1000 =
 * 5.1, so 5 `zmCoin`.
 */
export const mxGiftPack = [68, 88, 128, 328, 648, 1998, 2998].map((fen, step): PackRow => ({
  ...priced(step + 1, fen),
  name: '萌新礼包',
  quota: 1,
  article: worth(1.5 * fen, step, itemType.zmCoin, itemType.yxCoin, itemType.jjCoin),
}));
