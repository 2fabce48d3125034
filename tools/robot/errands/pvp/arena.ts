import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';

function fight(robot: Robot): void {
  robot.waitFor('zgpk/btnback').wait(8);
  if (robot.reachable('zgpk/btnback')) robot.tap('zgpk/btnback');
  robot.player.until(() => robot.find('pkGameOver/cut'));
  robot.player.tapOutside().wait(2);
  if (robot.find('openItem')) robot.player.tapOutside();
}

/** Takes what waits in the window behind a red dot: `page` leads there, and `claim` takes it. */
function collect(robot: Robot, button: string, window: string, claim: string, page?: string): void {
  if (!robot.find(`${button}/awardRed`) && !robot.find(`${button}/passRed`)) return;
  robot.open(button);
  if (page) robot.open(page);
  robot.tapAll(() => robot.reachable(claim), () => robot.accept());
  robot.tap(`${window}/btn_back`);
}

/** Fights in the arena's scene, takes what that has earned, and goes back to the field. */
function playAndLeave(robot: Robot): void {
  const fights = robot.tapAll(() => robot.find('fightRed') && 'btn_tz', () => fight(robot));
  robot.tapAll(() => robot.find('boxes/klq')?.parent, () => robot.accept());
  collect(robot, 'btn_pmjl', 'UIjjcAward', 'btn_lq', 'btn_tiers');
  collect(robot, 'btn_tzl', 'UItzl', 'btn_get');
  robot.diary.note('chore', `fought ${fights} duels in the arena`);
  robot.tap('panel/btn_back').player.until(() => robot.find('btn_pk'));
  // The hub is closed, and whatever offered itself over it.
  robot.wait(1).tapAll(() => robot.reachable('layerNode/btn_back'));
}

/** The tutorial's lesson ends inside the arena. */
export const arenaLesson: Errand = {
  isDue: (robot) => robot.reachable('btn_tz') && robot.find('btn_pmjl'),
  run: playAndLeave,
};

export const arena: Errand = {
  rest: 30,
  isDue: (robot) => isFree(robot) && robot.find('btn_zt/red'),
  run(robot) {
    if (robot.visit('btn_zt').find('btn_pk/suo') || !robot.find('btn_pk/red'))
      return robot.tap('UIzhengt/btn_back');
    robot.tap('btn_pk').waitFor('btn_tz').wait(1);
    playAndLeave(robot);
  },
};
