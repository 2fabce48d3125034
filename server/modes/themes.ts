/** A main stage mixes its chickens. A trial or a gate sends one kind of trouble at a time, and so finds a team's gap. */
import { addOnsAt, type DifficultyStep } from '#rules/difficulty';
import { waveOf } from '../battle/stages/index.ts';
import { spaced } from '../battle/stages/spacing.ts';

export interface Theme {
  /** The enemies of the wave. They come in this order and as closely as they can walk. */
  file: readonly (readonly [enemy: number, count: number])[];
  /** The health as a share of a main stage's. The loads were measured, so that all themes ask about the same power. */
  load: number;
}

/** The last floor and a gate's last level are as hard as this stage. Far beyond it, enemies outgrow a diligent team. */
export const HARDEST_STAGE = 10_000;

/** The share of their health that is left to enemies who get these add-ons, so that a step up is no wall. */
function allowanceFor(steps: readonly DifficultyStep[], progress: number): number {
  const { reduction, critResistance, speed } = addOnsAt(steps, progress);
  // Loads were measured at a mode's first step. Speed beyond that counts twice: the fastest outrun the generals' range.
  const pace = 1 + speed / 100;
  const gainedPace = pace / (1 + addOnsAt(steps, 0).speed / 100);
  return (1 - reduction / 100) * (1 - critResistance / 130) / (pace * gainedPace) ** 2;
}

/** A theme's wave, as hard as the main stage `stage`, at that `progress` through a mode's steps of difficulty. */
export function themedWave(
  { file, load }: Theme,
  stage: number,
  steps: readonly DifficultyStep[],
  progress: number,
) {
  const enemies = file.flatMap(([enemy, count]) => Array<number>(count).fill(enemy));
  const arrivals = spaced(
    enemies.map((enemy, index) => ({ enemy, delay: 0.5, lane: enemy >= 100 ? 0 : index % 2 })),
  );
  return waveOf(stage, { arrivals, load: load * allowanceFor(steps, progress) });
}
