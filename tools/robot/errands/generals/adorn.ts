import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { partOf } from '../../sight.ts';
import { teamIn } from '../raise.ts';

/** Generals are about this far when tokens open. */
const FIRST_LEVEL = 1500;

function fillSlots(robot: Robot): number {
  const waiting = () => robot.findAll('chart/jia').find(({ parent }) => parent && partOf(parent, 'red'));
  robot.open('btn_mingwen');
  const filled = robot.tapAll(waiting, () => robot.wait(0.5).tap(robot.findAll('btn_wear')[0]).wait(0.5));
  robot.tap('UIMingwen/btn_back');
  return filled;
}

/** The bag lists the worn tokens first, and then the free ones from the best to the plainest. */
const freeTokens = (robot: Robot) => robot.findAll('tokenCell').filter((cell) => !partOf(cell, 'worn'));

function wearToken(robot: Robot): void {
  const best = freeTokens(robot).at(0);
  if (!best) return;
  // One refine gives a new token its skills.
  if (robot.open(best).find('UItokenDetails/btn_xilian') && !robot.find('UItokenDetails/skill'))
    robot.open('btn_xilian').tap('UItokenRefine/btn_xilian').waitFor('UItokenRefine/btn_back').tap(
      'UItokenRefine/btn_back',
    );
  robot.tap('btn_chuan').wait(0.5);
}

function mergePlainest(robot: Robot): void {
  const plainest = freeTokens(robot).findLast((cell) => robot.player.canTap(cell));
  if (!plainest) return;
  if (!robot.open(plainest).find('mergeRed')) return void robot.tap('UItokenDetails/btn_back');
  robot.open('btn_hecheng').open('btn_yjhc').tap('UIallTokenMerge/btn_yjhc').accept();
  robot.tap('UITokenMerge/btn_back');
}

function tendTokens(robot: Robot): void {
  const isBetterFree = robot.find('btn_token/red');
  if (!isBetterFree && !robot.find('btn_token/worn')) return;
  mergePlainest(robot.open('btn_token'));
  if (isBetterFree) wearToken(robot);
  robot.tap('UIheroToken/btn_back');
}

/** Gives one seated general the star souls and the token that wait for him, each in his turn. */
export const adorn: Errand = {
  rest: 12,
  isDue: (robot) =>
    isFree(robot) && robot.findAll('genneral/lv').some((level) => robot.number(level) >= FIRST_LEVEL),
  run(robot) {
    const { card, name } = robot.chance.pick(teamIn(robot.visit('btn_tj')));
    tendTokens(robot.open(card));
    if (robot.find('btn_mingwen/red'))
      robot.diary.note('chore', `gave ${name} ${fillSlots(robot)} star souls`);
    robot.tap('UIgeneral/btn_back').tap('UItujian/btn_back');
  },
};
