/*
 * Claims the finished novice task and notes any generals it gives.
 */
import { type Errand, isFree } from '../errand.ts';
import { qualityNames } from '../field.ts';
import { giftedGenerals } from '../sight.ts';

export const noviceTask: Errand = {
  isDue: (robot) => isFree(robot) && robot.find('xsTask/red'),
  run(robot) {
    // Noted before the tap, while the claimed task is still on show.
    robot.diary.note('chore', `novice task ${robot.read('xsTask/content')}`);
    const { player, diary } = robot.tap('xsTask').waitFor('getAward/btn_true');
    // Read before `accept` takes the award window away.
    for (const { name, quality } of giftedGenerals(player))
      diary.note('news', `was given ${qualityNames[quality]}${name}`);
    robot.accept();
  },
};
