import { type Errand, isFree } from '../errand.ts';

/** Shuts the tray of buttons that an errand has left out. It covers other buttons. */
export const tray: Errand = {
  isDue: (robot) => isFree(robot) && (robot.find('retractionmask') ?? robot.find('dropMask')),
  run: (robot) => robot.tap(robot.find('retractionmask') ? 'btn_retraction' : 'btn_dropArrow').wait(0.5),
};
