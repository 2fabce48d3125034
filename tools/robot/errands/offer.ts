import type { Errand } from '../errand.ts';
import type { Robot } from '../Robot.ts';

const READING_SECONDS = 4;

/** Errands close what they open, so a window between two of them has opened by itself, unless the tutorial leads. */
const closeButton = (robot: Robot) =>
  robot.find('btn_retraction') && !robot.isInterrupted ? robot.reachable('layerNode/btn_back') : undefined;

/** Reads and closes the announcement, a daily popup, or the offer after a defeat. */
export const offer: Errand = {
  isDue: closeButton,
  run(robot) {
    const button = closeButton(robot.wait(READING_SECONDS));
    // The button is tapped at once: a prize may pop up over the window at any moment.
    if (button) robot.player.tap(button);
  },
};
