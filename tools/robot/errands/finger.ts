import { followFinger, seesFinger } from '#testing';
import type { Errand } from '../errand.ts';

const READING_SECONDS = 1.5;

/** What the tutorial opens without pointing at its way out. */
const unguided = ['getAward/btn_true', 'getNCard/hbg', 'getCard/hbg'];

export const finger: Errand = {
  isDue: (robot) => seesFinger(robot.player) || robot.reachable(...unguided),
  run(robot) {
    if (followFinger(robot.wait(READING_SECONDS).player)) return;
    const button = robot.reachable(...unguided);
    if (button) robot.tap(button);
  },
};
