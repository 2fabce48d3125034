import { type Errand, isFree } from '../../errand.ts';
import { partOf, type Robot } from '../../Robot.ts';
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

/** The bag lists the best free token first among those without a mark. */
function wearToken(robot: Robot): void {
  const best = robot.open('btn_token').findAll('tokenCell').find((cell) => !partOf(cell, 'worn'));
  if (best) robot.open(best).tap('btn_chuan').wait(0.5);
  robot.tap('UIheroToken/btn_back');
}

/** Gives one seated general the star souls and the token that wait for him, each in his turn. */
export const adorn: Errand = {
  rest: 12,
  isDue: (robot) =>
    isFree(robot) && robot.findAll('genneral/lv').some((level) => robot.number(level) >= FIRST_LEVEL),
  run(robot) {
    const { card, name } = robot.chance.pick(teamIn(robot.visit('btn_tj')));
    if (robot.open(card).find('btn_token/red')) wearToken(robot);
    if (robot.find('btn_mingwen/red'))
      robot.diary.note('chore', `gave ${name} ${fillSlots(robot)} star souls`);
    robot.tap('UIgeneral/btn_back').tap('UItujian/btn_back');
  },
};
