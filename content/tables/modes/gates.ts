/** The camp gates. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export interface CampPassRow {
  id: number;
  price: number;
  campValue: AwardPair;
  campAward: AwardPair;
  buyAward: AwardPair[];
}

export const campBattle = noRows<CampPassRow>();
