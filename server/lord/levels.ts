import { lordLevels, mylord } from '#content/tables/lord/levels';
import { zgSkill } from '#content/tables/lord/skills';
import { type Context, itemType, toPairs } from '../core/index.ts';
import type { LordSlice } from './slice.ts';

/** The level at which each skill slot opens. */
const slotLevels = [1, 30, 60];
/** What a push says of a slot that has just opened, so that the client celebrates it. */
const justOpened = -2;

/** Turns experience into levels; what is left of it fills the bar of the level reached. */
export function gainExperience(context: Context, experience: number): void {
  const { lord, items } = context.account;
  const before = { level: lord.level, talent: lord.talent, szSkill: lord.szSkill };
  let left = context.count(itemType.expNum) + experience;
  while (lord.level < lordLevels.length && left >= lordLevels[lord.level - 1].experience) {
    left -= lordLevels[lord.level - 1].experience;
    lord.talent += lordLevels[lord.level - 1].inborn;
    lord.level++;
  }
  items[itemType.expNum] = left;
  if (lord.level === before.level) return;

  for (const { id, unlock } of zgSkill) if (unlock <= lord.level) lord.skillLevels[id] ??= 1;
  lord.szSkill = lord.szSkill.map((skill, slot) => skill < 0 && lord.level >= slotLevels[slot] ? 0 : skill);
  context.push('PlayerUpgrade', {
    level: lord.level - before.level,
    talent: lord.talent - before.talent,
    szSkill: lord.szSkill.map((skill, slot) => skill === before.szSkill[slot] ? skill : justOpened),
    skillLvMap: toPairs(lord.skillLevels),
  });
  context.bump('lordLevel', lord.level - before.level);
}

export function experienceUpTo(level: number): number {
  return lordLevels.slice(0, level - 1).reduce((sum, { experience }) => sum + experience, 0);
}

export function lordPower({ level }: LordSlice): number {
  const [{ hp, atk, armor }] = mylord;
  const grown = ([base, perLevel]: readonly number[]) => base + perLevel * (level - 1);
  return grown(hp) + 5 * grown(atk) + 10 * grown(armor);
}
