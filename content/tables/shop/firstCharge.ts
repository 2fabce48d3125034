/** The box for the first purchase. */
import type { AwardPair } from '#rules/items';
import { type Priced, rowList } from '../rows.ts';

/** One of the six or so packs that a new player is offered, one day of it a row. */
export interface FirstChargeRow extends Priced {
  propType: number;
  describe: string;
  lvArr1: AwardPair[];
}

export const novice = rowList<FirstChargeRow>();
