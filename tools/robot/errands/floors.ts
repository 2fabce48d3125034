import { type Errand, isFree } from '../errand.ts';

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
    robot.tap('UIchuz/btn_back');
  },
};
