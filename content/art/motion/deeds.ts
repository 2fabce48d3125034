/**
 * How generals fight, by what they hold. Stances face right; the blow is a held key pose.
 * Each manner has `attack`, `skill` (larger, with a pause before the blow) and its joke, `idle2`.
 */
import { type Clip } from '../board/index.ts';
import { acted, type Beat, eased, felt, inTurn, mark, mixed, quiver, squash, type Stance } from './acting.ts';
import { usualStance } from './stance.ts';

/**
 * `attack` and `skill` are built with a blow and so carry a `hit` event, which `raising` later
 * replaces by what the rules do. `idle2` is built without one and has no events.
 */
export interface Deeds {
  /**
   * Lasts about half a second, 0.46 to 0.58.
   */
  attack: Clip;
  /**
   * Lasts 1.15 or 1.2 seconds. Where it strikes several times, one strike alone raises `hit`.
   */
  skill: Clip;
  /**
   * Lasts 1.6 to 2.4 seconds.
   */
  idle2: Clip;
}

/**
 * Names no part, so everything goes to rest. `acted` adds such a beat at 1 by itself; writing it
 * out is needed where the way of arriving matters, such as 'cut' or 'spring'.
 */
const stand: Stance = {};

/** Arms keep their direction in the yard, however far the body leans. */
function steadied(stance: Stance): Stance {
  // Turns of the whole figure and of the body add up, and both carry the arms with them.
  const lean = (stance.all?.turn ?? 0) + (stance.body?.turn ?? 0);
  // An arm without a turn of its own is left out and leans along with the body.
  const held = (['armL', 'armR'] as const).filter((arm) => stance[arm]?.turn !== undefined);
  // Takes the lean off again: in a lean of 15 the arm is turned 15 less. The inner spread keeps
  // the arm's shift and aim, since `mixed` replaces a part as a whole.
  return mixed(
    stance,
    ...held.map((arm) => ({ [arm]: { ...stance[arm], turn: (stance[arm].turn ?? 0) - lean } })),
  );
}
/**
 * Steadies each beat last, once all mixing is done. `lungeHigh` swaps a lean of 15 for 19, and the
 * arms must be corrected by the 19. Stances should therefore come here unsteadied, or the lean
 * would be taken off twice.
 */
const act = (seconds: number, beats: Beat[], blow?: number): Clip =>
  acted(seconds, beats.map(([at, stance, by]): Beat => [at, steadied(stance), by]), blow);

/** Where arm and weapon point, as on a clock face in degrees: 0 up, 90 right, 180 down. `aim` follows the target. */
function wield(arm: number, tip: number, { x = 0, y = 0, aim = 0 } = {}): Stance {
  // From a direction on the clock to a turn away from rest, which is what a pose holds.
  const turn = arm - usualStance.armR;
  // The weapon turns with the arm, so the arm's turn is taken off and `tip` holds wherever the arm
  // points. From wield(100, 40) to wield(92, 400) the arm turns by -8 and the weapon by 368, which
  // makes one full circle of 360. Angles aren't brought back below 360, which is how a twirl is
  // written.
  return { armR: { turn, x, y, aim, fixed: 1 }, weapon: { turn: tip - usualStance.weapon - turn, fixed: 1 } };
}
/**
 * The left arm on the same clock: 270 points straight back, 300 back and up.
 */
const free = (arm: number, x = 0, y = 0): Stance => ({
  armL: { turn: arm - usualStance.armL, x, y, fixed: 1 },
});
/** The whole body: lean forward, step, crouch (below 1) or stretch (above 1), and the head's own turn. */
const torso = (lean: number, x = 0, high = 1, nod = -lean * 0.6, y = 0): Stance => ({
  all: { x, y, ...squash(high) },
  body: { turn: lean, aim: 0.08 },
  head: { turn: nod, aim: 0.1 },
});
/**
 * Lifts count upwards, whereas `y` grows downwards, hence the minus. A negative lift lets a foot
 * hang lower, as in a leap.
 */
const legs = (left: number, right: number, liftLeft = 0, liftRight = 0): Stance => ({
  legL: { x: left, y: -liftLeft },
  legR: { x: right, y: -liftRight },
});

// ---------------------------------------------------------------- spears

const coil = mixed(torso(-13, -12, 0.92, 8), wield(222, 88), free(190), legs(-9, 2));
/**
 * The opposite of `coil`: the body goes from 12 behind its place to 20 before it. In the attack
 * that takes 0.12 of 0.48 seconds, about 0.06 seconds.
 */
const lunge = mixed(
  torso(15, 20, 0.97, -8),
  wield(88, 90, { x: 12, aim: 0.85 }),
  free(278, -4, -4),
  legs(-20, 20),
);
/**
 * `torso` replaces all, body and head; arms, spear and legs stay those of `lunge`. The order
 * matters: the other way round, the old lean would win.
 */
const lungeHigh = mixed(lunge, torso(19, 34, 1.02, -10));

/**
 * The last argument of `act` must equal the moment of the beat that strikes, here 0.46 and 0.75;
 * nothing ties the two together. The skill lunges at 0.42, 0.58 and 0.75, and the third one hits.
 * In `idle2` the tip ends at 731, two full turns and 11 degrees, so the last beat cuts to rest.
 * Any gradual way would unwind both turns.
 */
const thrust: Deeds = {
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

// ---------------------------------------------------------------- blades

const wound = mixed(torso(-15, -10, 0.94, 10), wield(226, -78), free(225), legs(-7, 4));
/**
 * The tip goes from -78 in `wound` to 104, so it travels 182 degrees clockwise over the head.
 * Written as 282, the same start would send it backwards and under.
 */
const slash = mixed(torso(15, 16, 1, -8), wield(82, 104, { x: 10, aim: 0.8 }), free(285), legs(-16, 17));
/**
 * The follow-through: the tip sinks on from 104 to 146 while the aim at the target loosens from
 * 0.8 to 0.5.
 */
const carried = mixed(torso(11, 12, 0.97, -4), wield(120, 146, { x: 8, aim: 0.5 }), free(262), legs(-14, 14));
/**
 * A height of -52 is above the -20 at which `shadowed` starts to shrink the shadow, here to 1 - 52
 * / 300, about 0.83 of its size.
 */
const airborne = mixed(
  torso(-10, 0, 1.08, 8, -52),
  wield(40, -42, { x: 12, y: -18 }),
  free(300),
  legs(6, -5, -3, 12),
);

/**
 * The skill crouches, leaps, hangs for a moment and comes down on the blow. Its third beat
 * replaces `all`, to rise from 52 to 60, and keeps the rest of `airborne`. The landing names no
 * height, so the figure drops the whole 60 in 0.07 of the clip, about 0.08 seconds. In `idle2` the
 * hurt hand shakes between 290 and 318 at 0.6, 0.65, 0.7 and 0.75.
 */
const swing: Deeds = {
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

// ---------------------------------------------------------------- heavy things

const hoisted = mixed(
  torso(-16, -10, 1.05, 8),
  wield(48, -38, { x: 10, y: -16 }),
  free(318),
  legs(-4, 4, 0, 5),
);
/**
 * Crouching to 0.84 widens the figure to 1 + 0.16 * 0.7, about 1.11, which gives the blow its
 * weight.
 */
const smash = mixed(torso(20, 16, 0.84, -10), wield(112, 118, { x: 12, aim: 0.6 }), free(300), legs(-18, 18));

/**
 * The skill hits at 0.5, when the weapon first lands. The beats after it are the rebound: the
 * height goes 0.72, 0.95, 0.78, 0.88, with a small hop of 10 in the second. They raise nothing.
 * The quiver before it asks for 6 swings and so makes 7 beats, from 0.24 to 0.44.
 */
const chop: Deeds = {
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

// ---------------------------------------------------------------- bows

const nock = mixed(torso(4, 0, 0.98, 0), wield(96, 8, { x: 4 }), free(104, 6, 2));
/**
 * The left arm pulls back from 6 in `nock` to -18, and the arrow goes back with it by 16.
 */
const draw = mixed(torso(-17, -12, 1, 13), wield(84, 4, { x: 28, aim: 0.66 }), free(100, -18, 2), {
  arrow: { x: -16 },
}, legs(-12, 14));
/**
 * Stretches the weapon to show the bow under strain. The inner spread keeps its turn and aim, so
 * bend a stance after mixing: a later `wield` would straighten the bow again.
 */
const bent = (stance: Stance): Stance =>
  mixed(stance, { weapon: { ...stance.weapon, wide: 1.22, high: 0.86 } });
/**
 * A part that a beat doesn't name returns to rest, which for the arrow means visible. Each beat
 * from the shot to 0.96 must therefore contain this. Its own `by` wins over that of the beat, so
 * the arrow vanishes at once even in a beat that snaps.
 */
const flown: Stance = { arrow: { alpha: 0, by: 'cut' } };
/** The bow tips forward in the open hand, as it does after a good shot. */
const loosed = mixed(
  torso(12, 8, 0.95, -9),
  wield(88, 38, { x: 28, aim: 0.66 }),
  free(284, -8, -6),
  flown,
  legs(-17, 14),
);
/**
 * Comes before `loosed` in the clips, though it is built from it, and takes over the missing
 * arrow. The bow's tip jumps to 14 first and then sinks to 38.
 */
const twang = mixed(loosed, torso(9, 6, 1.05, -6, -7), wield(84, 14, { x: 34, aim: 0.66 }));

/**
 * The blow falls on `twang`, the first beat without the arrow. Since `twang` isn't bent, the bow
 * springs straight in the same moment.
 */
const shoot: Deeds = {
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

// ---------------------------------------------------------------- thrown things

const pitch = mixed(
  torso(-19, -12, 1.03, 12),
  wield(44, -24, { x: 8, y: -14 }),
  free(272),
  legs(4, 0, 20, 0),
);
/**
 * Unlike `flown` it has no `by` of its own, so the beat that first uses it has to be a 'cut', or
 * the weapon would fade in the hand.
 */
const gone: Stance = { weapon: { alpha: 0 } };
/**
 * Turns the arm by an amount from rest instead of using `wield`, which would also name the weapon.
 * Each beat can so add its own state of the weapon: turned, gone or at rest.
 */
const flung = mixed(
  torso(21, 16, 0.95, -12),
  { armR: { turn: -41, x: 14, aim: 0.8, fixed: 1 } },
  free(300),
  legs(-20, 14, 8, 0),
);

/**
 * The attack hits at 0.47 and the weapon is gone at 0.475. A new one appears at 0.3 of its size
 * and springs to full size at the end. In the skill the first throw, at 0.44, raises nothing; the
 * second, at 0.66, hits. Juggling adds 360 at each step up to 1440, so the last beat must cut to
 * rest or four turns would unwind.
 */
const hurl: Deeds = {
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

// ---------------------------------------------------------------- magic

const gather = mixed(torso(-8, -4, 0.88, 10), wield(208, -40), free(196), legs(-5, 5));
/**
 * From the crouch of `gather`, 0.88, up to 1.06 and off the ground by 8, while the tip sweeps 114
 * degrees from -40 to 74.
 */
const conjure = mixed(
  torso(13, 12, 1.06, -8, -8),
  wield(84, 74, { x: 22, y: -6, aim: 0.75 }),
  free(292, -4, -6),
  legs(-12, 12),
);
/**
 * The body floats 38 above the ground, while the left foot hangs 3 lower and the right is drawn up
 * by 6.
 */
const hover = mixed(
  torso(-3, 0, 1.05, -8, -38),
  wield(38, 4, { x: 12, y: -16 }),
  free(318, -8, -10),
  legs(4, -4, -3, 6),
);

/**
 * The skill bobs between 38 and 44 above the ground before it falls into the blow at 0.6. Its
 * third beat replaces `armR` but not the weapon, whose turn is relative to the arm, so the tip
 * swings along with it. The fanning in `idle2` moves the tip between -52 and 10 in six beats, 0.06
 * apart.
 */
const cast: Deeds = {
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

// ---------------------------------------------------------------- music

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

/**
 * In `strum` a hand of 44 leaves `handR` at its own x, and -16 takes it 60 to the left across the
 * strings. The attack strums twice and hits with the second, at 0.64. In the skill the arm passes
 * one turn at 390 and hits at 740; it then settles at 720, which looks like rest, so that the cut
 * to 0 can't be seen.
 */
const play: Deeds = {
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

/**
 * Small turns from rest, not directions on the clock, so neither `wield` nor the rest angles come
 * into it.
 */
const atLips: Stance = { armR: { x: -4, y: -6, turn: 4 }, weapon: { turn: 2 } };
/**
 * The head nods the same way as the body, against the usual counter-turn of `torso`, so that it
 * stays with the pipe: a lean of -10 gives -4 where the default would give 6.
 */
const blow = (lean: number, high: number, x = 0, y = 0): Stance =>
  mixed(torso(lean, x, high, lean * 0.4, y), atLips, free(138, 0, -20));

/**
 * A deep breath stretches the figure to 1.14 and lifts it by 30; the blow at 0.56 drops it back to
 * the ground at 0.82 of its height.
 */
const pipe: Deeds = {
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

// ---------------------------------------------------------------- gourds

const tippled = mixed(torso(-13, -5, 1.05, -4), wield(74, -96, { x: 8, y: 6 }), free(262));
/**
 * The head given last replaces the one from `torso` as a whole, so the nod of 5 has to be repeated
 * here and the head no longer aims.
 */
const cheeks = mixed(torso(-9, -9, 0.93, 5), wield(150, 20), free(240), {
  head: { turn: 5, wide: 1.12, high: 0.95 },
});
/**
 * The head pushes 10 forward and follows the target by 0.2, twice as much as `torso` lets it.
 */
const spit = mixed(torso(19, 18, 1, 6), wield(126, 66, { x: 10 }), free(296, -6, -4), {
  head: { turn: 6, x: 10, wide: 0.96, high: 1.04, aim: 0.2 },
}, legs(-16, 14));

/**
 * The skill holds the full cheeks in a quiver, with the head at 1.24 of its width, then spits from
 * 24 and settles back to 18. In `idle2` the hiccup is the snap at 0.48: a stretch to 1.13 and a
 * hop of 12. The last beat gives the dizzy sign a width of -1, so on its way from 1 it passes
 * through 0 and seems to spin.
 */
const drink: Deeds = {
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

// ---------------------------------------------------------------- bare hands

const fists = mixed(torso(-11, -8, 0.94, 8), { armR: { turn: 78, x: -4, fixed: 1 } }, free(150), legs(-8, 4));
/**
 * `size` enlarges the hand alone, on top of an arm that is already 1.2 of its size. The final
 * punch of the skill uses 1.6, the ordinary one 1.25.
 */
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
/**
 * The left arm reaches 40 forward and grows to 1.4, as it starts from the far side of the body,
 * while the right one is drawn back.
 */
const leftFist = mixed(
  torso(9, 10, 0.96, -4),
  { armR: { turn: 66 } },
  { armL: { turn: -116, x: 40, aim: 0.85, wide: 1.4, high: 1.4 } },
  legs(-10, 14),
);

/**
 * Four quick punches change hands from 0.4 to 0.64, then the fists go back further than before and
 * the fifth, at 0.76, raises the hit. The sparring in `idle2` is the same at 0.7 of its strength:
 * the left arm's 1.4 becomes 1.28, because `eased` measures sizes from 1.
 */
const punch: Deeds = {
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

// ---------------------------------------------------------------- shields

const hidden = mixed(torso(-9, -12, 0.82, 12), wield(150, 6, { x: -12 }), free(150), legs(-10, 2));
/**
 * Goes from 12 behind to 30 ahead, the whole body behind the shield.
 */
const shove = mixed(torso(16, 30, 1.02, -9), wield(92, 8, { x: 20, aim: 0.3 }), free(280), legs(-24, 16));

/**
 * The skill takes the same poses further: `eased` by 1.5 makes a step of 45 out of 30 and a lean
 * of 24 out of 16. Before that, `hidden` at 1.3 crouches to about 0.77 instead of 0.82. In `idle2`
 * each look out replaces the torso alone, so the shield keeps its place at the arm.
 */
const bash: Deeds = {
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

/** With the faces that belong to it: effort, pride, and a cut thumb. */
export const deeds = {
  thrust: { ...thrust, idle2: felt(thrust.idle2, ['happy', 0.56, 0.96]) },
  swing: { ...swing, idle2: felt(swing.idle2, ['hurt', 0.46, 0.86]) },
  chop: {
    ...chop,
    skill: felt(chop.skill, ['hurt', 0.22, 0.5]),
    idle2: felt(chop.idle2, ['hurt', 0.4, 0.68]),
  },
  shoot: { ...shoot, idle2: felt(shoot.idle2, ['happy', 0.42, 0.94]) },
  throw: { ...hurl, idle2: felt(hurl.idle2, ['happy', 0.86, 1.1]) },
  cast: {
    ...cast,
    skill: felt(cast.skill, ['blink', 0.16, 0.56]),
    idle2: felt(cast.idle2, ['blink', 0.14, 0.38], ['happy', 0.56, 0.94]),
  },
  play: {
    ...play,
    skill: felt(play.skill, ['happy', 0.2, 0.94]),
    idle2: felt(play.idle2, ['happy', 0.2, 0.9]),
  },
  pipe: {
    ...pipe,
    skill: felt(pipe.skill, ['blink', 0.2, 0.54]),
    idle2: felt(pipe.idle2, ['blink', 0.14, 0.8]),
  },
  drink: { ...drink, idle2: felt(drink.idle2, ['happy', 0.1, 0.46], ['dizzy', 0.6, 0.94]) },
  punch: { ...punch, skill: felt(punch.skill, ['hurt', 0.14, 0.36]) },
  bash: {
    ...bash,
    skill: felt(bash.skill, ['hurt', 0.2, 0.5]),
    idle2: felt(bash.idle2, ['hurt', 0.72, 0.92]),
  },
};
/**
 * Taken from the keys of `deeds`, so a new manner there won't compile until `soundOfManner` names
 * its sound as well. Note that `throw` holds the clips of `hurl`, since `throw` is a reserved word
 * and can't name a constant.
 */
export type Manner = keyof typeof deeds;

/** What is heard at the blow. */
export const soundOfManner: Record<Manner, string> = {
  thrust: 'ci',
  swing: 'swag1',
  chop: 'swag2',
  shoot: 'shejian',
  throw: 'swag3',
  cast: 'swag3',
  play: 'hitding',
  pipe: 'swag3',
  drink: 'shui',
  punch: 'swag2',
  bash: 'hitdun',
};
