import type { Errand } from '../errand.ts';
import { foremostChicken } from '../field.ts';
import type { Robot } from '../Robot.ts';
import { middleOf, partOf } from '../sight.ts';

/** A chicken below this height of the view has passed the first row of seats. */
const WORRYING = 1000;

const readySlot = (robot: Robot) =>
  robot.findAll('skillNode').flatMap(({ children }) => children)
    .find((slot) => partOf(slot, 'icon') && !partOf(slot, 'cdpro'));

/** Aims a skill of the lord's at the chicken that has come furthest. */
export const castSkill: Errand = {
  isDue: (robot) =>
    robot.seesField && robot.find('gkshow') && readySlot(robot) && foremostChicken(robot, WORRYING),
  run(robot) {
    const { player } = robot.wait(0.4);
    const slot = readySlot(robot);
    if (!slot || !player.canTap(slot)) return;
    player.tap(slot);
    // The hand lands where the chicken was when the eye saw it.
    const middle = middleOf(player.get('Game'));
    const aim = foremostChicken(robot, WORRYING) ?? middle;
    // Near the foot of the view a button may take the tap.
    for (const place of [aim, middle]) if (robot.wait(0.2).find('aimLayer')) player.tapAt(place);
  },
};
