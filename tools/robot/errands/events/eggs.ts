import { claimTasks, enterEvent, eventMayCall, exchangeOnce } from '../../chores.ts';
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';

/** The button for the next smash, if there are hammers. The first purse above the fair is theirs. */
function nextSmash(robot: Robot): string | undefined {
  const hammers = robot.number('UIsmasheggs/purses');
  return hammers >= 10 ? 'btn_ten' : hammers >= 1 ? 'btn_one' : undefined;
}

/** Claims the egg smash's tasks, uses up the hammers, takes the points rewards and spends the stars. */
export const eggs: Errand = {
  rest: 10,
  isDue: (robot) => isFree(robot) && eventMayCall(robot, 'btn_Smasheggs'),
  run(robot) {
    if (!enterEvent(robot, 'btn_Smasheggs')) return;
    const accept = () => robot.accept();
    if (robot.find('taskRed')) claimTasks(robot, 'btn_dailyTask');
    const smashes = robot.tapAll(() => nextSmash(robot), accept);
    robot.tapAll(() => robot.find('UIsmasheggs/btn_get'), accept);
    exchangeOnce(robot, 'UIsmasheggs/btn_shop');
    robot.tap('UIsmasheggs/btn_back').diary.note('chore', `swung the hammer ${smashes} times`);
  },
};
