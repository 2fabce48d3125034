/** Selling packs and exchanging items within limits, for any table and any record of purchases. */
import type { CommonAward } from '#protocol/messages/common';
import { type Context, type Items, refuse, type Seller } from '../../core/index.ts';
import { refuseOwnedSkin } from '../skins.ts';

/** How often each row was bought, by the row's id. */
export type Bought = Record<number, number>;

export interface Offer {
  id: number;
  /** What one purchase gives, and in `price` what it costs. */
  goods: Items;
  price: Items;
  limit: number;
}

const timesOf = (items: Items, times: number): Items => items.map(([type, count]) => [type, count * times]);

/** Checks the quantity as it came from the client, and the limit; then takes the price and gives the goods. */
export function exchange(context: Context, bought: Bought, offer: Offer, quantity: number): CommonAward {
  if (!Number.isSafeInteger(quantity) || quantity < 1) refuse('购买数量有误');
  const total = (bought[offer.id] ?? 0) + quantity;
  if (total > offer.limit) refuse('超出限购次数');
  for (const [type] of offer.goods) refuseOwnedSkin(context, type);
  context.spend(timesOf(offer.price, quantity));
  bought[offer.id] = total;
  return context.grant(timesOf(offer.goods, quantity));
}

export interface Pack {
  id: number;
  /** The price in fen. */
  price: number;
  /** The pack's title. */
  describe: string;
  limit: number;
  reward: Items;
}

/** For a feature's `sells`. `boughtOf` gives the record of purchases, and may refuse while nothing is on sale. */
export function packSeller(packs: readonly Pack[], boughtOf: (context: Context) => Bought): Seller {
  const packOf = (id: number) => packs.find((pack) => pack.id === id) ?? refuse('礼包不存在');
  return {
    offer(context, id) {
      const { price, describe, limit } = packOf(id);
      if ((boughtOf(context)[id] ?? 0) >= limit) refuse('礼包已售罄');
      return { price, name: describe };
    },
    deliver(context, id) {
      const bought = boughtOf(context);
      bought[id] = (bought[id] ?? 0) + 1;
      return { award: context.grant(packOf(id).reward) };
    },
  };
}
