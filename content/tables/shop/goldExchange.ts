/** The exchange of jade for gold. */
import { EXCHANGE_PRICE } from '#rules/goldExchange';
import { type AwardPair, itemType } from '#rules/items';
import { numbered } from '../rows.ts';

/** The gold exchange up to one chapter. */
export interface GoldExchangeRow {
  id: number;
  chapter: number;
  once: number;
  /** Paid exchanges a day, and free ones (A). */
  opportunity: number;
  opportunityA: number;
  /** What an exchange may give, and how likely each amount is. */
  explosion: number[];
  weights: number[];
  consume: AwardPair;
}

export const buyGold = numbered(108, (id): GoldExchangeRow => {
  const chapter = id <= 35 ? id : 10 * (id - 32);
  const once = Math.min(2000 * (chapter + 2), 4000 * chapter - 2000);
  return {
    id,
    chapter,
    once,
    opportunity: 10,
    opportunityA: 3,
    explosion: [1, 2, 3, 5, 10].map((factor) => factor * once),
    weights: [70, 18, 8, 3, 1],
    consume: [itemType.yxCoin, EXCHANGE_PRICE],
  };
});
