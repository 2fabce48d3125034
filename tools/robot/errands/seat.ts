import type { Node } from '#engine';
import { type Errand, isFree } from '../errand.ts';
import type { Acquaintance, Robot } from '../Robot.ts';
import { LEVELS_A_RANK, qualityNames, seats } from '../field.ts';

/** The middle first, past which most ways lead. */
const seatOrder = [4, 1, 7, 3, 5, 0, 2, 6, 8];

/** A player's rule of thumb: a rarer colour is half as strong again, and every spare card allows more levels. */
function worthOf({ quality, cards }: Pick<Acquaintance, 'quality' | 'cards'>, levelInSight: number): number {
  return 1.5 ** quality * Math.min(LEVELS_A_RANK * cards, levelInSight);
}

/** The best general of the bench, and the seat on which he would do clearly more than who sits there. */
function bestChange(robot: Robot) {
  const drawn = [...robot.drawn.values()], all = seats(robot);
  const levelInSight = 1.4 * Math.max(...robot.findAll('genneral/lv').map((label) => robot.number(label)));
  const [newcomer] = drawn.filter(({ seat }) => seat === undefined)
    .sort((one, other) => worthOf(other, levelInSight) - worthOf(one, levelInSight));
  const [weakest] = seatOrder.map((place) => {
    const { general, quality } = all[place], sitter = drawn.find(({ seat }) => seat === place);
    return {
      ...all[place],
      place,
      sitter,
      worth: general ? worthOf(sitter ?? { quality, cards: 1 }, levelInSight) : 0,
    };
  }).sort((one, other) => one.worth - other.worth);
  return newcomer && worthOf(newcomer, levelInSight) > 1.2 * weakest.worth
    ? { newcomer, ...weakest }
    : undefined;
}

/** The reset that is offered gives back all that went into him. */
function dismiss(robot: Robot, general: Node): void {
  robot.open(general).open('UIgeneral/btn_xz');
  if (robot.find('TCchongz')) robot.tap('TCchongz/btn_true');
}

export const seat: Errand = {
  isDue: (robot) => isFree(robot) && bestChange(robot),
  run(robot) {
    const change = bestChange(robot);
    if (!change) return;
    const { newcomer, general, sitter, disc, place } = change;
    if (general) {
      dismiss(robot, general);
      if (sitter) sitter.seat = undefined;
      if (robot.wait(0.5).find('getAward')) robot.accept();
    }
    const card = () => robot.findAll('UIIwjsz/general').find((one) => robot.player.sees(newcomer.name, one));
    robot.open(disc).leafThrough('UIIwjsz/bench', card);
    robot.tap(card() ?? newcomer.name).wait(0.5);
    newcomer.seat = place;
    robot.diary.note('seated', `seated ${qualityNames[newcomer.quality]}${newcomer.name}`);
  },
};
