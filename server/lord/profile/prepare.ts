/*
 * Brings a lord to where a diligent player stands at a stage. Experience comes first, since it
 * opens slots and teaches skills; then castable skills fill the empty slots, and last the points
 * go into skills that are in use.
 */
import { zgSkill } from '#content/tables/lord/skills';
import { isCast, slotStates } from '#rules/lord/skills';
import type { Context } from '../../core/index.ts';
import { experienceUpTo, gainExperience } from './levels.ts';
import { nextCost } from './skills.ts';
import type { LordSlice } from './slice.ts';

export const usualLevel = (stage: number): number => 1 + Math.floor(stage / 3);

/** Raises the skills in the slots and the passive ones by turns, while the points last. */
function spendTalent(lord: LordSlice): void {
  const placed = zgSkill.filter((row) =>
    isCast(row) ? lord.szSkill.includes(row.id) : lord.skillLevels[row.id]
  );
  // Cost follows the skill's present level but the new level follows the round, so the skills must
  // all start at level 1. The first unaffordable raise ends the spending, even if a later skill
  // would be cheaper.
  for (let level = 1; level < lord.level; level++) {
    for (const { id } of placed) {
      const cost = nextCost(lord, id);
      if (!cost) continue;
      if (cost > lord.talent) return;
      lord.talent -= cost;
      lord.skillLevels[id] = level + 1;
    }
  }
}

export function prepareLord(context: Context, stage: number): void {
  const { lord } = context.account;
  gainExperience(context, experienceUpTo(usualLevel(stage)));
  const castable = zgSkill.filter((row) => isCast(row) && lord.skillLevels[row.id]);
  lord.szSkill = lord.szSkill.map((skill, slot) =>
    skill === slotStates.empty ? castable[slot]?.id ?? slotStates.empty : skill
  );
  spendTalent(lord);
}
