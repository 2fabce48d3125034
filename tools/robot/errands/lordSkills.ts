/*
 * Puts the lord's skills into free slots, then raises those marked for it, the lowest level first.
 * The row is chosen afresh for each tap, so levels of 5, 2 and 3 lead to the 2 first.
 */
import type { Node } from '#engine';
import { type Errand, isFree } from '../errand.ts';
import type { Robot } from '../Robot.ts';
import { isGrey, partOf } from '../sight.ts';

const levelOf = (robot: Robot, row: Node) => robot.number(partOf(row, 'sname') ?? row);

/** The button that raises a skill: of those that can be raised, the one that lags behind. */
function nextRaise(robot: Robot) {
  const [row] = robot.findAll('skillItem').filter((one) => partOf(one, 'raiseRed'))
    .sort((one, other) => levelOf(robot, one) - levelOf(robot, other));
  // Without a marked row this is undefined, which ends the raising.
  return row && partOf(row, 'btn_sj');
}

export const lordSkills: Errand = {
  rest: 6,
  stirredBy: ['lost'],
  isDue: (robot) => isFree(robot) && robot.find('btn_zg/red'),
  run(robot) {
    robot.visit('btn_zg');
    const placed = robot.tapAll(() => robot.findAll('skillItem/btn_zb').find((button) => !isGrey(button)));
    const raised = robot.tapAll(() => nextRaise(robot));
    robot.tap('UIzhug/btn_back');
    // One skill placed makes the entry news; levels alone stay a chore.
    robot.diary.note(placed ? 'news' : 'chore', `lord's skills: ${placed} new in a slot, ${raised} levels`);
  },
};
