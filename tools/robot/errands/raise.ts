import type { Node } from '#engine';
import { type Errand, isFree } from '../errand.ts';
import type { Robot } from '../Robot.ts';
import { isGrey, numberIn, partOf, shows } from '../sight.ts';
import { LEVELS_A_RANK, qualityNames, qualityOfCard, readingOrder } from '../field.ts';

/**
 * The price of many levels, for which a player soon has a feel: a level costs ten coins for each that the general has.
 */
const priceOfClimb = (from: number, to: number) => 5 * Math.max(0, to ** 2 - from ** 2);
/** How many times as high the next rarer colour is kept. */
const LEAD_A_QUALITY = 1.2;
/** For fewer levels than this share of those that a general has, only a beaten player opens his window. */
const WORTH_A_VISIT = 0.06;

interface Member {
  card: Node;
  name: string;
  quality: number;
  level: number;
  cap: number;
  mayRankUp: boolean;
}

/** The seated generals. They stand first in the handbook. */
export function teamIn(robot: Robot): Member[] {
  return robot.findAll('UItujian/general').filter((card) => partOf(card, 'ysz')).sort(readingOrder).map(
    (card) => {
      const [caption, level] = robot.player.texts(card);
      const [name, rank] = caption.split('+');
      const mayRankUp = !!partOf(card, 'wjkjj');
      const nextRank = Number(rank) + 1;
      // A newcomer's spare cards lift him through many ranks at once.
      const cap = LEVELS_A_RANK
        * (mayRankUp ? Math.max(nextRank + 1, robot.drawn.get(name)?.cards ?? 0) : nextRank);
      return { card, name, quality: qualityOfCard(card), level: numberIn(level), cap, mayRankUp };
    },
  );
}

/** The level to which each would come if the coins were shared out. */
function goalsOf(team: readonly Member[], coins: number): number[] {
  const goalsAt = (base: number) =>
    team.map(({ quality, cap }) => Math.min(cap, Math.round(base * LEAD_A_QUALITY ** (quality - 3))));
  const priceAt = (base: number) =>
    goalsAt(base).reduce((sum, goal, index) => sum + priceOfClimb(team[index].level, goal), 0);
  let base = 1;
  while (priceAt(base) < coins && team.some(({ cap }) => cap > base)) base++;
  return goalsAt(base);
}

/** What one of the purses above a general's window holds, by its place. */
const purse = (robot: Robot, place: number) =>
  robot.number(robot.player.get('UIgeneral/purses').children[place]);
const hasCoins = (robot: Robot) => purse(robot, 0) >= robot.number('btn_sj/price');
const hasSouls = (robot: Robot) => purse(robot, 1) >= robot.number('btn_tp/price');

/** The next button that brings the general nearer to the goal. */
function nextButton(robot: Robot, goal: number): string | undefined {
  if (robot.find('rankRed')) return 'btn_jj';
  if (robot.number('UIgeneral/level') >= goal) return undefined;
  if (robot.find('btn_tp')) return hasSouls(robot) ? 'btn_tp' : undefined;
  return !isGrey(robot.player.get('btn_yysj')) && hasCoins(robot) ? 'btn_yysj' : undefined;
}

/** Exchanges spare cards of the commonest colour for soul coins, which leaves the general's window. */
function exchangeCards(robot: Robot): void {
  robot.open('btn_adjx');
  if (robot.find('listContent/card') && shows(robot.player.get('TCyjfj/quality'), 'textrue/pzk/z3')) {
    robot.tap('btn_all').tap('btn_fj').accept().diary.note('chore', 'exchanged spare cards for souls');
  }
  robot.tap('TCyjfj/btn_back');
}

function raiseOne(robot: Robot, { card, name, level }: Member, goal: number): void {
  const used = new Set<string | undefined>();
  robot.open(card);
  if (goal - level > 15) robot.tap(goal - level > 300 ? 'btn_yj_50' : 'btn_yj_10');
  robot.tapAll(() => {
    const button = nextButton(robot, goal);
    used.add(button);
    return button;
  });
  if (used.has('btn_jj')) robot.diary.note('news', `${name} rose to ${robot.read('UIgeneral/rank/label')}`);
  if (used.has('btn_tp'))
    robot.diary.note('news', `${name} broke through, ${robot.read('UIgeneral/level/label')}`);
  if (robot.find('btn_tp') && !hasSouls(robot)) {
    robot.diary.note('chore', `${name} lacks souls`);
    exchangeCards(robot);
  } else robot.tap('UIgeneral/btn_back');
}

/** Spends the coins on the seated generals. The robot goes by the handbook, behind which the battle waits. */
const raising = (share: (team: readonly Member[], coins: number, robot: Robot) => number[]): Errand => ({
  rest: 5,
  stirredBy: ['lost', 'seated'],
  isDue: (robot) => isFree(robot) && robot.find('genneral/ks'),
  run(robot) {
    const coins = robot.number('top/coins');
    const team = teamIn(robot.visit('btn_tj'));
    const goals = share(team, coins, robot);
    const least = robot.diary.defeatsInARow ? 0 : WORTH_A_VISIT;
    const wishes = team.map(({ name, level }, index) => ({
      name,
      goal: goals[index],
      lag: goals[index] / level,
    }));
    for (const { name, goal, lag } of wishes.sort((one, other) => other.lag - one.lag)) {
      // The list is drawn anew after every visit.
      const member = teamIn(robot).find((one) => one.name === name);
      if (member && (member.mayRankUp || lag > 1 + least)) raiseOne(robot, member, goal);
    }
    const levels = teamIn(robot).map(({ quality, level }) => qualityNames[quality] + level).join(' ');
    robot.tap('UItujian/btn_back').diary.note(
      'chore',
      `raised to ${levels}; ${robot.read('top/coins')} coins left`,
    );
  },
});

export const raise = raising(goalsOf);

/** Spends all coins on one general, and leaves the others as they are. */
const raisingOne = (choose: (team: readonly Member[], robot: Robot) => Member | undefined): Errand =>
  raising((team, _coins, robot) => {
    const chosen = choose(team, robot);
    return team.map((member) => member === chosen ? member.cap : member.level);
  });

/** The first favourite stays the highest. The next one has his turn when gold can't raise the first any more. */
export const raiseFavourite = raisingOne((team) =>
  team.filter(({ level, cap }) => level < cap).sort((one, other) => other.level - one.level).at(0)
);

export const raiseNewest = raisingOne((team, { drawn }) => {
  const newest = [...drawn.values()].findLast(({ seat }) => seat !== undefined);
  return team.find(({ name }) => name === newest?.name) ?? team.at(-1);
});
