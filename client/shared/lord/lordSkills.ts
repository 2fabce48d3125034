/** What the battle and the lord's window both ask about his skills. */
import type { LordSkillRow } from '#content/tables/lord/skills';
import { lookup } from '#core/config/lookup';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';

/** The one skill whose buff's time comes off its cooldown. */
export const CLEANSE = 7;

export const lordSkillRow = lookup(() => vv.gameMgr.zSkillList);
export const lordSkillLevelRow = lookup(() => vv.gameMgr.zgList.zgSSXList);

/** The player's level of a skill; 0 while it is not learnt. */
export const learntLevel = ({ id }: LordSkillRow) => g_DataMgr.zhugData.skillLvMap[id] ?? 0;

/** The skill points that a skill's next level costs. */
export const raiseCost = (row: LordSkillRow) =>
  lordSkillLevelRow(row.sx + learntLevel(row))?.sjCost ?? Infinity;

export function canRaise(row: LordSkillRow): boolean {
  const { level, skillPoint } = g_DataMgr.zhugData;
  return learntLevel(row) < Math.min(row.limitLevel, level) && raiseCost(row) <= skillPoint;
}
