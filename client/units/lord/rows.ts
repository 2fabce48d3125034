import type { BuffRow } from '#content/tables/generals/skillTypes';
import type { LordSkillRow } from '#content/tables/lord/skills';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { learntLevel } from '#shared/lord/lordSkills';
import { buffRow, skillRow } from '../rows.ts';

/** A skin may cast a skill that the lord has not learnt: it then counts as level 1. */
export const castLevel = (row: LordSkillRow) => learntLevel(row) || 1;

export const levelBuff = (row: LordSkillRow): BuffRow | undefined =>
  row.buff ? buffRow(row.buff[0] + castLevel(row)) : undefined;

export const wornSkin = () => G.gc.skinList[g_DataMgr.zhugData.skinID];
export const wornSkinSkill = () => skillRow(wornSkin()?.Skill);
