/** An alliance's technologies. */
import type { AwardPair } from '#rules/items';
import type { StarSoulBonus } from '../generals/starSouls.ts';
import { noRows, numbered } from '../rows.ts';

/** The gold and the medals that raise a technology to this level. */
export interface TechnologyLevelRow {
  id: number;
  levelcost: AwardPair;
  breakcost: AwardPair;
}

/** What one level of each technology gives a job, in hundredths. */
export const lmskill = noRows<StarSoulBonus & { id: number; jobname: string }>();

export const lmlv = numbered(30, (id): TechnologyLevelRow => ({
  id,
  levelcost: [1, 5000 * id],
  breakcost: [33, 150 * id],
}));
