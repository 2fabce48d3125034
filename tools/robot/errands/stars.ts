import { type Errand, isFree } from '../errand.ts';
import type { Robot } from '../Robot.ts';
import { isGrey } from '../sight.ts';

const starInView = (robot: Robot) =>
  robot.findAll('UItujian/btn_star').find((button) => !isGrey(button) && robot.player.canTap(button));

/** Leafs through the handbook for the stars of new generals and new ranks, and takes their milestones. */
export const stars: Errand = {
  rest: 15,
  isDue: (robot) => isFree(robot) && robot.drawn.size > 0 && robot.find('btn_tj/red'),
  run(robot) {
    let taken = 0;
    robot.visit('btn_tj').leafThrough('UItujian/cards', () => {
      taken += robot.tapAll(() => starInView(robot));
    });
    const milestones = robot.tapAll(() => robot.find('boxRed') && 'UItujian/btn_box', () => robot.accept());
    robot.tap('UItujian/btn_back').diary.note('chore', `took ${taken} stars and ${milestones} milestones`);
  },
};
