import { type Errand, isFree } from '../errand.ts';
import { giftedGenerals, qualityNames } from '../field.ts';

export const noviceTask: Errand = {
  isDue: (robot) => isFree(robot) && robot.find('xsTask/red'),
  run(robot) {
    robot.diary.note('chore', `novice task ${robot.read('xsTask/content')}`);
    for (const { name, quality } of giftedGenerals(robot.tap('xsTask').waitFor('getAward/btn_true'))) {
      robot.diary.note('news', `was given ${qualityNames[quality]}${name}`);
    }
    robot.accept();
  },
};
