/** Fighting by spells, music and drink. */
import { eased, inTurn, mark, mixed, quiver, squash, type Stance } from '../acting.ts';
import { act, blow, type Deeds, free, legs, stand, torso, wield } from './stances.ts';

const gather = mixed(torso(-8, -4, 0.88, 10), wield(208, -40), free(196), legs(-5, 5));

const conjure = mixed(
  torso(13, 12, 1.06, -8, -8),
  wield(84, 74, { x: 22, y: -6, aim: 0.75 }),
  free(292, -4, -6),
  legs(-12, 12),
);

const hover = mixed(
  torso(-3, 0, 1.05, -8, -38),
  wield(38, 4, { x: 12, y: -16 }),
  free(318, -8, -10),
  legs(4, -4, -3, 6),
);

export const cast: Deeds = {
  attack: act(0.54, [[0.34, gather], [0.5, conjure, 'snap'], [0.7, eased(conjure, 0.95)]], 0.5),
  skill: act(1.2, [
    [0.14, gather],
    [0.34, hover],
    [0.44, mixed(hover, { all: { y: -44 }, armR: { turn: -92, x: 12, y: -18 } })],
    [0.54, mixed(hover, { all: { y: -38, ...squash(1.1) } })],
    [0.6, mixed(conjure, torso(20, 16, 0.82, -12)), 'fall'],
    [0.8, mixed(conjure, torso(15, 14, 0.95, -10))],
  ], 0.6),
  /** Thinks, has an idea, and fans himself for it. */
  idle2: act(2.2, [
    [0.14, mixed(torso(-2, 0, 0.98, -9), free(126, 4, -6), wield(150, 20))],
    [0.34, mixed(torso(-2, 0, 0.98, 9), free(122, 4, -6), wield(150, 20))],
    [0.4, mixed(torso(0, 0, 1.08, -4, -8), free(335, -10, -14), wield(120, 10), mark('idea')), 'snap'],
    [0.52, mixed(torso(0, 0, 1, -4), free(335, -10, -14), wield(120, 10), mark('idea'))],
    ...inTurn(
      0.58,
      0.88,
      6,
      [wield(98, -52), wield(112, 10)].map((fanning) => mixed(torso(-3, 0, 1, 8), fanning)),
    ),
  ]),
};

/** The zither hangs like a lute, its neck up on the left; the right hand runs over the strings. */
const strum = (hand: number, lean: number, high = 1, nod = -lean, y = 0): Stance =>
  mixed(
    torso(lean, lean * 0.5, high, nod, y),
    { weapon: { turn: 18, x: -12, y: -10 }, handR: { x: hand - 44, y: -14 + hand * 0.2 } },
    free(262, -6, -6),
    legs(-12, 12),
  );

/** `turned` drives the windmill arm, clockwise from its place at rest. */
const rock = (turned: number, lean: number, high: number, y = 0): Stance =>
  mixed(strum(10, lean, high, -lean, y), {
    armL: { turn: turned, x: -26, y: -10 },
    weapon: { turn: 26, x: -12, y: -10 },
  });

export const play: Deeds = {
  attack: act(0.54, [
    [0.24, strum(44, -13, 1.05)],
    [0.38, strum(-16, 11, 0.9), 'snap'],
    [0.52, strum(44, -8, 1.04)],
    [0.64, strum(-16, 14, 0.87), 'snap'],
    [0.78, strum(-12, 12, 0.93)],
  ], 0.64),
  /** The windmill: one arm, two full turns, all strings. */
  skill: act(1.2, [
    [0.14, rock(30, 8, 0.84)],
    [0.3, rock(110, -14, 1.08, -6)],
    [0.44, rock(125, -17, 1.1, -8)],
    [0.54, rock(390, 15, 0.84), 'fall'],
    [0.66, rock(490, -12, 1.07, -26)],
    [0.76, rock(740, 18, 0.78), 'fall'],
    [0.9, rock(735, 15, 0.88)],
    [0.999, { armL: { turn: 720 } }],
    [1, stand, 'cut'],
  ], 0.76),
  idle2: act(
    2,
    inTurn(0.12, 0.84, 7, [
      mixed(strum(-10, 9, 1.03), mark('note', { x: -8 })),
      mixed(strum(40, 9, 0.94), mark('note', { x: 8, y: -8 })),
      mixed(strum(-10, -9, 1.03), mark('note', { x: -8, y: -16 })),
      mixed(strum(40, -9, 0.94), mark('note', { x: 8, y: -8 })),
    ]),
  ),
};

export const pipe: Deeds = {
  attack: act(0.56, [
    [0.34, blow(-10, 1.06)],
    [0.48, blow(10, 0.92, 6), 'snap'],
    [0.7, blow(8, 0.95, 5)],
  ], 0.48),
  skill: act(1.2, [
    [0.16, blow(-8, 0.9)],
    [0.34, blow(-15, 1.12, 0, -26)],
    [0.48, blow(-17, 1.14, 0, -30)],
    [0.56, blow(16, 0.82, 8), 'fall'],
    [0.8, blow(12, 0.9, 8)],
  ], 0.56),
  idle2: act(
    2.2,
    inTurn(0.15, 0.75, 5, [
      mixed(blow(-8, 1.02), mark('note', { x: -8 })),
      mixed(blow(8, 0.96), mark('note', { x: 8, y: -14 })),
    ]),
  ),
};

const tippled = mixed(torso(-13, -5, 1.05, -4), wield(74, -96, { x: 8, y: 6 }), free(262));

const cheeks = mixed(torso(-9, -9, 0.93, 5), wield(150, 20), free(240), {
  head: { turn: 5, wide: 1.12, high: 0.95 },
});

const spit = mixed(torso(19, 18, 1, 6), wield(126, 66, { x: 10 }), free(296, -6, -4), {
  head: { turn: 6, x: 10, wide: 0.96, high: 1.04, aim: 0.2 },
}, legs(-16, 14));

export const drink: Deeds = {
  attack: act(0.58, [[0.22, tippled], [0.4, cheeks], [0.5, spit, 'snap'], [0.7, eased(spit, 0.95)]], 0.5),
  skill: act(1.2, [
    [0.13, tippled],
    [0.3, mixed(tippled, torso(-18, -8, 1.1, -3))],
    ...quiver(0.38, 0.52, mixed(cheeks, { head: { turn: 6, wide: 1.24, high: 1.02 } }), 5, 3),
    [0.58, mixed(spit, { all: { x: 24, ...squash(0.92) } }), 'snap'],
    [0.8, spit],
  ], 0.58),
  /** One sip, one hiccup, one step that was not planned. */
  idle2: act(2.4, [
    [0.14, tippled],
    [0.34, mixed(tippled, torso(-16, -5, 1.07, -4))],
    [0.44, torso(4, 0, 0.98, 6)],
    [0.48, torso(0, 0, 1.13, -10, -12), 'snap'],
    [0.54, torso(3, 0, 0.92, 6)],
    [0.66, mixed(torso(15, 12, 1, 10), free(290), legs(0, 14), mark('dizzy'))],
    [0.8, mixed(torso(-11, -4, 1, -12), free(240), legs(-8, 0, 6, 0), mark('dizzy', { wide: -1 }))],
  ]),
};
