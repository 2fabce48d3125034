/** Skill and buff rows by id, and their entries by level. Rows are shared: nobody changes them. */
import type { BuffRow, SkillRow } from '#content/tables/generals/skillTypes';
import { lookup } from '#core/config/lookup';
import { vv } from '#core/vv';
import type { StrikingSkill } from './records.ts';

export const skillRow = lookup<SkillRow>(() => vv.gameMgr.skillList);
export const buffRow = lookup<BuffRow>(() => vv.gameMgr.buffList);

export const noBuffs: readonly number[] = [];

type BuffLists = StrikingSkill['buffid'];

/** The entry of a skill's lists that a skill level picks, for buffs given on a cast or left by a hit. */
export function levelStep(skill: StrikingSkill, level = 0): number {
  if (skill.id <= 500) return level >= 3 ? level - 3 : level;
  return typeof skill.buffid === 'object' ? Math.max(0, Math.min(level, skill.buffid.length - 1)) : 0;
}

/** The buff ids at one step. A flat list, as enemies' skills have, holds for every step. */
export function buffsAt(lists: BuffLists, step: number): readonly number[] {
  if (typeof lists !== 'object') return noBuffs;
  return isFlat(lists) ? lists : lists[step] ?? noBuffs;
}

export function levelBuffs(skill: StrikingSkill, level = 0): readonly number[] {
  return buffsAt(skill.buffid, levelStep(skill, level));
}

function isFlat(lists: Exclude<BuffLists, number | undefined>): lists is readonly number[] {
  return typeof lists[0] !== 'object';
}
