/** The exchange of jade for gold. */
import type { AwardPair } from '#rules/items';
import { numbered } from '../rows.ts';

/** The gold exchange from one chapter on. */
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
  const once = 4000 + 1000 * chapter;
  return {
    id,
    chapter,
    once,
    opportunity: 10,
    opportunityA: 3,
    explosion: [1, 2, 3, 5, 10].map((factor) => factor * once),
    weights: [70, 18, 8, 3, 1],
    consume: [2, 20],
  };
});
