import type { AwardPair } from '#rules/items';
import { noRows, type Priced } from '../rows.ts';
import type { TaskRow } from '../shop/tasks.ts';

// `ex` is experience of the ranch throughout.

export interface RanchLevelRow {
  id: number;
  ex: number;
  /** Renewals by hand a day, and the experience of one. */
  Refresh: number;
  exp: number;
  /** Percent for the qualities 1 to 5. */
  probability: number[];
  /** The price of a renewal. */
  consume: AwardPair;
}

export const ranchTables = {
  lassohorse: noRows<
    { id: number; name: string; quality: number; hp: number; movespeed: number; ex: number }
  >(),
  lassorope: noRows<{ id: number; name: string; damage: number; ex: number }>(),
  racetrack: noRows<RanchLevelRow>(),
  /** The shops for mounts and for ropes. */
  zqstore: noRows<
    { id: number; propType: number; name: string; getNum: number; glv: number; price: AwardPair }
  >(),
  msstore: noRows<{ id: number; price: number; quota: number }>(),
  MountLB: noRows<Priced & { reward: AwardPair[] }>(),
  mctask: noRows<TaskRow & { Reward: AwardPair[] }>(),
};
