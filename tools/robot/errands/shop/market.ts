import { type Errand, isFree } from '../../errand.ts';

/** Takes the market's gift, and the one that each free refresh brings. */
export const market: Errand = {
  rest: 20,
  isDue: (robot) => isFree(robot) && robot.find('retractionsred'),
  run(robot) {
    if (!robot.peeksRed('btn_heis')) return;
    const takeGift = () => robot.wait(0.5).tap('btn_free').accept();
    robot.visit('btn_heis');
    takeGift();
    robot.tapAll(() => robot.read('num_refresh').includes(':0/') ? undefined : 'btn_refresh', takeGift);
    robot.tap('UIheis/btn_back').diary.note('chore', 'took the gifts of the black market');
  },
};
