/*
 * Claims the daily tasks, then the glowing chests, and last the achievements, which lie behind a
 * tab of their own. The same claiming of rows serves both lists, and the three counts end up in
 * one diary note.
 */
import { type Errand, trayErrand } from '../errand.ts';
import type { Robot } from '../Robot.ts';
import { isGrey } from '../sight.ts';

/**
 * Picks the highest of the buttons that aren't grey, or undefined if there is none, which ends the
 * claiming.
 */
const firstReady = (robot: Robot) =>
  robot.findAll('UItask/btn_lq').filter((button) => !isGrey(button))
    .sort((one, other) => other.toWorld().y - one.toWorld().y).at(0);

const claimRows = (robot: Robot) => robot.tapAll(() => firstReady(robot));

/** A chest that can be opened glows. */
const glowingChest = (robot: Robot) =>
  robot.find('UItask/kl')?.parent?.children.find(({ name }) => name.includes('Prop_'));

/** Daily tasks, their chests, and achievements. */
export const tasks: Errand = {
  ...trayErrand('btn_task', 3, (robot) => {
    const daily = claimRows(robot);
    const chests = robot.tapAll(() => glowingChest(robot));
    // Without the red dot the tab stays unopened and the count is 0.
    const achievements = robot.find('achievementRed') ? claimRows(robot.open('btn_achievementTask')) : 0;
    robot.tap('UItask/btn_back');
    robot.diary.note('chore', `claimed ${achievements} achievements, ${daily} daily tasks, ${chests} chests`);
  }),
  stirredBy: ['lost'],
};
