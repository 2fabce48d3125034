import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { partOf } from '../../sight.ts';
import { teamIn } from '../raise.ts';

/** From here on jade is saved for the seated generals' skins, which beat the few cards that it would buy. */
export const FIRST_COSTUME_STAGE = 200;
/** The price of the cheapest skin, and a little more than that of the dearest. */
const CHEAPEST = 1500;
export const DEAREST = 3300;

/** Buys a skin that a seated general can wear, and gives the names of the wearer and the skin. */
function buy(robot: Robot): string[] | undefined {
  const jade = robot.open('btn_skindh').number('huobi');
  const seated = [...robot.drawn.values()].filter(({ seat }) => seat !== undefined).map(({ name }) => name);
  for (const good of robot.findAll('UIheis/good')) {
    const names = robot.read(partOf(good, 'title') ?? good).split('-');
    const price = partOf(good, 'btn_price');
    if (!price || partOf(good, 'sw') || !seated.includes(names[0]) || robot.number(price) > jade) continue;
    robot.tap(price).wait(1.5).tap('getBuy/block');
    return names;
  }
  return undefined;
}

function wear(robot: Robot, [wearer, skin]: string[]): void {
  const member = teamIn(robot.visit('btn_tj')).find(({ name }) => name === wearer);
  if (member) {
    robot.open(member.card).open('btn_pf');
    robot.tap(robot.findAll('wjSkinItem').find((card) => robot.player.sees(skin, card)) ?? skin);
    robot.tap('btn_skincd').wait(0.5).tap('btn_backskin').tap('UIgeneral/btn_back');
  }
  robot.tap('UItujian/btn_back').diary.note('news', `dressed ${wearer} as ${skin}`);
}

export const costumes: Errand = {
  rest: 45,
  isDue: (robot) =>
    isFree(robot) && robot.diary.count('won') >= FIRST_COSTUME_STAGE && robot.number('zsNode') >= CHEAPEST,
  run(robot) {
    const bought = buy(robot.visit('btn_heis'));
    robot.tap('UIheis/btn_back');
    if (bought) wear(robot, bought);
  },
};
