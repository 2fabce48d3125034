import { claimTasks, exchangeOnce } from '../../chores.ts';
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';

/** The longest that an automatic mode may run: no day's pickaxes or baits last longer. */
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

const hasBait = (robot: Robot) => robot.findAll('btn_bait/num').some((count) => robot.number(count) > 0);

function collectFish(robot: Robot): void {
  const collect = () => robot.tapAll(() => robot.reachable('UIfishMap/yhq'), () => robot.wait(0.3));
  robot.open('btn_map');
  for (const tab of ['btn_class2', 'btn_class3', 'btn_class4', 'btn_class5']) {
    if (!robot.find(`${tab}/red`)) continue;
    robot.tap(tab).leafThrough('UIfishMap/list', () => {
      collect();
      return !robot.find(`${tab}/red`);
    });
  }
  if (robot.find('btn_jifen/mapred')) robot.tap('btn_jifen').accept();
  robot.tap('UIfishMap/btn_back');
}

/** Uses up all baits, also those that the tasks pay, collects the catch and spends the fishing coins. */
export const pond = manorErrand('btn_yutang', 'UIfishpond', (robot) => {
  do {
    if (hasBait(robot)) watch(robot.tap('btn_autoTrue'), () => robot.read('btn_autoTrue') === '关闭自动');
    if (robot.find('btn_map/mapred')) collectFish(robot);
    if (robot.find('taskred')) claimTasks(robot, 'UIfishpond/btn_task');
  } while (hasBait(robot));
  exchangeOnce(robot, 'UIfishpond/btn_shop');
  robot.diary.note('chore', 'went fishing');
});
