/** An alliance's technologies. */
import { type AwardPair, itemType } from '#rules/items';
import type { StarSoulBonus } from '../generals/starSouls.ts';
import { numbered } from '../rows.ts';

/** The gold and the medals that raise a technology to this level. */
export interface TechnologyLevelRow {
  id: number;
  levelcost: AwardPair;
  breakcost: AwardPair;
}

/** What one level of each technology gives a job, in hundredths; `fightA` is the power that it gives each general. */
export const lmskill = ['战士', '射手', '策士'].map((jobname, index) => ({
  id: index + 1,
  jobname,
  fightA: 250,
  ...{
    atkpro: 80,
    critpro: 0,
    critdmgpro: 70,
    penetratepro: 50,
    aspdpro: 100,
    range: 100,
    increaseApro: 40,
    increaseBpro: 40,
    immunitypro: 0,
    CDreductionpro: 0,
  } satisfies StarSoulBonus,
}));

export const lmlv = numbered(30, (id): TechnologyLevelRow => ({
  id,
  levelcost: [itemType.coin, 5000 * id],
  breakcost: [itemType.leagueCoin, 150 * id],
}));
