/** The lord's titles. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export interface TitleRow {
  id: number;
  name: string;
  type: number;
  skin: string;
  Content: string;
  jdNum: number[];
  /** The text of the bonus. */
  price: string;
  Reward: AwardPair[];
  /** Who gets a bonus, joined by "&", and the bonuses in the same order. */
  value_type: string;
  bonutype: string;
}

export const title = noRows<TitleRow>();
