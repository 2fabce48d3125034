/*
 * Taps the stage's start button whenever it can be reached.
 */
import type { Errand } from '../errand.ts';

export const startStage: Errand = {
  isDue: (robot) => robot.reachable('btn_levelStart'),
  run: (robot) => robot.open('btn_levelStart'),
};
