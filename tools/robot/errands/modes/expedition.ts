import { type Errand, isFree } from '../../errand.ts';
import { partOf, type Robot } from '../../Robot.ts';

const LONGEST_BATTLE_SECONDS = 180;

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
    freeFight: (robot: Robot) => robot.number('kdNum') > 0 ? robot.find('btn_tzfb') : undefined,
  },
];

/** Watches a mode's battle, and leaves its end screen. Tells whether it was won. */
function seeBattleOut(robot: Robot): boolean {
  const wayOut = () => robot.reachable('gameOver/btn_true', 'gameOver/btn_back');
  robot.player.until(wayOut, LONGEST_BATTLE_SECONDS);
  const isWon = !robot.reachable('gameOver/btn_back', 'gameOver/btn_retry');
  robot.diary.note('chore', `${isWon ? 'won' : 'lost'} ${robot.read('gkshow')}`);
  robot.open(wayOut() ?? 'gameOver/btn_true');
  return isWon;
}

/** A lesson leads into a mode's first battle, and ends there. */
export const lessonBattle: Errand = {
  isDue: (robot) => robot.reachable('gameOver/btn_true'),
  run: seeBattleOut,
};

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
