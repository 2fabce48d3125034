import { type Errand, isFree } from '../errand.ts';

/** The stage after which battles can run faster, as the button says to whoever taps it too early. */
const OPENS_AFTER_STAGE = 30;

export const speed: Errand = {
  isDue: (robot) =>
    robot.diary.count('won') >= OPENS_AFTER_STAGE && isFree(robot) && robot.read('label_speed') === '×1',
  run(robot) {
    robot.tap('btn_js').diary.note('news', `battles run at ${robot.read('label_speed')}`);
  },
};
