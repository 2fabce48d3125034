/** A general's stats: exact for the battle, and rounded as the general's sheet prints them. */
import type { GeneralRow, GeneralSxRow } from '#content/tables/generals/types';
import { type BonusStat, noBonus, type StatBonus } from './bonus.ts';
import { getEquip, getWJSkinSx, type Outfit } from './outfit.ts';
import { baseAttack, type Raised, type Roster, unraised } from './roster.ts';
import { addBonds, addTalent, type Aura, auraOn } from './team.ts';

export const BIG_SKILL_RANK = 3;

/**
 * The milestones add up: an owned general of rank 55 has 10 + 20 = 30 `critNum` from them, while
 * one that isn't owned gets only the entries without `ownedOnly`.
 */
const milestones: { rank: number; stat: BonusStat; value: number; ownedOnly?: true }[] = [
  { rank: 35, stat: 'increaseBpro', value: 10 },
  { rank: 40, stat: 'CDreductionpro', value: 10 },
  { rank: 45, stat: 'critNum', value: 10, ownedOnly: true },
  { rank: 50, stat: 'critdmg', value: 40, ownedOnly: true },
  { rank: 55, stat: 'critNum', value: 20, ownedOnly: true },
  { rank: 60, stat: 'range', value: 30, ownedOnly: true },
];

/** Everything that goes into a general's stats, not yet added up. */
export interface StatSources {
  general: GeneralRow;
  raised: Raised;
  row: GeneralSxRow;
  /** The base attack. */
  base: number;
  /**
   * Holds the sum of features, bonds, talent and milestones by the time `statSources` returns.
   */
  bonus: StatBonus;
  equipment: Outfit;
  skin: Outfit;
  /**
   * Undefined unless the giver sits exactly two seats away in the same row.
   */
  aura: Aura | undefined;
}

/** What features beyond the generals' own (lord, tokens, technology …) give a general with this stat row. */
export type FeatureBonus = (row: GeneralSxRow) => StatBonus;

/** What makes up a general's stats; nothing for an id or a rank without a row. */
export function statSources(
  roster: Roster,
  id: number,
  features: FeatureBonus = noBonus,
): StatSources | undefined {
  // A general without a record is still worked out, at level 0 and rank 0.
  const raised = roster.raised(id) ?? unraised;
  const general = roster.tables.general(id);
  // A general's stat rows follow one another by rank from `jsArr`, so rank 3 reads the row `jsArr
  // + 3`.
  const row = general && roster.tables.statRow(general.jsArr + raised.jjLevel);
  if (!general || !row) return undefined;
  // The steps below add to this very object, so `features` must return a fresh one on each call. A
  // shared object would carry one general's bonds and talent over to the next.
  const bonus = features(row);
  addBonds(bonus, roster, general.job, general.nation);
  if (raised.jjLevel >= 1) addTalent(bonus, roster, general);
  for (const { rank, stat, value, ownedOnly } of milestones) {
    if (raised.jjLevel >= rank && (!ownedOnly || raised.getType === 1)) bonus[stat] += value;
  }
  // Equipment and costume take percentages of this base, so it has to be known before both. It
  // leaves out `atkB` and the bonuses, which therefore don't raise those percentages.
  const base = baseAttack(row, raised.level);
  const equipment = getEquip(roster.tables, general.job, raised, base);
  return {
    general,
    raised,
    row,
    base,
    bonus,
    equipment,
    skin: getWJSkinSx(roster, raised, base),
    aura: auraOn(roster, id),
  };
}

/** Skills grow with the rank: to 5 for quality 5, to 7 above it. */
export function skillLevel(quality: number, rank: number): number {
  // At rank 9 this gives 9 for quality 4, 5 for quality 5 and 7 for quality 6: below quality 5
  // nothing caps it.
  return quality < 5 ? rank : Math.min(rank, quality === 5 ? 5 : 7);
}

/**
 * The percentages are added before they are applied, so they don't compound: a base of 1000 with
 * 20 from bonuses and 15 from the aura gives 350.
 */
const bonusAttack = ({ base, bonus, aura }: StatSources) =>
  base * (bonus.attackNum + (aura?.attack ?? 0)) / 100;

/**
 * Keeps all fractions, as the battle needs the exact values. Only `immunitypro` turns from percent
 * into a fraction, so 30 becomes 0.3, while `CDreductionpro` stays in percent.
 */
export function battleStats(sources: StatSources) {
  const { general, raised, row, base, bonus, equipment, skin, aura } = sources;
  return {
    attack: base * (1 + row.atkB / 100) + bonusAttack(sources) + equipment.attack + skin.attack,
    crit: row.crit + equipment.crit + skin.crit + (aura?.crit ?? 0) + bonus.critNum,
    critdmg: row.critdmg + equipment.critdmg + skin.critdmg + bonus.critdmg,
    range: row.range + equipment.range + bonus.range,
    aspd: row.aspd + equipment.aspd + skin.aspd + bonus.attackSpeed,
    _equipBuff: row.penetrate + equipment.penetrate + skin.penetrate + bonus._pj,
    increaseApro: bonus.increaseApro,
    increaseBpro: bonus.increaseBpro,
    immunitypro: bonus.immunitypro / 100,
    CDreductionpro: bonus.CDreductionpro,
    tokenSkill: bonus.tokenSkill,
    _sLevel: skillLevel(general.quality, raised.jjLevel),
    job: general.job,
    nation: general.nation,
  };
}

export interface StatSheet extends GeneralSxRow {
  baseAttack: number;
  attack: number;
  /** All attack beyond the base and its bonus in percent. */
  addedAttack: number;
  /** Armour penetration. */
  _equipBuff: number;
}

/**
 * Spreads the row first, so that the totals computed after it replace the plain columns of the
 * same name. Parts are rounded in groups, and the printed numbers need not add up: a base of 100
 * with `atkB` 0, `atkA` 10.5 and 5.5 from equipment and skin shows an attack of 110 + 5 = 115, but
 * an added attack of 16.
 */
export function statSheet(sources: StatSources): StatSheet {
  const { row, base, bonus, equipment, skin, aura } = sources;
  const { floor } = Math;
  // Stays unrounded, because it joins other fractions before `floor` is applied to their sum.
  const atkA = bonusAttack(sources);
  const auraCrit = aura?.crit ? aura.crit + aura.extra : 0;
  return {
    ...row,
    atkA,
    baseAttack: floor(base),
    attack: floor(base * (1 + row.atkB / 100) + atkA) + floor(equipment.attack + skin.attack),
    addedAttack: floor(atkA + equipment.attack + skin.attack),
    crit: row.crit + bonus.critNum + floor(equipment.crit + skin.crit + auraCrit),
    critdmg: row.critdmg + floor(equipment.critdmg + skin.critdmg + bonus.critdmg),
    range: row.range + floor(equipment.range + bonus.range),
    aspd: row.aspd + floor(equipment.aspd + skin.aspd + bonus.attackSpeed),
    _equipBuff: floor(row.penetrate + equipment.penetrate + skin.penetrate + bonus._pj),
  };
}
