/** The king's road. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export interface KingPassRow {
  id: number;
  price: number;
  kingExp: AwardPair;
  kingAward: AwardPair;
  seniorAward: AwardPair[];
}

export const kingBattle = noRows<KingPassRow>();
