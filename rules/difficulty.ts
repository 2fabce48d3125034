/** What the trial, the camp gates and the war add to their enemies: the battle applies it, and the server's waves allow for it. */

/**
 * A step of difficulty: from which floor or level on it holds, and in percent how much less damage and fewer critical
 * hits the enemies take, and how much faster they are.
 */
export type DifficultyStep = [from: number, reduction: number, critResistance: number, speed: number];

export const trialSteps: DifficultyStep[] = [
  [9000, 45, 75, 18],
  [8000, 45, 65, 15],
  [7000, 40, 55, 12],
  [6000, 35, 45, 9],
  [5000, 30, 35, 6],
  [4000, 25, 30, 3],
  [3000, 20, 25, 0],
  [2000, 15, 20, 0],
  [1000, 10, 15, 0],
  [0, 5, 10, 0],
];

export const gateSteps: DifficultyStep[] = [[200, 45, 80, 45], [100, 25, 50, 25], [0, 15, 30, 15]];

export const warSteps: DifficultyStep[] = [[0, 20, 30, 10]];

/** What the enemies get at this floor or level: the values of the first step that it has reached. */
export function addOnsAt(steps: readonly DifficultyStep[], progress: number) {
  const [, reduction, critResistance, speed] = steps.find(([from]) => from <= progress) ?? [0, 0, 0, 0];
  return { reduction, critResistance, speed };
}
