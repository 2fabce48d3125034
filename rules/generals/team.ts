/** What seated generals give one another: bonds, pair bonds, kinship and the neighbour's aura. */
import type { BuffKind } from '#content/tables/generals/skillTypes';
import type { BondRow, GeneralRow } from '#content/tables/generals/types';
import type { BonusStat, StatBonus } from './bonus.ts';
import type { Roster } from './roster.ts';

/** Seated generals by bond id: 1 to 4 count the nations, 5 to 7 the jobs. */
export function getJoBan({ tables, seats }: Roster): Record<number, number> {
  const counts: Record<number, number> = { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0, 6: 0, 7: 0 };
  for (const { id } of seats) {
    const general = tables.general(id);
    if (!general) continue;
    counts[general.nation]++;
    counts[general.job + 4]++;
  }
  return counts;
}

/** The highest tier that so many generals reach, from 0; -1 for none. */
export const bondTier = (bond: BondRow, count: number) =>
  bond.require.findLastIndex((needed) => count >= needed);

const bondStats: Partial<Record<BuffKind, BonusStat>> = {
  crit: 'critNum',
  attack: 'attackNum',
  skillcd: 'CDreductionpro',
  attackspeed: 'attackSpeed',
  critdmg: 'critdmg',
  rang: 'range',
  pdefence: '_pj',
};

/** Adds what the bonds give a general of this job and nation. */
export function addBonds(bonus: StatBonus, roster: Roster, job: number, nation: number): void {
  const counts = getJoBan(roster);
  for (const bond of roster.tables.bonds()) {
    const tier = bondTier(bond, counts[bond.id]);
    if (tier < 0) continue;
    const profits = bond.type[tier] === 0 || bond.type[tier] === (bond.nation ? nation : job);
    const buff = roster.tables.buff(bond.buff[tier]);
    const stat = buff && bondStats[buff.type];
    if (profits && stat) bonus[stat] += buff.value;
  }
}

/** Generals who, from rank 1, draw strength from their countrymen: 袁绍 and 孙坚. */
const kinship: Record<number, { nation: number; most: number }> = {
  52: { nation: 4, most: 4 },
  55: { nation: 3, most: 9 },
};
/** Attack in percent that rank 1 gives outright: to 曹仁. */
const attackTalents: Record<number, number> = { 51: 20 };

/** How many seated countrymen count for this general; 0 for one who has no such talent yet. */
export function countrymen(roster: Roster, id: number): number {
  const kin = kinship[id];
  return kin && roster.raised(id)?.jjLevel ? Math.min(kin.most, getJoBan(roster)[kin.nation]) : 0;
}

/** Adds what the general's talent of rank 1 gives to its stats. */
export function addTalent(bonus: StatBonus, roster: Roster, general: GeneralRow): void {
  bonus.attackNum += (attackTalents[general.id] ?? 0) + 10 * countrymen(roster, general.id);
  const { jban, jbanBuff = 0 } = roster.tables.skill(general.Skill[0]) ?? {};
  if (!jban?.every((partner) => roster.seats.some(({ id }) => id === partner))) return;
  const pair = roster.tables.buff(jbanBuff);
  bonus.critNum += pair?.crit ?? 0;
  bonus.critdmg += pair?.critdmg ?? 0;
}

export interface Aura {
  /** Where the giver sits: -1 to the left, 1 to the right. */
  side: number;
  /** Percent of the base attack, and points of critical chance. */
  attack: number;
  crit: number;
  /** What the giver's rank adds. */
  extra: number;
}

/** 水镜先生, the one general who gives an aura. */
const AURA_GIVER = 46;

/** The aura that reaches a general from two seats away in its row. */
export function auraOn({ tables, seats, raised }: Roster, id: number): Aura | undefined {
  const own = seats.find((seat) => seat.id === id);
  const giver = seats.find((seat) => seat.id === AURA_GIVER);
  if (!own || !giver || own.posx !== giver.posx || Math.abs(giver.posy - own.posy) !== 2) return undefined;
  const rank = raised(AURA_GIVER)?.jjLevel ?? 0;
  const aura = {
    side: Math.sign(giver.posy - own.posy),
    attack: 0,
    crit: 0,
    extra: 5 * [3, 5, 7].filter((step) => rank >= step).length,
  };
  const skill = tables.skill(tables.general(AURA_GIVER)?.Skill[0] ?? 0);
  for (const buffId of skill?.auraBuff?.[Math.min(rank, 1)] ?? []) {
    const buff = tables.buff(buffId);
    if (buff?.type === 'attack') aura.attack = buff.value + aura.extra;
    if (buff?.type === 'crit') aura.crit = buff.value;
  }
  return aura;
}
