/** The daily welfare. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export const dailytv = noRows<
  { id: number; type: number; name: string; price: number; showPrice: string; reward: AwardPair[] }
>();
