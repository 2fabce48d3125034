import { noteModeBattle } from '../chores.ts';
import type { Errand } from '../errand.ts';

/** Looks at the loot, opens the box if there is one, and goes on. */
export const battleEnd: Errand = {
  isDue: (robot) =>
    robot.reachable('gameOver/btn_next', 'gameOver/btn_box', 'gameOver/btn_back', 'gameOver/btn_true'),
  run(robot) {
    const lost = robot.find('gameOver/btn_back');
    // The tutorial starts the first battle of each mode, which is no stage.
    if (!robot.read('stageName').includes('章')) {
      noteModeBattle(robot);
      return robot.open(lost ?? 'gameOver/btn_true');
    }
    const facts = `${robot.read('stageName')}, power ${robot.read('top/power')}`;
    if (lost) robot.diary.note('lost', `lost ${facts}: ${robot.read('gameOver/aside')}`);
    else robot.diary.note('won', `won ${facts}`);
    robot.wait(1);
    if (!robot.find('gameOver/btn_box')) return robot.open(lost ?? 'gameOver/btn_next');
    robot.open('gameOver/btn_box').tap('gameOver/btn_video').accept().wait(1);
    robot.diary.note('news', "opened the stage's box");
  },
};
