/** What the lord's skills cost. */
import type { LordSkillLevelRow, LordSkillRow } from '#content/tables/lord/skills';

/** What a slot holds when it holds no skill. */
export const slotStates = { empty: 0, locked: -1, justOpened: -2 } as const;

/** The lord's level at which each skill slot opens. */
export const slotLevels = [1, 30, 60];

export const isCast = ({ skillAura }: LordSkillRow) => skillAura === 1;
export const isAura = ({ skillAura }: LordSkillRow) => skillAura === 2;

/** The skill points that a reset returns. A skill's first level is free. */
export function spentPoints(
  skills: readonly LordSkillRow[],
  levelRows: readonly LordSkillLevelRow[],
  levels: Readonly<Record<number, number | undefined>>,
): number {
  return skills
    .flatMap(({ id, sx }) => levelRows.filter((row) => row.id > sx && row.id < sx + (levels[id] ?? 0)))
    .reduce((sum, { sjCost }) => sum + sjCost, 0);
}
