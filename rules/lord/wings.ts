/** How wings grow by devouring others. `rows` are the levels of one kind, from the first. */
import type { AwardPair } from '../items.ts';

export const LAST_WING_LEVEL = 25;

/** What these rules read of a row of `wingLev`. */
interface WingStep {
  upExp: number;
  transferExp: number;
  expend: AwardPair;
}

export interface WingGrowth {
  level: number;
  /** The experience gathered within the level. */
  exp: number;
}

/** The experience that wings give when they are devoured. */
export const foodValue = (rows: readonly WingStep[], { level, exp }: WingGrowth): number =>
  rows[level - 1].transferExp + (level > 1 ? exp : 0);

/** Where `food` takes the wings, and the gold for those levels. At the last level `exp` is what goes to waste. */
export function afterDevouring(rows: readonly WingStep[], wings: WingGrowth, food: number) {
  let { level } = wings;
  let exp = wings.exp + food;
  let gold = 0;
  for (; level < LAST_WING_LEVEL && exp >= rows[level - 1].upExp; level++) {
    exp -= rows[level - 1].upExp;
    gold += rows[level - 1].expend[1];
  }
  return { level, exp, gold };
}
