import { trayErrand } from '../../errand.ts';

/** Takes the market's gift, and the one that each free refresh brings. */
export const market = trayErrand('btn_heis', 20, (robot) => {
  const takeGift = () => robot.wait(0.5).tap('btn_free').accept();
  takeGift();
  robot.tapAll(() => robot.read('num_refresh').includes(':0/') ? undefined : 'btn_refresh', takeGift);
  robot.tap('UIheis/btn_back').diary.note('chore', 'took the gifts of the black market');
});
