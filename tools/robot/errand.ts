import type { Entry } from './Diary.ts';
import type { Robot } from './Robot.ts';

/** One thing that a player does. It begins where `isDue` holds, and closes the windows that it opened. */
export interface Errand {
  /** Minutes before the errand is thought of again, unless one of the events in `stirredBy` brings it to mind. */
  rest?: number;
  stirredBy?: Entry['kind'][];
  /** Whether there is something to do. This only looks, and taps nothing. */
  isDue(robot: Robot): unknown;
  run(robot: Robot): void;
}

/** Chores wait until the tutorial has set the player free, which brings the tray, and the field is in view. */
export const isFree = (robot: Robot): boolean => robot.seesField && !!robot.find('btn_retraction');

/** Whether the main screen has a feature's button, without the lock that it bears until its stage. */
export const isUnlocked = (robot: Robot, button: string): boolean =>
  !!robot.find(button) && !robot.find(`${button}/frame_unlock`);

/**
 * An errand at a feature whose button lies in the tray. The tray's dot only says that some button in it has one, so the
 * robot looks for this one's.
 */
export const trayErrand = (button: string, rest: number, run: (robot: Robot) => void): Errand => ({
  rest,
  isDue: (robot) => isFree(robot) && robot.find('retractionsred'),
  run(robot) {
    if (robot.peeksRed(button)) run(robot.visit(button));
  },
});
