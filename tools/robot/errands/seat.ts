import type { Node } from '#engine';
import { type Errand, isFree } from '../errand.ts';
import type { DrawnGeneral, Robot } from '../Robot.ts';
import { LEVELS_A_RANK, qualityNames, seats } from '../field.ts';

/** The seats in the order in which they are filled: the middle first, past which most ways lead. */
const seatOrder = [4, 1, 7, 3, 5, 0, 2, 6, 8];

/** A player's rule of thumb: a rarer colour is half as strong again, and every spare card allows more levels. */
function worthOf({ quality, cards }: Pick<DrawnGeneral, 'quality' | 'cards'>, levelInSight: number): number {
  return 1.5 ** quality * Math.min(LEVELS_A_RANK * cards, levelInSight);
}

/** The best general of the bench, and the seat on which he would do clearly more than who sits there. */
function bestChange(robot: Robot) {
  const drawn = [...robot.drawn.values()];
  const all = seats(robot);
  const levelInSight = 1.2 * Math.max(...robot.findAll('genneral/lv').map((label) => robot.number(label)));
  const [newcomer] = drawn.filter(({ seat }) => seat === undefined)
    .sort((one, other) => worthOf(other, levelInSight) - worthOf(one, levelInSight));
  const [weakest] = seatOrder.map((place) => {
    const { general, quality } = all[place];
    const sitter = drawn.find(({ seat }) => seat === place);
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

/** Takes a general off his seat. The reset that is then offered gives back all that went into him. */
function dismiss(robot: Robot, general: Node): void {
  robot.open(general).open('UIgeneral/btn_xz');
  if (robot.find('TCchongz')) robot.tap('TCchongz/btn_true');
  if (robot.wait(0.5).find('getAward')) robot.dismissAward();
}

interface Change {
  newcomer: DrawnGeneral;
  /** The general on the seat, if there is one. */
  general: Node | undefined;
  sitter: DrawnGeneral | undefined;
  disc: Node;
  place: number;
}

function carryOut(robot: Robot, { newcomer, general, sitter, disc, place }: Change): void {
  if (general) {
    dismiss(robot, general);
    if (sitter) sitter.seat = sitter.gear = undefined;
  }
  const card = () => robot.findAll('UIIwjsz/general').find((one) => robot.player.sees(newcomer.name, one));
  robot.open(disc).leafThrough('UIIwjsz/bench', card);
  robot.tap(card() ?? newcomer.name).wait(0.5);
  newcomer.seat = place;
  robot.diary.note('seated', `seated ${qualityNames[newcomer.quality]}${newcomer.name}`);
}

export const seat: Errand = {
  isDue: (robot) => isFree(robot) && bestChange(robot),
  run(robot) {
    const change = bestChange(robot);
    if (change) carryOut(robot, change);
  },
};

/** Somebody from the bench who is about as good as one of the seated. */
function anySubstitute(robot: Robot): Change | undefined {
  const drawn = [...robot.drawn.values()];
  const all = seats(robot);
  const place = robot.chance.int(0, all.length - 1);
  const sitter = drawn.find(({ seat }) => seat === place);
  const equals = drawn.filter(({ seat, quality, cards }) =>
    seat === undefined && sitter && quality === sitter.quality && cards > 0.7 * sitter.cards
  );
  return equals.length ? { ...all[place], place, sitter, newcomer: robot.chance.pick(equals) } : undefined;
}

/**
 * When neither raising nor other seats have helped, the robot tries another team: some are twice as good against a
 * boss.
 */
export const substitute: Errand = {
  rest: 60,
  stirredBy: ['lost'],
  isDue: (robot) => robot.diary.defeatsInARow >= 3 && isFree(robot) && robot.find('btn_levelStart'),
  run(robot) {
    const change = anySubstitute(robot);
    if (change) carryOut(robot, change);
  },
};
