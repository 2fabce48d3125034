/** Sets of a skin, a weapon and a mount. */
import { noRows } from '../rows.ts';

/** A skin (`baseA`), a weapon (`baseB`) and a mount (`baseC`) that belong together. */
export interface SuitRow {
  id: number;
  baseA: number;
  baseB: number;
  baseC: number;
  /** Text and row of `zqskill` for two pieces (A) and for three (B). */
  describeA: string;
  describeB: string;
  skillA: number;
  skillB: number;
}

export const zgsuit = noRows<SuitRow>();
