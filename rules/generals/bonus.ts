/** What bonds, ranks and other features add to a general: sums, all starting at 0. */
export interface StatBonus {
  /** Percent of the base attack. */
  attackNum: number;
  attackSpeed: number;
  critNum: number;
  critdmg: number;
  /** Armour penetration. */
  _pj: number;
  range: number;
  /** Extra damage in percent against small chickens (A) and bosses (B). */
  increaseApro: number;
  increaseBpro: number;
  /** Percent by which controls are shorter. */
  immunitypro: number;
  CDreductionpro: number;
  /** Buff ids of the token's skills. */
  tokenSkill: number[];
}

export type BonusStat = Exclude<keyof StatBonus, 'tokenSkill'>;

/** The bonus columns of star souls and technologies, in their tables' order, each with the stat that it raises. */
export const statOfColumn = {
  atkpro: 'attackNum',
  critpro: 'critNum',
  critdmgpro: 'critdmg',
  penetratepro: '_pj',
  aspdpro: 'attackSpeed',
  range: 'range',
  increaseApro: 'increaseApro',
  increaseBpro: 'increaseBpro',
  immunitypro: 'immunitypro',
  CDreductionpro: 'CDreductionpro',
} as const satisfies Record<string, BonusStat>;

export function noBonus(): StatBonus {
  return {
    attackNum: 0,
    attackSpeed: 0,
    critNum: 0,
    critdmg: 0,
    _pj: 0,
    range: 0,
    increaseApro: 0,
    increaseBpro: 0,
    immunitypro: 0,
    CDreductionpro: 0,
    tokenSkill: [],
  };
}
