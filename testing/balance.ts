/** Battles of the team that the stages are balanced against. The lord casts nothing in them. */
import { zgSkill } from '#content/tables/lord/skills';
import { recommendedPower } from '#rules/stages';
import { diligentTeam } from '#server/generals/roster/diligent';
import { seatCells } from '#server/generals/roster/seats';
import type { BattleOptions } from './battle.ts';

/** The lord has half a level a stage, and gives a passive skill every third point from the level that teaches it. */
function lordAt(stage: number): BattleOptions['lord'] {
  const level = Math.min(3000, Math.ceil(stage / 2));
  const learnt = zgSkill.filter(({ unlock }) => unlock <= level);
  const levels = learnt.map((
    { id, unlock, limitLevel },
  ) => [id, Math.min(limitLevel, 1 + Math.floor((level - unlock) / 3))]);
  return { level, skillLvMap: Object.fromEntries(levels) };
}

/** A stage with a diligent player's team, at a share of the power that the stage recommends. */
export function diligentAt(stage: number, share = 1): BattleOptions {
  const { ids, ...raised } = diligentTeam(stage, share * recommendedPower(stage));
  const seats = ids.map((id, place) => {
    const [row, column] = seatCells[place];
    return [(row - 3) / 2 * 3 + (column - 1) / 2, { id, ...raised }];
  });
  return { stage, seats: Object.fromEntries(seats), lord: lordAt(stage) };
}
