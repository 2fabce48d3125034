import type { BuffRow } from '#content/tables/generals/skillTypes';
import type { LordSkillRow } from '#content/tables/lord/skills';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { buffRow, lookup, skillRow } from '../rows.ts';

export const lordSkillRow = lookup(() => vv.gameMgr.zSkillList);
export const lordSkillLevelRow = lookup(() => vv.gameMgr.zgList.zgSSXList);

/** 0 while the skill is not learnt. */
export const learntLevel = ({ id }: LordSkillRow) => g_DataMgr.zhugData.skillLvMap[id] ?? 0;

/** A skin may cast a skill that the lord has not learnt: it then counts as level 1. */
export const castLevel = (row: LordSkillRow) => learntLevel(row) || 1;

export const levelBuff = (row: LordSkillRow): BuffRow | undefined =>
  row.buff ? buffRow(row.buff[0] + castLevel(row)) : undefined;

export const wornSkin = () => G.gc.skinList[g_DataMgr.zhugData.skinID];
export const wornSkinSkill = () => skillRow(wornSkin()?.Skill);
