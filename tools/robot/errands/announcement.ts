/*
 * Lets `gameGG` stand for three seconds before closing it.
 */
import type { Errand } from '../errand.ts';

export const announcement: Errand = {
  isDue: (robot) => robot.reachable('gameGG/btn_back'),
  run: (robot) => robot.wait(3).tap('gameGG/btn_back'),
};
