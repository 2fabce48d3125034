import type { Errand } from '../errand.ts';
import { foremostChicken } from '../field.ts';

/** Below this height of the view, a chicken has passed the last row of seats. */
const PAST_THE_SEATS = 600;

/**
 * Notes a close call in the diary, and does nothing else: an hour in which no chicken ever gets near is won, but dull.
 */
export const closeCall: Errand = {
  isDue: (robot) => {
    const { diary } = robot;
    return diary.last('close') <= Math.max(diary.last('won'), diary.last('lost'))
      && robot.find('gkshow') && foremostChicken(robot, PAST_THE_SEATS);
  },
  run: (robot) => robot.wait(0.1).diary.note('close', 'a chicken got past the last seats'),
};
