/** What every general does: stand, walk, suffer, rejoice. Fighting is in `deeds/`. */
import type { Clip } from '../board/index.ts';
import { acted, cycle, felt, mark, mixed, squash, type Stance } from './acting.ts';

/**
 * Each turn has the opposite sign in breathIn, so idle swings through the rest pose twice per
 * round. None of them is fixed, so a general breathes in its own hold of arms and weapon.
 */
const breathOut: Stance = {
  all: { turn: 1 },
  body: squash(0.935),
  head: { turn: 3, y: 3 },
  armL: { turn: 9 },
  armR: { turn: -5 },
  weapon: { turn: 5 },
};
const breathIn: Stance = {
  all: { turn: -1 },
  body: squash(1.025),
  head: { turn: -3, y: -2 },
  armL: { turn: -4 },
  armR: { turn: 4 },
  weapon: { turn: -4 },
};

/** Two steps: down on one foot, up while the other passes. */
function gait(
  seconds: number,
  lean: number,
  sway: number,
  bounce: number,
  stride: number,
  swing: number,
): Clip {
  // The foot strike. Sway follows `side`: a walk (lean 2, sway 5) tilts the figure to 7 on one
  // foot and to -3 on the other, while the head turns to -4.5 and 2.5 to take part of that back.
  const contact = (side: 1 | -1): Stance => ({
    all: { turn: lean + side * sway, ...squash(0.95) },
    head: { turn: -lean * 0.5 - side * sway * 0.7 },
    legL: { x: side * stride },
    legR: { x: -side * stride },
    armL: { turn: side * swing },
    armR: { turn: side * swing * 0.6 },
    weapon: { turn: -side * swing * 0.4 },
  });
  // The computed key picks the lifted leg: 1 raises legR, -1 raises legL. It gets a tenth more
  // than the bounce, 9.9 for a walk's 9.
  const passing = (side: 1 | -1): Stance => ({
    all: { turn: lean, y: -bounce, ...squash(1.04) },
    head: { turn: -lean * 0.5 },
    [side > 0 ? 'legR' : 'legL']: { y: -bounce * 1.1, turn: side * 8 },
  });
  // The last key repeats the first, so that the loop closes without a jerk. Change both together.
  return cycle(seconds, [
    [0, contact(1)],
    [0.25, passing(1)],
    [0.5, contact(-1)],
    [0.75, passing(-1)],
    [1, contact(1)],
  ]);
}

/** A turn that counts from the usual stance, so that all arms end up in the same place. */
const pointing = (turn: number, x = 0, y = 0) => ({ turn, x, y, fixed: 1 });

/**
 * Names only arms and weapon, so behit and die can mix it with poses of `all` and `head` without a
 * clash.
 */
const flail: Stance = { armL: pointing(110), armR: pointing(-64), weapon: pointing(82) };
/**
 * The end of die, which lifts `all` from y -30 to -46 and back for one small bounce. The bounce
 * key writes out its own x of 44, so moving the body here means moving it there too. The fading
 * key spreads `flat.all` and follows by itself.
 */
const flat: Stance = {
  all: { x: 44, y: -30, turn: -88 },
  head: { turn: 6 },
  armL: pointing(70),
  armR: pointing(-58),
  weapon: pointing(66),
  legL: { turn: -6 },
  legR: { turn: 8 },
};

/**
 * Negative `y` is up, and it also spreads the legs in mirror image: leap(-40) gives legL x -6.7
 * and turn 20, legR x 6.7 and turn -20, both raised by 8. At 0 the legs are at rest.
 */
const leap = (y: number, high: number, nod: number): Stance => ({
  all: { y, ...squash(high) },
  head: { turn: nod },
  armL: pointing(128, -10, -10),
  armR: pointing(-74, 10, -14),
  weapon: pointing(62),
  legL: { x: y / 6, y: y / 5, turn: -y / 2 },
  legR: { x: -y / 6, y: y / 5, turn: y / 2 },
});
/**
 * First and last pose of cheer, held from 0.8 to the end so that there is a short rest between
 * jumps.
 */
const landed: Stance = {
  all: squash(0.86),
  head: { y: 4 },
  armL: { turn: 34 },
  armR: { turn: -18 },
  weapon: { turn: 12 },
};

const proud: Stance = {
  all: squash(1.015),
  body: { turn: -4, ...squash(1.03) },
  head: { turn: -5, y: -3 },
  armL: { turn: 26, x: -2 },
  armR: { turn: -16, x: 4, y: -4 },
  weapon: { turn: 10 },
};

/**
 * The spread is shallow and must come first: a part named below replaces the whole part of
 * `proud`, which is why armL repeats its x of -2. The parts `all`, armR and weapon stay as they
 * are there.
 */
const exhaled: Stance = {
  ...proud,
  body: { turn: -2, ...squash(0.975) },
  head: { turn: -2, y: 1 },
  armL: { turn: 32, x: -2 },
};
/**
 * Here armR and weapon are fixed, unlike in `proud`, so the raised weapon ends in the same place
 * for all.
 */
const shown: Stance = {
  all: squash(1.03),
  body: { turn: -7, ...squash(1.04) },
  head: { turn: -7, y: -4 },
  armL: { turn: 48, x: -4 },
  armR: pointing(-52, 8, -10),
  weapon: pointing(54),
};

/**
 * Key times are shares of the clip's length: behit's 0.18 of 0.36 seconds comes after about 0.065
 * seconds. The faces in `manners` use the same scale, so a key moved here may need its face moved
 * as well, such as the landing of born at 0.5 within 'hurt' from 0.42 to 0.6.
 */
const moves = {
  idle: cycle(1.7, [[0, breathIn], [0.5, breathOut], [1, breathIn]]),
  walk: gait(0.56, 2, 5, 9, 5, 16),
  run: gait(0.36, 13, 3, 17, 11, 34),
  behit: acted(0.36, [
    [0.18, mixed({ all: { x: -16, turn: -13, ...squash(0.84) }, head: { turn: -13 } }, flail), 'snap'],
    [0.36, mixed({ all: { x: -14, turn: -10, ...squash(0.9) }, head: { turn: 8 } }, flail)],
    [0.68, { all: { x: 3, turn: 4, ...squash(1.04) }, head: { turn: -4 } }],
  ]),
  /** A jolt, a moment of doubt, then stiff as a board. */
  die: acted(1, [
    [0.12, mixed({ all: { x: -8, turn: -8, ...squash(0.88) } }, flail), 'snap'],
    [0.3, { all: { turn: 10 }, head: { turn: 12 }, ...mark('dizzy') }],
    [0.4, { all: { turn: 7 }, head: { turn: 14 }, ...mark('dizzy', { wide: -1 }) }],
    [0.56, flat, 'fall'],
    [0.64, mixed(flat, { all: { x: 44, y: -46, turn: -84 } })],
    [0.72, flat, 'fall'],
    [0.86, flat],
    [1, mixed(flat, { all: { ...flat.all, alpha: 0 } })],
  ]),
  cheer: cycle(0.84, [
    [0, landed],
    [0.18, leap(-12, 1.07, -5), 'snap'],
    [0.42, leap(-40, 1.02, 6), 'snap'],
    [0.7, leap(-4, 1.06, -2), 'fall'],
    [0.8, landed],
    [1, landed],
  ]),
  /** Falls out of the sky into the seat. */
  born: acted(0.8, [
    [0, mixed(leap(-260, 1.2, 0), { all: { y: -260, alpha: 0, ...squash(1.2) } })],
    [0.1, mixed(leap(-200, 1.2, 0), { all: { y: -215, ...squash(1.2) } }), 'even'],
    [0.42, mixed(leap(0, 1.16, 0), { legL: {}, legR: {} }), 'fall'],
    [0.5, mixed(landed, { all: squash(0.64), head: { y: 10 } }), 'snap'],
    [0.68, { all: { y: -14, ...squash(1.1) }, armL: { turn: 60 } }],
    [0.82, { all: squash(0.92) }],
  ]),
  /** For the window that shows one general large: chest out, a nod, and up with the weapon. */
  ui: cycle(3.8, [
    [0, proud],
    [0.18, exhaled],
    [0.36, proud],
    [0.44, mixed(exhaled, { head: { turn: 6, y: 5 } })],
    [0.52, shown, 'snap'],
    [0.68, mixed(shown, { head: { turn: -9, y: -4 } })],
    [0.78, exhaled],
    [1, proud],
  ]),
};

/** The same with the faces that belong to it. */
export const manners = {
  ...moves,
  idle: felt(moves.idle, ['blink', 0.62, 0.69]),
  behit: felt(moves.behit, ['hurt', 0.04, 0.66]),
  die: felt(moves.die, ['hurt', 0.03, 0.24], ['dizzy', 0.24, 1.1]),
  cheer: felt(moves.cheer, ['happy', 0, 1.1]),
  born: felt(moves.born, ['hurt', 0.42, 0.6], ['happy', 0.62, 0.96]),
  ui: felt(
    moves.ui,
    ['blink', 0.12, 0.15],
    ['blink', 0.42, 0.455],
    ['happy', 0.52, 0.76],
    ['blink', 0.9, 0.93],
  ),
};
