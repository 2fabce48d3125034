import { claimPass, seeBattleOut } from '../../chores.ts';
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { isGrey, partOf } from '../../sight.ts';

/** The fight button of the next cavern with a try left. */
function cavernFight(robot: Robot) {
  for (const tab of robot.findAll('UIfbtz/zz').flatMap(({ parent }) => parent ?? [])) {
    robot.tap(tab).tapAll(() =>
      robot.number('kdNum') === 0 && robot.find('btnrightred') ? 'btn_right' : undefined
    );
    robot.tapAll(() => robot.number('kdNum') === 0 && robot.find('btnleftred') ? 'btn_left' : undefined);
    if (robot.number('kdNum') > 0 && !robot.find('btn_tzfb/lock')) return robot.find('btn_tzfb');
  }
  return undefined;
}

/** Each mode's card and window, and the button of a fight that costs nothing, while there is one. */
const modes = [
  {
    card: 'btn_sl',
    window: 'UIyjsl',
    freeFight: (robot: Robot) =>
      robot.findAll('btn_tiaoz').find((button) => robot.read(button).includes('免费')),
  },
  {
    card: 'btn_tzboss',
    window: 'UIboss',
    freeFight: (robot: Robot) =>
      robot.findAll('btn_taof').find((button) => partOf(button, 'red') && robot.player.canTap(button)),
  },
  {
    card: 'btn_kd',
    window: 'UIfbtz',
    freeFight: cavernFight,
  },
];

/** Spends the free tries of every mode whose card has a red dot, until the first defeat there. */
export const expedition: Errand = {
  rest: 20,
  isDue: (robot) => isFree(robot) && robot.find('btn_levelStart') && robot.find('btn_zt/red'),
  run(robot) {
    robot.visit('btn_zt');
    for (const { card, window, freeFight } of modes) {
      if (!robot.find(`${card}/red`)) continue;
      robot.open(card);
      for (let button = freeFight(robot); button; button = freeFight(robot)) {
        if (!seeBattleOut(robot.open(button))) break;
      }
      robot.tap(`${window}/btn_back`);
    }
    robot.tap('UIzhengt/btn_back');
  },
};

/** The gates cost nothing and have no dot, so the robot gives them only a few tries at a time. */
const GATE_FIGHTS = 4;

export const gates: Errand = {
  rest: 45,
  isDue: (robot) => isFree(robot) && robot.find('btn_levelStart') && robot.find('btn_zt/red'),
  run(robot) {
    if (robot.visit('btn_zt').find('btn_ctg/suo')) return robot.tap('UIzhengt/btn_back');
    const open = () => robot.findAll('btn_starTZ').find((button) => !isGrey(button));
    robot.open('btn_ctg');
    for (let fights = 0, gate = open(); gate && fights < GATE_FIGHTS; fights++, gate = open()) {
      if (!seeBattleOut(robot.open(gate))) break;
    }
    if (robot.find('tkred')) claimPass(robot, 'btn_tgbz');
    robot.tap('UIctg/btn_back').tap('UIzhengt/btn_back');
  },
};
