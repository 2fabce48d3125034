/*
 * Splits the skill pairs into a table of rows and a table of buffs, adding the two buffs that
 * belong to no skill row.
 */
import type { BuffRow, SkillRow } from '../generals/skillTypes.ts';
import { bigBossSkills, frostbite } from './bigBossSkills.ts';
import { chickenSkills } from './chickenSkills.ts';
import { invaderSkills, lordsGlory } from './invaderSkills.ts';

const all = [...chickenSkills, ...invaderSkills, ...bigBossSkills];

export const enemySkills: SkillRow[] = all.map(({ row }) => row);
export const enemyBuffs: BuffRow[] = [...all.flatMap(({ buffs }) => buffs), lordsGlory, frostbite];
