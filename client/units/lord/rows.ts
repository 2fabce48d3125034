import type { BuffRow, SkillRow } from '#content/tables/generals/skillTypes';
import type { LordSkillRow } from '#content/tables/lord/skills';
import type { LordSkinRow } from '#content/tables/lord/skins';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { learntLevel } from '#shared/lord/lordSkills';
import { buffRow, skillRow } from '../rows.ts';

/** A skin may cast a skill that the lord has not learnt: it then counts as level 1. */
export const castLevel = (row: LordSkillRow) => learntLevel(row) || 1;

export const levelBuff = (row: LordSkillRow): BuffRow | undefined =>
  row.buff ? buffRow(row.buff[0] + castLevel(row)) : undefined;

/** The skin that the lord wears; nothing for one that only a newer server knows. */
export const wornSkin = (): LordSkinRow | undefined => G.gc.skinList[g_DataMgr.zhugData.skinID];

export function wornSkinSkill(): SkillRow | undefined {
  const skin = wornSkin();
  return skin && skillRow(skin.Skill);
}
