/** What the lord's skins give and cost. */
import type { LordSkinRow } from '#content/tables/lord/skins';
import type { LevelCosts } from '#content/tables/rows';
import { partRefund } from '../refund.ts';
import type { LordSheet } from './sheet.ts';

/** The skin that every lord owns, and wears when he wears no other. */
export const FIRST_SKIN = 501;

/** A skin's stats with so many `gains`: the sheet counts one for each level, the skin's own panel one less. */
export function skinStats(
  { hp, atk, armor }: LordSkinRow,
  gains: number,
): Pick<LordSheet, 'hp' | 'atk' | 'armor'> {
  const grown = ([first, gain]: number[]) => first && first + gain * gains;
  return { hp: grown(hp), atk: grown(atk), armor: grown(armor) };
}

/** The skin coins that lead from one level to the next; 0 at the last. */
export const skinCost = (step: LevelCosts | undefined, { quality }: LordSkinRow): number =>
  step?.levelcost[quality - 3][1] ?? 0;

export const skinRefund = (steps: readonly LevelCosts[], skin: LordSkinRow, level: number): number =>
  partRefund(steps.slice(0, level - 1).reduce((sum, step) => sum + skinCost(step, skin), 0));
