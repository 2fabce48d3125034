/** An alliance's levels and its shop. */
import { type LimitedOfferRow, noRows } from '../rows.ts';

/** `exp` fills the level; the last has none. */
export const unionlv = [1, 2, 3, 4, 5, 6, 7, 8, 10, 0].map((thousands, index) => ({
  id: index + 1,
  exp: 1000 * thousands,
  people: 15 + 2 * index,
}));

export const unionstore = noRows<LimitedOfferRow>();
