/** The lord's five elements. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

/** One step of one of the five elements. */
export interface ElementRow {
  id: number;
  /** The element, 1 to 5, and the skill within it, 1 to 3. */
  type: number;
  sType: number;
  /** The level within its tier; 0 is the tier's free start. */
  order: number;
  wxName: string;
  /** The next row, and the next that costs something; 0 for none. */
  nextOrder: number;
  nextOrder1: number;
  /** The frame of its icon, 1 to 3. */
  bgId: number;
  des: string;
  /** The gold and the stones that reach this row. */
  costNum: [gold: AwardPair, stones: AwardPair];
  /** The key is one of the table `enumeration`. */
  attribute: [key: number, value: number];
}

export const wxTray = noRows<ElementRow>();
