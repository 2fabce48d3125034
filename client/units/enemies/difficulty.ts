/** What a mode adds to its enemies as the player gets further. */
import { GameMode } from '#core/battleModes';
import { addOnsAt, type DifficultyStep, gateSteps, trialSteps, warSteps } from '#rules/difficulty';

/** What a mode changes on its enemies, all in percent. */
export interface AddOns {
  reduction: number;
  critResistance: number;
  speed: number;
}

const steps: Record<number, DifficultyStep[] | undefined> = {
  [GameMode.stage]: [
    [40000, 40, 70, 12],
    [35000, 35, 60, 9],
    [30000, 30, 50, 6],
    [25000, 25, 40, 3],
    [20000, 20, 30, 0],
    [15000, 15, 20, 0],
    [10000, 10, 10, 0],
  ],
  [GameMode.trial]: trialSteps,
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
  [GameMode.war]: warSteps,
  [GameMode.invasion]: [[0, 0, 30, 0]],
  [GameMode.allianceBoss]: [[0, 0, 50, 0]],
  [GameMode.campGate]: gateSteps,
};

export const addOnsOf = (mode: number, progress: number): AddOns => addOnsAt(steps[mode] ?? [], progress);
