/** Fighting at arm's length. */
import { eased, inTurn, mark, mixed, quiver, squash, type Stance } from '../acting.ts';
import { act, type Deeds, free, legs, stand, torso, wield } from './stances.ts';

const coil = mixed(torso(-13, -12, 0.92, 8), wield(222, 88), free(190), legs(-9, 2));

const lunge = mixed(
  torso(15, 20, 0.97, -8),
  wield(88, 90, { x: 12, aim: 0.85 }),
  free(278, -4, -4),
  legs(-20, 20),
);

const lungeHigh = mixed(lunge, torso(19, 34, 1.02, -10));

export const thrust: Deeds = {
  attack: act(0.48, [[0.34, coil], [0.46, lunge, 'snap'], [0.66, eased(lunge, 0.94)]], 0.46),
  skill: act(1.15, [
    [0.16, coil],
    ...quiver(0.2, 0.36, mixed(eased(coil, 1.25), mark('anger')), 5),
    [0.42, lunge, 'snap'],
    [0.48, lunge],
    [0.53, coil],
    [0.58, lunge, 'snap'],
    [0.63, lunge],
    [0.69, eased(coil, 1.2)],
    [0.75, lungeHigh, 'snap'],
    [0.88, eased(lungeHigh, 0.96)],
  ], 0.75),
  /** Twirls the spear, catches it, and hopes that somebody saw it. */
  idle2: act(1.9, [
    [0.12, mixed(torso(-4, 0, 0.95), wield(100, 40))],
    [0.3, mixed(torso(0, 0, 1.03), wield(92, 400))],
    [0.46, mixed(torso(0, 0, 1.03), wield(92, 740), free(250)), 'even'],
    [0.54, mixed(torso(0, 0, 0.93, 0), wield(130, 731)), 'snap'],
    [0.62, mixed(torso(5, 0, 1.03, 12), wield(130, 731))],
    [0.82, mixed(torso(5, 0, 1.03, 12), wield(130, 731), free(262))],
    [0.999, wield(137, 731)],
    [1, stand, 'cut'],
  ]),
};

const wound = mixed(torso(-15, -10, 0.94, 10), wield(226, -78), free(225), legs(-7, 4));

const slash = mixed(torso(15, 16, 1, -8), wield(82, 104, { x: 10, aim: 0.8 }), free(285), legs(-16, 17));

const carried = mixed(torso(11, 12, 0.97, -4), wield(120, 146, { x: 8, aim: 0.5 }), free(262), legs(-14, 14));

const airborne = mixed(
  torso(-10, 0, 1.08, 8, -52),
  wield(40, -42, { x: 12, y: -18 }),
  free(300),
  legs(6, -5, -3, 12),
);

export const swing: Deeds = {
  attack: act(0.46, [
    [0.34, wound],
    [0.48, slash, 'snap'],
    [0.64, eased(slash, 1.06)],
    [0.78, carried],
  ], 0.48),
  skill: act(1.15, [
    [0.13, mixed(torso(-4, 0, 0.8), wield(200, 150), legs(-8, 8))],
    [0.3, airborne, 'snap'],
    [0.47, mixed(airborne, { all: { y: -60, ...squash(1.05) } })],
    [
      0.54,
      mixed(torso(22, 24, 0.8, -10), wield(108, 122, { x: 10, aim: 0.4 }), free(300), legs(-22, 20)),
      'fall',
    ],
    [0.72, mixed(torso(20, 24, 0.86, -8), wield(108, 120, { x: 10, aim: 0.4 }), free(292), legs(-22, 20))],
  ], 0.54),
  /** Tries the edge on the own thumb. It is sharp. */
  idle2: act(2, [
    [0.18, mixed(torso(3, 0, 0.98, 9), wield(160, 10), free(118))],
    [0.42, mixed(torso(3, 0, 0.98, 12), wield(160, 12), free(112))],
    [0.47, mixed(torso(-8, 0, 1.08, -8, -16), wield(110, 40), free(330, -8, -8), mark('idea')), 'snap'],
    [0.55, mixed(torso(-4, 0, 0.92), wield(130, 20), free(300), mark('idea'))],
    ...inTurn(
      0.6,
      0.75,
      4,
      [290, 318].map((arm) =>
        mixed(torso(-2, 0, 0.98, 6), wield(137, 12), free(arm), mark('sweat', { y: 8 }))
      ),
    ),
  ]),
};

const hoisted = mixed(
  torso(-16, -10, 1.05, 8),
  wield(48, -38, { x: 10, y: -16 }),
  free(318),
  legs(-4, 4, 0, 5),
);

const smash = mixed(torso(20, 16, 0.84, -10), wield(112, 118, { x: 12, aim: 0.6 }), free(300), legs(-18, 18));

export const chop: Deeds = {
  attack: act(0.56, [
    [0.2, mixed(torso(5, 0, 0.92), wield(150, 30))],
    [0.46, hoisted],
    [0.56, smash, 'fall'],
    [0.74, eased(smash, 0.92)],
  ], 0.56),
  skill: act(1.2, [
    [0.2, hoisted],
    ...quiver(0.24, 0.44, mixed(hoisted, torso(-20, -12, 1.1, 10), mark('anger')), 6),
    [0.5, mixed(smash, torso(26, 22, 0.72, -12)), 'fall'],
    [0.56, mixed(smash, torso(20, 22, 0.95, -6, -10)), 'snap'],
    [0.62, mixed(smash, torso(24, 22, 0.78, -12)), 'fall'],
    [0.82, mixed(smash, torso(21, 18, 0.88, -10))],
  ], 0.5),
  /** Holds it up high. Too high. */
  idle2: act(2.1, [
    [0.2, mixed(torso(-3, 0, 1.05), wield(46, 4, { x: 10, y: -16 }), free(300))],
    [0.36, mixed(torso(-7, 0, 1.04), wield(44, -14, { x: 10, y: -16 }), free(320))],
    [
      0.46,
      mixed(
        torso(-17, -8, 1, 14),
        wield(42, -50, { x: 8, y: -14 }),
        free(350),
        legs(-4, 10, 0, 14),
        mark('sweat'),
      ),
    ],
    [
      0.56,
      mixed(
        torso(13, 8, 1, -12),
        wield(52, 40, { x: 10, y: -14 }),
        free(250),
        legs(-10, 4, 14, 0),
        mark('sweat', { y: 10 }),
      ),
    ],
    [0.66, mixed(torso(-6, 0, 1, 6), wield(100, 8), free(300))],
    [0.74, mixed(torso(4, 0, 0.86, 8), wield(150, 11), free(215)), 'fall'],
  ]),
};

const fists = mixed(torso(-11, -8, 0.94, 8), { armR: { turn: 78, x: -4, fixed: 1 } }, free(150), legs(-8, 4));

const fist = (lean = 15, x = 18, size = 1.25): Stance =>
  mixed(
    torso(lean, x, 0.98, -8),
    {
      armR: { turn: -46, x: 14, aim: 0.85, wide: 1.2, high: 1.2, fixed: 1 },
      handR: { wide: size, high: size },
    },
    free(226),
    legs(-18, 18),
  );

const leftFist = mixed(
  torso(9, 10, 0.96, -4),
  { armR: { turn: 66 } },
  { armL: { turn: -116, x: 40, aim: 0.85, wide: 1.4, high: 1.4 } },
  legs(-10, 14),
);

export const punch: Deeds = {
  attack: act(0.46, [[0.34, fists], [0.46, fist(), 'snap'], [0.66, fist(13, 16, 1.15)]], 0.46),
  skill: act(1.15, [
    [0.14, fists],
    ...quiver(0.18, 0.34, mixed(eased(fists, 1.3), mark('anger')), 5),
    [0.4, fist(), 'snap'],
    [0.48, leftFist, 'snap'],
    [0.56, fist(), 'snap'],
    [0.64, leftFist, 'snap'],
    [0.7, eased(fists, 1.4)],
    [0.76, fist(23, 32, 1.6), 'snap'],
    [0.88, fist(20, 30, 1.5)],
  ], 0.76),
  idle2: act(1.6, [
    ...inTurn(0.14, 0.7, 5, [eased(leftFist, 0.7), eased(fist(), 0.7)], 'snap'),
    [0.82, fists],
  ]),
};

const hidden = mixed(torso(-9, -12, 0.82, 12), wield(150, 6, { x: -12 }), free(150), legs(-10, 2));

const shove = mixed(torso(16, 30, 1.02, -9), wield(92, 8, { x: 20, aim: 0.3 }), free(280), legs(-24, 16));

export const bash: Deeds = {
  attack: act(0.52, [[0.36, hidden], [0.48, shove, 'snap'], [0.68, eased(shove, 0.94)]], 0.48),
  skill: act(1.15, [
    [0.16, hidden],
    ...quiver(0.22, 0.44, mixed(eased(hidden, 1.3), mark('anger')), 7),
    [0.52, eased(shove, 1.5), 'snap'],
    [0.74, eased(shove, 1.4)],
  ], 0.52),
  /** Looks out on the left, looks out on the right, stays behind it. */
  idle2: act(2.2, [
    [0.14, hidden],
    [0.3, mixed(hidden, torso(-15, -26, 1, 6))],
    [0.44, mixed(hidden, torso(-15, -26, 1, -4))],
    [0.5, hidden, 'snap'],
    [0.62, mixed(hidden, torso(7, 10, 1.04, -8, -10), mark('idea'))],
    [0.72, mixed(hidden, torso(-6, -10, 0.7, 6), mark('sweat')), 'snap'],
    [0.88, mixed(hidden, torso(-6, -10, 0.76, 6), mark('sweat', { y: 10 }))],
  ]),
};
