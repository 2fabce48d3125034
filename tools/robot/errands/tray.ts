import { type Errand, isFree } from '../errand.ts';

/** Shuts the tray of buttons that an errand has left out because a battle's end cut it short. It covers other buttons. */
export const tray: Errand = {
  isDue: (robot) => isFree(robot) && robot.find('retractionmask'),
  run: (robot) => robot.tap('btn_retraction').wait(0.5),
};
