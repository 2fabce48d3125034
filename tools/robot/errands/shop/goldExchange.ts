/*
 * Opens the exchange window, uses the free button for as long as it is there, and taps away the
 * picture that follows each exchange.
 */
import { type Errand, isFree } from '../../errand.ts';

/** Makes the free exchanges of the day. */
export const goldExchange: Errand = {
  rest: 20,
  isDue: (robot) => isFree(robot) && robot.find('getcion'),
  run(robot) {
    const admire = () => robot.waitFor('itemBg').wait(0.5).tap('itemBg');
    const times = robot.open('UIcontrol/btn_add').tapAll(() => robot.find('UIgetCion/btn_free'), admire);
    robot.tap('UIgetCion/bg').diary.note('chore', `exchanged gold ${times} times`);
  },
};
