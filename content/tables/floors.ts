import type { AwardPair } from '#rules/items';
import { noRows, type Priced } from './rows.ts';

/** A floor of the tower. The columns that end in 1 hold while a floor of the type `neighbors` lies next to it. */
export interface FloorRow {
  id: number;
  type: number;
  name: string;
  /** Seconds of production that it can store. */
  time: number;
  /** It makes `output` of the item type `Item` every `Seconds`. */
  Seconds: number;
  Item: number;
  output: number;
  neighbors: number;
  time_1: number;
  Second1: number;
  output_1: number;
  speekArr: string;
  Stone: AwardPair;
}

export const floorTables = {
  operationA: noRows<FloorRow>(),
  /** Paid blessings; `production` is in percent. */
  addclock: noRows<Priced & { name: string; quota: number; production: number }>(),
};

export const floorLists = {
  /** `ceiling` is the storage in seconds that the level adds, `lumber` the cost of the next. */
  czLevelArr: noRows<{ id: number; lv: number; ceiling: number; lumber: AwardPair }>(),
};
