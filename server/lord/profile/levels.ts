/*
 * Holds the arithmetic of the lord's levels. Gained experience is added to what the bar already
 * holds and paid out level by level; a new level brings skill points, skills and slots, which are
 * then pushed to the client. The reverse sum tells how much experience a level takes from the
 * start.
 */
import { lordLevels } from '#content/tables/lord/levels';
import { zgSkill } from '#content/tables/lord/skills';
import { slotLevels, slotStates } from '#rules/lord/skills';
import { type Context, itemType, toPairs } from '../../core/index.ts';

/** Turns experience into levels; what is left of it fills the bar of the level reached. */
export function gainExperience(context: Context, experience: number): void {
  const { lord, items } = context.account;
  // The old slot array can be kept by reference, because the slots are replaced below by a new
  // array and not changed in place.
  const before = { level: lord.level, talent: lord.talent, szSkill: lord.szSkill };
  let left = context.count(itemType.expNum) + experience;
  // At the last level the loop stops and further experience simply piles up in the bar.
  while (lord.level < lordLevels.length && left >= lordLevels[lord.level - 1].experience) {
    left -= lordLevels[lord.level - 1].experience;
    lord.talent += lordLevels[lord.level - 1].inborn;
    lord.level++;
  }
  items[itemType.expNum] = left;
  if (lord.level === before.level) return;

  // A skill that is already learnt keeps its level.
  for (const { id, unlock } of zgSkill) if (unlock <= lord.level) lord.skillLevels[id] ??= 1;
  lord.szSkill = lord.szSkill.map((skill, slot) =>
    skill === slotStates.locked && lord.level >= slotLevels[slot] ? slotStates.empty : skill
  );
  context.push('PlayerUpgrade', {
    level: lord.level - before.level,
    talent: lord.talent - before.talent,
    szSkill: lord.szSkill.map((skill, slot) =>
      skill === before.szSkill[slot] ? skill : slotStates.justOpened
    ),
    skillLvMap: toPairs(lord.skillLevels),
  });
  context.bump('lordLevel', lord.level - before.level);
}

export function experienceUpTo(level: number): number {
  // Level 3 sums the rows of levels 1 and 2; level 1 gives 0.
  return lordLevels.slice(0, level - 1).reduce((sum, { experience }) => sum + experience, 0);
}
