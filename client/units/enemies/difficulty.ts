/** What a mode adds to its enemies as the player gets further. */
import { GameMode } from '#core/battleModes';

/** All in percent. */
export interface AddOns {
  reduction: number;
  critResistance: number;
  speed: number;
}

type Step = [from: number, reduction: number, critResistance: number, speed: number];

/** The first step that the progress has reached holds. */
const steps: Record<number, Step[] | undefined> = {
  [GameMode.stage]: [
    [40000, 40, 70, 12],
    [35000, 35, 60, 9],
    [30000, 30, 50, 6],
    [25000, 25, 40, 3],
    [20000, 20, 30, 0],
    [15000, 15, 20, 0],
    [10000, 10, 10, 0],
  ],
  [GameMode.trial]: [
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
  ],
  [GameMode.bossChallenge]: [
    [20, 30, 65, 0],
    [19, 30, 60, 0],
    [18, 30, 55, 0],
    [17, 20, 50, 0],
    [16, 20, 45, 0],
    [15, 20, 40, 0],
    [14, 10, 35, 0],
    [13, 10, 30, 0],
    [12, 10, 25, 0],
    [11, 10, 20, 0],
    [6, 0, 10, 0],
  ],
  [GameMode.war]: [[0, 20, 30, 10]],
  [GameMode.invasion]: [[0, 0, 30, 0]],
  [GameMode.allianceBoss]: [[0, 0, 50, 0]],
  [GameMode.campGate]: [[200, 45, 80, 45], [100, 25, 50, 25], [0, 15, 30, 15]],
};

export function addOnsOf(mode: number, progress: number): AddOns {
  const [, reduction, critResistance, speed] = steps[mode]?.find(([from]) => from <= progress)
    ?? [0, 0, 0, 0];
  return { reduction, critResistance, speed };
}
