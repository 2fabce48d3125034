/** The dragon treasure. */
import { noRows } from '../rows.ts';

export const dragonTreasure = noRows<
  { id: number; boxGroup: number; boxQuality: number; boxName: string; appearOdds: number }
>();
