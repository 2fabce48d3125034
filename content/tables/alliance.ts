import type { AwardPair } from '#rules/items';
import type { LimitedOfferRow } from './modes.ts';
import { noRows, numbered, type RankReward } from './rows.ts';
import type { StarSoulBonus } from './generals/starSouls.ts';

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

/** The gold and the medals that raise a technology to this level. */
export interface TechnologyLevelRow {
  id: number;
  levelcost: AwardPair;
  breakcost: AwardPair;
}

export const allianceTables = {
  /** `exp` fills the level; the last has none. */
  unionlv: [1, 2, 3, 4, 5, 6, 7, 8, 10, 0].map((thousands, index) => ({
    id: index + 1,
    exp: 1000 * thousands,
    people: 15 + 2 * index,
  })),
  /** What one level of each technology gives a job, in hundredths. */
  lmskill: noRows<StarSoulBonus & { id: number; jobname: string }>(),
  lmlv: numbered(30, (id): TechnologyLevelRow => ({
    id,
    levelcost: [1, 5000 * id],
    breakcost: [33, 150 * id],
  })),
  unionstore: noRows<LimitedOfferRow>(),
  unionboss: noRows<AllianceBossRow>(),
  unionking: noRows<RankReward>(),
};
