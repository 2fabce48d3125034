/** What the window says about the lord's skills. */
import type { LordSkillRow } from '#content/tables/lord/skills';
import { lookup } from '#core/config/lookup';
import { g_DataMgr } from '#core/g_DataMgr';
import { canRaise, CLEANSE, learntLevel, lordSkillLevelRow } from '#shared/lord/lordSkills';
import { vv } from '#core/vv';
import { emphasised } from '#kit';
import { isCast, slotStates } from '#rules/lord/skills';

/**
 * Finds rows of the buff table by id; the table is passed as a function, so it needn't be loaded
 * yet.
 */
const buffRow = lookup(() => vv.gameMgr.buffList);

export const isPlaced = ({ id }: LordSkillRow) => g_DataMgr.zhugData.szSkill.includes(id);

/**
 * Two different values mean that a slot can be filled. Comparing with just one would miss the
 * other.
 */
export const isEmptySlot = (held: number) => held === slotStates.empty || held === slotStates.justOpened;

export const hasEmptySlot = () => g_DataMgr.zhugData.szSkill.some(isEmptySlot);

export const canPlace = (row: LordSkillRow) =>
  isCast(row) && learntLevel(row) > 0 && !isPlaced(row) && hasEmptySlot();

export const hasSkillRed = () => vv.gameMgr.zSkillList.some((row) => canRaise(row) || canPlace(row));

/** A skill's description as markup, with the numbers of its level. An unlearnt skill shows those of the first. */
export function describeSkill(row: LordSkillRow): string {
  const learnt = learntLevel(row);
  const level = learnt || 1;
  // The buff's id is the skill's base id plus the level. No buff, or no such row, counts as 0
  // seconds.
  const time = row.buff && buffRow(row.buff[0] + level)?.time || 0;
  // For 45 and 16.6 this gives 28.4: rounding removes the floating-point tail, and `Number` drops
  // trailing zeros.
  const cooldown = learnt ? Number((row.CD - time).toFixed(2)) : row.CD;
  const numbers = [lordSkillLevelRow(row.sx + level)?.attack, row.id === CLEANSE ? cooldown : time];
  // Placeholders use up `numbers` from the left: the first `#` gets the attack, the second the
  // time or cooldown, further ones 0. A `%` after the `#` stays inside the emphasis.
  return emphasised(row.SkillsManual.replace(/#(%?)/g, (_, unit) => `*${numbers.shift() ?? 0}${unit}*`));
}
