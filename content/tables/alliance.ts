import type { AwardPair } from '#rules/items';
import type { LimitedOfferRow } from './modes.ts';
import { noRows, type RankReward } from './rows.ts';
import type { StarSoulBonus } from './starSouls.ts';

export interface AllianceBossRow {
  id: number;
  name: string;
  lv: number;
  hp: number;
  exp: number;
  maptype: number;
  lvArr1: number[][];
  reward: AwardPair[];
}

export const allianceTables = {
  unionlv: noRows<{ id: number; need: number }>(),
  /** What one level of each technology gives a job, in hundredths, and what a level costs. */
  lmskill: noRows<StarSoulBonus & { id: number; jobname: string }>(),
  lmlv: noRows<{ id: number; levelcost: AwardPair; breakcost: AwardPair }>(),
  unionstore: noRows<LimitedOfferRow>(),
  unionboss: noRows<AllianceBossRow>(),
  unionking: noRows<RankReward>(),
};
