import { type Errand, isFree } from '../../errand.ts';
import { isGrey, type Robot } from '../../Robot.ts';

const readyTask = (robot: Robot) => robot.findAll('UIeggTask/btn_lq').find((button) => !isGrey(button));

/** The first purse above the fair is that of the hammers. */
function nextSmash(robot: Robot): string | undefined {
  const hammers = robot.number('UIsmasheggs/purses');
  return hammers >= 10 ? 'btn_ten' : hammers >= 1 ? 'btn_one' : undefined;
}

/** Claims the egg smash's tasks, uses up the hammers, and takes the points rewards. */
export const eggs: Errand = {
  rest: 10,
  isDue: (robot) => isFree(robot) && (robot.find('btn_Smasheggs/red') ?? robot.find('dropRed')),
  run(robot) {
    if (!robot.find('btn_Smasheggs')) robot.tap('btn_dropArrow').wait(0.3);
    if (!robot.find('btn_Smasheggs/red')) return;
    const accept = () => robot.accept();
    if (robot.open('btn_Smasheggs').find('taskRed')) {
      robot.open('btn_dailyTask').tapAll(() => readyTask(robot), accept);
      robot.tap('UIeggTask/btn_back');
    }
    const smashes = robot.tapAll(() => nextSmash(robot), accept);
    robot.tapAll(() => robot.find('UIsmasheggs/btn_get'), accept);
    robot.tap('UIsmasheggs/btn_back').diary.note('chore', `swung the hammer ${smashes} times`);
  },
};
