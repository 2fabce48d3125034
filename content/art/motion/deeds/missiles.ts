/** Shooting and throwing. */
import { inTurn, mark, mixed, quiver, type Stance } from '../acting.ts';
import { act, type Deeds, free, legs, stand, torso, wield } from './stances.ts';

const nock = mixed(torso(4, 0, 0.98, 0), wield(96, 8, { x: 4 }), free(104, 6, 2));

const draw = mixed(torso(-17, -12, 1, 13), wield(84, 4, { x: 28, aim: 0.66 }), free(100, -18, 2), {
  arrow: { x: -16 },
}, legs(-12, 14));

const bent = (stance: Stance): Stance =>
  mixed(stance, { weapon: { ...stance.weapon, wide: 1.22, high: 0.86 } });

const flown: Stance = { arrow: { alpha: 0, by: 'cut' } };

/** The bow tips forward in the open hand, as it does after a good shot. */
const loosed = mixed(
  torso(12, 8, 0.95, -9),
  wield(88, 38, { x: 28, aim: 0.66 }),
  free(284, -8, -6),
  flown,
  legs(-17, 14),
);

const twang = mixed(loosed, torso(9, 6, 1.05, -6, -7), wield(84, 14, { x: 34, aim: 0.66 }));

export const shoot: Deeds = {
  attack: act(0.5, [
    [0.16, nock],
    [0.46, bent(draw)],
    [0.52, twang, 'snap'],
    [0.68, loosed],
    [0.96, flown],
  ], 0.52),
  skill: act(1.15, [
    [0.12, nock],
    [0.28, bent(draw)],
    ...quiver(0.32, 0.5, bent(mixed(draw, torso(-14, -10, 0.9, 13))), 6, 2),
    [0.55, mixed(twang, torso(-20, -26, 1.06, 14, -14)), 'snap'],
    [0.72, mixed(loosed, torso(-16, -24, 0.94, 12))],
    [0.97, flown],
  ], 0.55),
  /** Looks along the arrow, plucks the string and dances to the tone. */
  idle2: act(2, [
    [0.18, mixed(nock, torso(3, 0, 0.98, 10))],
    [0.36, mixed(nock, torso(3, 0, 0.98, 14))],
    [0.4, mixed(nock, free(160), torso(-3, 0, 1.03)), 'snap'],
    ...inTurn(0.5, 0.8, 4, [
      mixed(torso(-8, 0, 1.02, -8), wield(120, 20), free(225), legs(0, 0, 0, 8), mark('note')),
      mixed(torso(8, 0, 0.95, 8), wield(120, 0), free(260), legs(0, 0, 8, 0), mark('note', { x: 8, y: -10 })),
    ]),
  ]),
};

const pitch = mixed(
  torso(-19, -12, 1.03, 12),
  wield(44, -24, { x: 8, y: -14 }),
  free(272),
  legs(4, 0, 20, 0),
);

const gone: Stance = { weapon: { alpha: 0 } };

const flung = mixed(
  torso(21, 16, 0.95, -12),
  { armR: { turn: -41, x: 14, aim: 0.8, fixed: 1 } },
  free(300),
  legs(-20, 14, 8, 0),
);

export const hurl: Deeds = {
  attack: act(0.54, [
    [0.36, pitch],
    [0.47, mixed(flung, { weapon: { turn: 126 } }), 'snap'],
    [0.475, mixed(flung, gone), 'cut'],
    [0.66, mixed(flung, gone)],
    [0.82, mixed({ weapon: { alpha: 1, wide: 0.3, high: 0.3, turn: -90 } }), 'cut'],
    [1, stand, 'spring'],
  ], 0.47),
  skill: act(1.15, [
    [0.18, pitch],
    ...quiver(0.22, 0.38, mixed(pitch, torso(-25, -16, 1.06, 16)), 5, 2),
    [0.44, flung, 'snap'],
    [0.5, mixed(flung, gone), 'cut'],
    [0.58, mixed(torso(-12, 0, 1.02, 6), { armR: { turn: 13, fixed: 1 } }, gone)],
    [0.66, mixed(flung, torso(25, 22, 0.9, -14), gone), 'snap'],
    [0.84, mixed(flung, gone)],
    [0.9, mixed({ weapon: { wide: 0.3, high: 0.3, turn: -90 } }), 'cut'],
    [1, stand, 'spring'],
  ], 0.66),
  /** Juggles. Counts afterwards. */
  idle2: act(1.8, [
    [0.1, mixed(torso(0, 0, 0.94, 0), wield(150, 20))],
    [
      0.3,
      mixed(
        torso(0, 0, 1.03, -14),
        { armR: { turn: -40 }, weapon: { x: -50, y: -150, turn: 360 } },
        free(250),
      ),
      'snap',
    ],
    [0.5, mixed(torso(0, 0, 0.94, 0), { armR: { turn: 0 }, weapon: { turn: 720 } }), 'fall'],
    [
      0.7,
      mixed(
        torso(0, 0, 1.03, -14),
        { armR: { turn: -40 }, weapon: { x: -20, y: -170, turn: 1080 } },
        free(280),
      ),
      'snap',
    ],
    [0.88, mixed(torso(3, 0, 0.9, 10), { weapon: { turn: 1440 } }), 'fall'],
    [0.999, { weapon: { turn: 1440 } }],
    [1, stand, 'cut'],
  ]),
};
