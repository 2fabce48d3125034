import { claimTasks, exchangeOnce } from '../../chores.ts';
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';

/** No day's pickaxes or baits last longer. */
const LONGEST_SECONDS = 900;

/** Visits a place of the manor if that has its dot. */
const manorErrand = (place: string, window: string, use: (robot: Robot) => void): Errand => ({
  rest: 180,
  isDue: (robot) => isFree(robot) && robot.find('btn_manor/red'),
  run(robot) {
    if (robot.visit('btn_manor').find(`${place}/red`)) {
      use(robot.open(place));
      robot.waitFor(`${window}/btn_back`).tap(`${window}/btn_back`);
    }
    robot.tap('manor/btn_back');
  },
});

/** Watches an automatic mode until it stops by itself. */
function watch(robot: Robot, isRunning: () => unknown): void {
  for (let waited = 0; isRunning(); waited += 2) {
    if (waited > LONGEST_SECONDS) throw new Error('The automatic mode never stops.');
    robot.wait(2);
  }
}

const hasPickaxe = (robot: Robot) => robot.findAll('btn_pick/num').some((count) => robot.number(count) > 0);

/** Wears out all pickaxes, also those that the tasks pay, and spends the old coins. */
export const dig = manorErrand('btn_yiji', 'UIrelic', (robot) => {
  do {
    if (hasPickaxe(robot))
      watch(robot.waitFor('btn_autoTrue').tap('btn_autoTrue'), () => robot.find('btn_autoFalse'));
    robot.waitFor('UIrelic/btn_task');
    if (robot.find('UIrelic/btn_task/red')) claimTasks(robot, 'UIrelic/btn_task');
  } while (hasPickaxe(robot));
  robot.tapAll(() => robot.find('btn_weekReady'), () => robot.accept());
  exchangeOnce(robot, 'UIrelic/btn_shop');
  robot.diary.note('chore', `dug down to ${robot.read('UIrelic/titleLb')}`);
});
