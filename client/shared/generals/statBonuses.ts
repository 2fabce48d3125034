/**
 * How features outside the battle make generals stronger: inscriptions, technology, titles, tokens and the
 * modes that favour a nation. The battle's stats and the general's sheet both ask here.
 */
import { guarded } from '#engine';
import { noBonus, type StatBonus } from '#rules/generals/bonus';

/** The general whose stats are being computed, with the base attack speed of its stat row. */
export interface BonusTaker {
  id: number;
  job: number;
  nation: number;
  aspd: number;
}

export type BonusSource = (bonus: StatBonus, general: BonusTaker) => void;

const sources: BonusSource[] = [];

/** Adds what a feature gives to generals. A feature calls this once, as it loads. */
export function addBonusSource(source: BonusSource): void {
  sources.push(source);
}

/** What all features together give this general now. */
export function featureBonus(general: BonusTaker): StatBonus {
  const bonus = noBonus();
  for (const source of sources) guarded(() => source(bonus, general));
  return bonus;
}
