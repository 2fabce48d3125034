import { type Errand, isFree } from '../errand.ts';

export const noviceTask: Errand = {
  isDue: (robot) => isFree(robot) && robot.find('xsTask/red'),
  run(robot) {
    robot.diary.note('chore', `novice task ${robot.read('xsTask/content')}`);
    robot.tap('xsTask').accept();
  },
};
