import { type Errand, isFree } from '../errand.ts';
import type { Robot } from '../Robot.ts';

/** Minutes before the robot enlarges a box: until a player has been away, none has run over. */
const FIRST_SITTING_MINUTES = 45;

/** Lets one floor in view store more, for the hours between two sittings. */
function enlargeBox(robot: Robot): void {
  const inView = robot.findAll('czItem/btn_click').filter((floor) => robot.player.canTap(floor));
  if (robot.minutes < FIRST_SITTING_MINUTES || !inView.length) return;
  robot.open(robot.chance.pick(inView)).tapAll(() => robot.find('sjRed') && 'btn_sj');
  robot.tap('cbsUp/btn_back');
}

/** Collects what the tower has made, and builds as high as the stone reaches. */
export const floors: Errand = {
  rest: 6,
  stirredBy: ['lost'],
  isDue: (robot) => isFree(robot) && robot.find('ViewMainButtons/btn_cz'),
  run(robot) {
    robot.visit('btn_cz').open('UIchuz/btn_lq');
    robot.diary.note(
      'chore',
      `collected ${robot.findAll('TCyjlq/base').map((sum) => robot.read(sum)).join(', ')}`,
    );
    robot.tap('TCyjlq/btn_lq').accept();
    robot.tapAll(() => robot.find('UIchuz/hint') && 'UIchuz/kuoj', () => {
      robot.wait(1).diary.note('news', `built ${robot.read('TCkuoj/floorName')}`);
      robot.tap('TCkuoj/btn_kuoj').wait(1.5);
    });
    enlargeBox(robot);
    robot.tap('UIchuz/btn_back');
  },
};
