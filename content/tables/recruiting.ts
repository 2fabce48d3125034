import type { AwardPair } from '#rules/items';
import { noRows, type RankReward } from './rows.ts';

/** `number` pieces of the item type `reward`, `conday` times a day, for `discount` yuan. */
export interface DailyPackRow {
  id: number;
  name: string;
  des: string;
  price: number;
  discount: number;
  reward: number;
  number: number;
  conday: number;
}

export const recruitingTables = {
  /** Rewards for the stars of the handbook. */
  catalogue: noRows<{ id: number; integral: number; achieve: AwardPair[] }>(),
  /** The recruit-score event: rewards of the day's ranking and of the whole one, and its packs. */
  ckday: noRows<RankReward>(),
  cklist: noRows<RankReward>(),
  recruitPacks: noRows<DailyPackRow>(),
};

export const recruitingLists = {
  zhaoMArr: noRows<{ id: number; propType: number; glv: number }>(),
  dropArr: noRows<{ id: number; propType: number; glv: number }>(),
};
