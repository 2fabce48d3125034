/** Real battles, to be judged as a stranger would: can I count the chickens, find the boss, tell who hits whom? */
import { type Battle, battle, type BattleOptions, type Gallery } from '#testing';
import { diligentAt } from '#testing/balance';
import { Film, SETTLE } from '#testing/shapes';

const stages: Record<number, () => BattleOptions> = {
  3: () => ({ stage: 3, seats: { 0: 1, 1: 2, 2: 3 } }),
  15: () => diligentAt(15, 0.8),
  61: () => diligentAt(61, 0.8),
  300: () => diligentAt(300, 0.8),
  2001: () => diligentAt(2001, 0.8),
};

const FILM = { frames: 5, seconds: 2 };
/** A moment with the boss in it is fuller than any without. */
const BOSS_WEIGHT = 100;
/** Whoever stands higher is still half behind the top bar. */
const PAST_THE_GATES = 520;

const fullnessOf = ({ enemies }: Battle) =>
  enemies.filter(({ node }) => node.y < PAST_THE_GATES).reduce(
    (sum, { _curHP, _monsterId }) => sum + (_curHP && (_monsterId < 100 ? 1 : BOSS_WEIGHT)),
    0,
  );

/** The second at which most is on the field. The same battle, played again, is the same. */
function fullestMomentOf(options: BattleOptions): number {
  const fight = battle(options);
  const fullest = { fullness: 0, at: 0 };
  fight.until(() => {
    const fullness = fullnessOf(fight);
    if (fullness > fullest.fullness) Object.assign(fullest, { fullness, at: fight.seconds });
  }, 120);
  return fullest.at;
}

function playedUpTo(options: BattleOptions, secondsAhead: number): Battle {
  const moment = fullestMomentOf(options) - secondsAhead;
  return battle(options).run(moment - SETTLE);
}

/** Films a battle around its fullest moment, which is the middle frame. */
function film(options: BattleOptions): Film {
  const fight = playedUpTo(options, FILM.seconds * Math.floor(FILM.frames / 2));
  return new Film(FILM.frames, () => fight.run(FILM.seconds));
}

export const gallery: Gallery = Object.fromEntries(
  Object.entries(stages).flatMap(([stage, options]) => [
    [`fullest-${stage}`, () => playedUpTo(options(), 0)],
    [`film-${stage}`, () => film(options())],
  ]),
);
