import type { Point } from '#engine';
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { partOf } from '../../sight.ts';

const MOST_LEVELS_A_VISIT = 20;

/**
 * The name of the finest mount that the robot owns. The list runs from the plainest to the finest, and shows only a
 * part of them at a time.
 */
function finestOwned(robot: Robot): string | undefined {
  const owned = new Map<string, Point>();
  robot.leafThrough('UIzuoqi/list', () => {
    for (const card of robot.findAll('UIzuoqi/gearCard'))
      if (!partOf(card, 'lock'))
        owned.set(robot.read(partOf(card, 'caption') ?? card), { x: card.x, y: card.y });
  });
  return [...owned].sort(([, one], [, other]) => other.y - one.y || one.x - other.x).at(-1)?.[0];
}

/** Rides the finest mount that it has, and raises it while the horse soul lasts. */
export const mounts: Errand = {
  rest: 60,
  isDue: (robot) => isFree(robot) && robot.find('btn_zg/red'),
  run(robot) {
    let levels = 0;
    if (robot.visit('btn_zg').find('btn_zuoqiRed')) {
      const name = finestOwned(robot.open('btn_zuoqi'));
      if (name) levels = rideAndRaise(robot, name);
    }
    robot.tap('UIzhug/btn_back').diary.note('chore', `mount: ${levels} levels`);
  },
};

function rideAndRaise(robot: Robot, name: string): number {
  // A tap on the tab brings the list back to its top.
  robot.open('btn_jn').open('btn_zuoqi').leafThrough(
    'UIzuoqi/list',
    () => robot.player.sees(name, 'UIzuoqi'),
  );
  robot.player.tapText(name, 'UIzuoqi');
  if (robot.waitFor('zuoqiInfo/btn_qh').find('btn_cd')) robot.tap('btn_cd');
  let levels = 0;
  for (; levels < MOST_LEVELS_A_VISIT; levels++) {
    const before = robot.read('zuoqiInfo/level');
    if (robot.tap('btn_qh').find('btn_jj')) robot.tap('btn_jj');
    if (robot.waitFor('zuoqiInfo/btn_qh').read('zuoqiInfo/level') === before) break;
  }
  robot.tap('zuoqiInfo/btn_back');
  return levels;
}
