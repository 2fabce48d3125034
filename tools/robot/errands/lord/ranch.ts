import { throwAtHorse } from '#testing';
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { isGrey, partOf } from '../../sight.ts';

const ropeButtons = ['cao', 'pi', 'jin'];
/** Seconds for a throw, its reply and the rest after it. */
const THROW_SECONDS = 2.4;

const ropesOf = (robot: Robot, button: string) => robot.number(`houseScens/${button}/label`);
const readyTask = (robot: Robot) => robot.findAll('UIhouseTask/btn_lq').find((button) => !isGrey(button));

/** Throws all ropes, always at the weakest horse, and tells how many it has caught. */
function lasso(robot: Robot): number {
  let caught = 0;
  for (const button of ropeButtons) {
    if (ropesOf(robot, button) > 0) robot.tap(button);
    for (let left = ropesOf(robot, button); left > 0 && robot.find('horse'); left--) {
      const health = robot.findAll('horse').map((horse) => robot.number(partOf(horse, 'hp') ?? horse));
      throwAtHorse(robot.player, health.indexOf(Math.min(...health)));
      if (robot.wait(THROW_SECONDS).find('UIobtained')) {
        robot.tap('UIobtained/btn_true');
        caught++;
      }
      robot.waitFor('houseScens/btn_back');
    }
  }
  return caught;
}

/** Uses up the day's ropes, and claims the ranch's tasks. */
export const ranch: Errand = {
  rest: 180,
  isDue: (robot) => isFree(robot) && robot.find('btn_manor/red'),
  run(robot) {
    robot.visit('btn_manor').open('btn_studfarm');
    if (robot.find('UIhouseLb')) robot.tap('UIhouseLb/btn_back');
    const caught = lasso(robot);
    if (robot.find('houseScens/taskRed')) {
      robot.open('houseScens/btn_task').tapAll(() => readyTask(robot), () => robot.accept());
      robot.tap('UIhouseTask/btn_close');
    }
    robot.tap('houseScens/btn_back').tap('manor/btn_back').diary.note('chore', `caught ${caught} horses`);
  },
};
