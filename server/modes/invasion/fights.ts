/** What the fights against the daily boss and the world boss have in common. */
import { valueAt } from '#rules/stages';
import type { Context } from '../../core/index.ts';
import type { Board } from '../../shared/index.ts';

const LISTED = 100;

/** The damage of one fight, by the stage of the prepared account that fought it. */
const harms = [[600, 5e6], [1000, 11e6], [2000, 72e6], [8600, 7e9]] as const;

export const usualHarm = (stage: number): number => valueAt(harms, stage);

/** A board's rows, each with the fields that `scored` makes of its score. */
export const rankList = <Scored>(context: Context, board: Board, scored: (score: number) => Scored) =>
  board.standings(context).slice(0, LISTED).map(({ player: { id, name, headIcon, lineUp }, score }) => (
    { id, name, headIcon, general: lineUp[0]?.curSkinId ?? 0, ...scored(score) }
  ));
