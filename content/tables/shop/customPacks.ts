/** Packs whose contents the player chooses, and the weekly rebate tasks. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export interface CustomPackRow {
  id: number;
  name: string;
  price: number;
  showPrice: string;
  buyNum: number;
  fixedReward: AwardPair;
  /** The offers of the first and of the second slot. */
  RewardSet1: AwardPair[];
  RewardSet2: AwardPair[];
}

export const customizePacks = noRows<CustomPackRow>();

export const purposeWeek = noRows<{ id: number; content: string; value: number; reward: AwardPair[] }>();
