/** What demon chickens do when they stop. */
import type { Clip } from '../board/index.ts';
import { acted, type Beat, eased, felt, inTurn, mark, mixed, quiver, type Stance } from '../motion/acting.ts';
import { bird, feet, wings } from './stances.ts';

/**
 * Wind-up and blow of `gobble`: the first number swings from -13, leaning back, to 24, leaning in.
 * The other pairs below work the same way.
 */
const reared = mixed(bird(-13, -9, -3, 1.06, -15, -7), wings(30), feet([4, 0], [-4, 0]));
const pecked = mixed(bird(24, 17, 2, 0.96, 20, 17), wings(78), feet([-10, 0], [6, 0]));
const crouched = mixed(bird(-9, -14, 0, 0.74, 8, 6), wings(46), feet([-6, 0], [6, 0]));
/**
 * The 52 ahead belongs to the whole bird, while the feet are set back by 26 and 16, so they seem
 * to trail behind the leap.
 */
const darted: Stance = {
  all: { x: 52, y: -8, turn: 17, wide: 1.2, high: 0.86 },
  head: { turn: -6, x: 6 },
  ...wings(96),
  ...feet([-26, -6], [-16, 4]),
};
/**
 * `armR` is the wing that carries what is held. It goes from -118 here to -26 in `thrown`, and
 * those 92 degrees are the throw.
 */
const wound = mixed(bird(-17, -9, 0, 1.05, 6), {
  armL: { turn: 40 },
  armR: { turn: -118 },
  weapon: { turn: 30 },
}, feet([0, -12], [0, 0]));
const thrown = mixed(bird(19, 13, 0, 0.93, -8), {
  armL: { turn: 78 },
  armR: { turn: -26, x: 10, wide: 1.25 },
  weapon: { turn: 58 },
}, feet([-8, 0], [7, 0]));
/**
 * Shared by `club` and `slam`, together with `struck`; a change here alters both deeds.
 */
const hoisted = mixed(bird(-14, -8, 0, 1.07, 8), {
  armL: { turn: 60 },
  armR: { turn: -70, x: 6 },
  weapon: { turn: 78 },
}, feet([0, -8], [0, 0]));
const struck = mixed(bird(17, 12, 0, 0.82, -8), {
  armL: { turn: 84 },
  armR: { turn: -22, x: 8 },
  weapon: { turn: 72 },
}, feet([-10, 0], [8, 0]));
/**
 * Also the base of the swaying in `cast`, which mixes a lean of 11 to either side into it.
 */
const muttering = mixed(bird(-4, 0, 0, 0.85, 10, 5), wings(-10), { weapon: { turn: -20 } });
const proclaimed = mixed(
  bird(3, 0, -20, 1.13, -10, -5),
  wings(104),
  { weapon: { turn: 64 } },
  feet([-3, 4], [3, 4]),
);

/** Left, right, left, right; the drum gives way under each stroke. */
function drumming(from: number, to: number, strokes: number, height: number): Beat[] {
  // `side` picks the wing that goes up to `height`, while the other stays at 10; the body leans
  // along with it.
  const raised = (side: 1 | -1): Stance =>
    mixed(bird(side * 4, 0, -5, 1.06, -side * 5, -3), side > 0 ? wings(height, 10) : wings(10, height));
  // The lean flips against that of `raised`, from 4 to -5 for side 1, which gives the stroke its
  // weight.
  const beaten = (side: 1 | -1): Stance =>
    mixed(bird(-side * 5, 0, 0, 0.88, side * 7, 5), wings(-18), { shield: { wide: 1.08, high: 0.8 } });
  // Each stroke takes two beats, one up and one down, hence the doubling. Six strokes make 12
  // beats, which go through the list of four three times.
  return inTurn(from, to, strokes * 2, [raised(1), beaten(1), raised(-1), beaten(-1)], 'snap');
}

/**
 * The body swells to 1.13 of its width here and shrinks to 0.94 in `exhaled`, while the head grows
 * and moves ahead.
 */
const inhaled = mixed(bird(-13, -7, 0, 1.03, -13, -5), { body: { wide: 1.13, high: 1.04 } }, wings(36));
const exhaled = mixed(
  bird(15, 14, 0, 0.94, 8, 3),
  { body: { wide: 0.94, high: 1 }, head: { turn: 6, x: 8, wide: 1.08, high: 1.08 } },
  wings(-16),
  feet([-12, 0], [8, 0]),
);
/**
 * The shield is held close at 4, so that the thrust to 20 in `shoved`, where it also grows, reads
 * as a push.
 */
const behindShield = mixed(bird(-7, -10, 0, 0.84, 6, 8), { shield: { x: 4, y: -6 } }, wings(10));
const shoved = mixed(
  bird(13, 26, 0, 1, -6),
  { shield: { x: 20, y: -6, wide: 1.18, high: 1.18 } },
  wings(50, 20),
  feet([-18, 0], [6, 0]),
);

/** It strains, it trembles, it lays an egg with a fuse. */
const strained = mixed(bird(-3, 0, 0, 0.74, 5, 8), wings(-12), { tail: { turn: 24 } });
/**
 * The tail flips from 24 in `strained` to -20 while the bird hops up.
 */
const relieved = mixed(
  bird(7, 8, -38, 1.17, -9, -5),
  wings(96),
  { tail: { turn: -20 } },
  feet([-5, 5], [5, 5]),
);

/**
 * Used by `crow` only, first exaggerated and then trembling.
 */
const roar = mixed(bird(-5, 0, -4, 1.1, -16, -6), wings(84));
/**
 * The stance of the landing, not the deed of the same name below. It serves both as the crouch
 * before the jump and as the impact.
 */
const stomp = mixed(bird(0, 0, 0, 0.68, 4, 10), wings(26), feet([-8, 0], [8, 0]));

/**
 * Times are fractions of the clip's length, and beats have to stay in ascending order. In `gobble`
 * each peck at `at` is followed by a half rearing at `at + 0.05`, so pecks need more than 0.05
 * between them. The number after the beats goes with the moment of the hit: 0.46 in `ram` is when
 * `darted` is reached, so move both together. Factors above 1 in `eased` push a stance beyond its
 * own numbers, and lower ones let it slacken.
 */
export const deeds = {
  gobble: acted(1.1, [
    [0.18, reared],
    ...quiver(0.2, 0.34, eased(reared, 1.5), 4),
    ...[0.4, 0.5, 0.6, 0.7].flatMap((
      at,
    ): Beat[] => [[at, pecked, 'snap'], [at + 0.05, eased(reared, 0.5), 'snap']]),
    [0.8, eased(pecked, 1.25), 'snap'],
    [0.88, eased(pecked, 1.2)],
  ], 0.8),
  ram: acted(0.56, [
    [0.3, crouched],
    [0.46, darted, 'snap'],
    [0.62, eased(darted, 0.94)],
    [0.8, bird(-6, 10, 0, 0.93)],
  ], 0.46),
  /** For what it holds: up with it, and down. */
  club: acted(0.56, [[0.4, hoisted], [0.5, struck, 'fall'], [0.7, eased(struck, 0.93)]], 0.5),
  slam: acted(1.2, [
    [0.16, hoisted],
    ...quiver(0.2, 0.4, eased(hoisted, 1.2), 6),
    [0.48, eased(struck, 1.3), 'fall'],
    [0.58, hoisted, 'snap'],
    [0.66, eased(struck, 1.4), 'fall'],
    [0.84, eased(struck, 1.25)],
  ], 0.66),
  throw: acted(0.8, [[0.36, wound], [0.48, thrown, 'snap'], [0.66, eased(thrown, 0.94)]], 0.48),
  lay: acted(1.2, [
    [0.18, strained],
    ...quiver(0.24, 0.5, mixed(eased(strained, 1.15), mark('sweat')), 9, 3),
    [0.58, relieved, 'snap'],
    [0.68, relieved],
    [0.8, bird(0, 0, 0, 0.84), 'fall'],
  ], 0.56),
  cast: acted(1.2, [
    [0.14, muttering],
    ...inTurn(0.22, 0.46, 4, [-11, 11].map((sway) => mixed(muttering, bird(sway, 0, 0, 0.87, -sway, 5)))),
    [0.56, eased(proclaimed, 1.4), 'snap'],
    [0.78, eased(proclaimed, 1.3)],
    [0.88, bird(0, 0, 0, 0.87), 'fall'],
  ], 0.56),
  /** Breathes out fire, poison or ice. */
  breathe: acted(1.2, [
    [0.26, inhaled],
    [0.44, eased(inhaled, 1.5)],
    [0.52, eased(exhaled, 1.2), 'snap'],
    ...quiver(0.54, 0.84, eased(exhaled, 1.2), 9, 2),
  ], 0.52),
  guard: acted(1.1, [
    [0.16, behindShield],
    ...quiver(0.22, 0.46, eased(behindShield, 1.3), 7),
    [0.54, eased(shoved, 1.5), 'snap'],
    [0.76, eased(shoved, 1.4)],
  ], 0.54),
  drum: acted(1.2, [
    ...drumming(0.06, 0.62, 6, 70),
    [0.74, mixed(bird(0, 0, -30, 1.14, -9), wings(120)), 'snap'],
    [0.82, mixed(bird(0, 0, 0, 0.75, 8, 8), wings(-22), { shield: { wide: 1.16, high: 0.7 } }), 'fall'],
    [0.9, bird(0, 0, 0, 0.9)],
  ], 0.82),
  /** Crows until the fences shake. */
  crow: felt(
    acted(1.2, [
      [0.22, mixed(bird(5, 0, 0, 0.8, 16, 9), wings(-12))],
      [0.34, eased(roar, 1.1), 'snap'],
      ...quiver(0.38, 0.8, mixed(roar, mark('anger')), 12, 3),
    ], 0.4),
    ['hurt', 0.32, 0.86],
  ),
  /** Jumps and comes down with its whole weight. */
  stomp: acted(1.2, [
    [0.2, stomp],
    [0.36, mixed(bird(0, 0, -104, 1.18, -6), wings(110), feet([-3, 6], [3, 6])), 'snap'],
    [0.5, mixed(bird(0, 0, -116, 1.02, 8), wings(96))],
    [0.58, eased(stomp, 1.15), 'fall'],
    [0.74, stomp],
    [0.86, bird(0, 0, -6, 1.07)],
  ], 0.58),
  /** Like a top; afterwards the yard goes on spinning. */
  spin: felt(
    acted(1.2, [
      [0.14, mixed(bird(-6, 0, 0, 0.86), wings(10))],
      ...inTurn(
        0.2,
        0.6,
        9,
        [1.04, -1.04].map((wide) => mixed({ all: { y: -14, wide, high: 1.05 } }, wings(90))),
      ),
      [0.7, mixed(bird(13, 7, 0, 0.92, 14), wings(40), mark('dizzy'))],
      [0.82, mixed(bird(-11, -5, 0, 0.95, -14), wings(26), mark('dizzy', { wide: -1 }))],
      [0.92, mixed(bird(5, 0, 0, 1, 6), mark('dizzy'))],
    ], 0.55),
    ['dizzy', 0.64, 0.96],
  ),
} satisfies Record<string, Clip>;

/**
 * Follows the keys above, so a new deed can be used in a chicken's plays at once. The table of
 * sounds is partial and won't complain if it has no entry there.
 */
export type DeedName = keyof typeof deeds;
