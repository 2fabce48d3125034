/**
 * What the lord does. On foot he moves like a general; in the saddle the same clips also carry
 * tracks for the mount, which a lord on foot ignores.
 */
import type { Clip, Key } from '../board/index.ts';
import { acted, type Beat, chained, mark, mixed, quiver, raising, sounding, squash, type Stance,
  withTracks } from '../motion/acting.ts';
import { deeds, type Manner, soundOfManner } from '../motion/deeds/index.ts';
import { manners } from '../motion/manners.ts';

type Tracks = Record<string, Key[]>;

// Under the saddle

const keys = (...list: [at: number, turn: number, y?: number, by?: Key['by']][]): Key[] =>
  list.map(
    ([at, turn, y = 0, by]) => ({ at, turn, y, ...by && { by } }),
  );
const swing = (reach: number, first: 1 | -1, lift = 0) =>
  keys(
    [0, first * reach],
    [0.25, 0, first > 0 ? 0 : -lift],
    [0.5, -first * reach],
    [0.75, 0, first > 0 ? -lift : 0],
    [1, first * reach],
  );

const gait = (reach: number, bounce: number): Tracks => ({
  foreNear: swing(reach, 1, bounce),
  foreFar: swing(reach, -1, bounce),
  hindNear: swing(reach, -1, bounce),
  hindFar: swing(reach, 1, bounce),
  mount: keys(
    [0, -reach * 0.06],
    [0.25, 0, -bounce],
    [0.5, reach * 0.08],
    [0.75, 0, -bounce],
    [1, -reach * 0.06],
  ),
  mountHead: keys([0, 3], [0.25, -3], [0.5, 4], [0.75, -3], [1, 3]),
  mountWing: keys([0, 0], [0.25, -34], [0.5, 10], [0.75, -34], [1, 0]),
});
const standing: Tracks = {
  mount: [{ at: 0 }, { at: 0.5, y: 2 }, { at: 1 }],
  mountHead: keys([0, 0], [0.5, 5], [1, 0]),
  mountWing: keys([0, 0], [0.2, -22], [0.4, 8], [0.6, -18], [1, 0]),
};

/** Rears before the blow, comes down with it, and ducks: the lord's aim is known. */
const rearing = (hit: number, height = 17): Tracks => ({
  mount: keys([0, 0], [hit * 0.7, -height], [hit, 4, 0, 'fall'], [Math.min(0.95, hit + 0.2), 2], [1, 0]),
  foreNear: keys([0, 0], [hit * 0.7, -46], [hit, -8, 0, 'fall'], [1, 0]),
  foreFar: keys([0, 0], [hit * 0.7, -20], [hit, -4, 0, 'fall'], [1, 0]),
  mountHead: keys([0, 0], [hit * 0.7, 10], [hit, 32, 0, 'fall'], [Math.min(0.95, hit + 0.2), 28], [1, 0]),
  mountWing: keys([0, 0], [hit * 0.7, -40], [hit, 14], [1, 0]),
});
const stumbling: Tracks = {
  mountHead: keys([0, 0], [0.25, -16], [1, 0]),
  foreNear: keys([0, 0], [0.25, -22], [1, 0]),
  hindNear: keys([0, 0], [0.25, 14], [1, 0]),
};

// Duels

const stand: Stance = {};
/** A leap at the foe; the game moves him at `move`. */
const dash = acted(0.34, [
  [0, stand],
  [0.3, { all: squash(0.86), body: { turn: -6 }, armL: { turn: 30 } }],
  [0.5, {
    all: { turn: 12, y: -20, ...squash(1.06) },
    armL: { turn: 74 },
    legL: { x: -14, turn: 24 },
    legR: { x: 12, turn: -18 },
  }, 'snap'],
  [0.85, {
    all: { turn: 10, y: -12 },
    armL: { turn: 64 },
    legL: { x: -12, turn: 18 },
    legR: { x: 10, turn: -12 },
  }],
  [1, stand],
]);

/** Points the weapon at the sky, waits for an answer, and shows it the way. For weapons whose blow fills the screen. */
const invoking: Stance = {
  all: { y: -10, ...squash(1.07) },
  head: { turn: -7, y: -3 },
  armR: { turn: -116, x: 12, y: -24 },
  weapon: { turn: 104 },
  armL: { turn: 66, x: -4 },
};
const commanding: Stance = {
  all: { x: 14, ...squash(0.9) },
  body: { turn: 15 },
  head: { turn: -8 },
  armR: { turn: -44, x: 16 },
  weapon: { turn: 118 },
  armL: { turn: 72 },
  legL: { x: -16 },
  legR: { x: 14 },
};
const summon = acted(1.3, [
  [0, stand],
  [0.12, { all: squash(0.84), body: { turn: 6 }, armR: { turn: 20 } }],
  [0.26, invoking, 'snap'],
  ...quiver(0.3, 0.54, invoking, 6, 1.6),
  [0.62, commanding, 'fall'],
  [0.82, commanding],
  [1, stand],
], 0.62);
const answered = [5, 10, 13];

/** How each weapon strikes, by its number; 1 is the lunch he happens to hold. */
const strikes = {
  1: ['swing', true],
  2: ['swing', true],
  3: ['throw', false],
  4: ['shoot', false],
  5: ['cast', false],
  6: ['chop', true],
  7: ['chop', true],
  8: ['thrust', true],
  9: ['punch', true],
  10: ['cast', false],
  11: ['swing', true],
  12: ['swing', true],
  13: ['swing', true],
} satisfies Record<number, [manner: Manner, runs: boolean]>;

/** A duel carries him to his foe for half a second; the blow falls in the middle of it. */
const secondsFromMoveToBlow = 0.25;

/** The further he leans, the higher he stands in the stirrups: blows pass over the mount's head. */
function mounted(clip: Clip, blow: number, height: number): Clip {
  const saddle = (clip.tracks.body ?? []).map(({ at, by, turn = 0 }) => ({
    at,
    by,
    y: -Math.min(54, Math.abs(turn) * 4),
  }));
  return withTracks(clip, { ...rearing(blow, height), ...saddle.length > 0 && { saddle } });
}

/** Exactly one event that does damage, since a duel applies the whole of it at each. */
function strike(clip: Clip, blow: 'hit' | 'shoot' | 'buff', height: number, sound?: string): Clip {
  const { at } = clip.events?.[0] ?? { at: 0.5 };
  const move = blow === 'hit' ? [{ at: at - secondsFromMoveToBlow / clip.seconds, name: 'move' }] : [];
  return { ...mounted(clip, at, height), events: [...move, ...raising(clip, blow, sound).events ?? []] };
}

const duels = Object.fromEntries(
  Object.entries(strikes).flatMap(([number, [manner, runs]]) => {
    const { attack, skill } = deeds[manner];
    const [blow, sound] = [runs ? 'hit' : 'shoot', soundOfManner[manner]] as const;
    return [
      [`attack${number}`, strike(runs ? chained(dash, attack) : attack, blow, 17, sound)],
      [`skill${number}`, strike(answered.includes(+number) ? summon : skill, blow, 26, sound)],
    ];
  }),
);

// Work and leisure

const up: Stance = {
  all: { turn: -8, ...squash(1.04) },
  head: { turn: 6 },
  armR: { turn: -110, x: 10, y: -18 },
  weapon: { turn: 84 },
  armL: { turn: 60 },
};
const down: Stance = {
  all: { turn: 9, ...squash(0.9) },
  head: { turn: 9 },
  armR: { turn: -16, x: 8, y: -4 },
  weapon: { turn: 118 },
  armL: { turn: 44 },
};
const bounced = mixed(down, { weapon: { turn: 98 }, all: { turn: 6, ...squash(0.96) } });

/** There is always a drumstick about him. `size` is what is left of it. */
const eating = (chew: number, size: number): Stance => ({
  armL: { turn: -104, x: 4, y: 10 - chew * 3 },
  snack: { turn: 116, wide: size, high: size },
  head: { turn: 4 + chew * 5, y: 2 + chew * 3, wide: 1.02 + chew * 0.03 },
});
/** The hand and what is in it, on its way out of the sleeve or back. */
const sleeved: Stance = { snack: { alpha: 0, wide: 0.2, high: 0.2 } };
const wary = (turn: number): Stance => ({ ...sleeved, head: { turn, wide: 1.07 }, armL: { turn: -8 } });

/** A mount does not fall over its rider: it sits down. */
const sunk = (turn: number, y = 46): Stance => ({
  mount: { y, turn },
  mountHead: { turn: 26 },
  foreNear: { turn: -58, y: 8 },
  foreFar: { turn: -40, y: 8 },
  hindNear: { turn: 46, y: -6 },
  hindFar: { turn: 60, y: -6 },
  saddle: { turn: 12 },
});
const sinking = acted(1, [
  [0.14, { mount: { turn: -9, y: -8 }, mountHead: { turn: -16 } }, 'snap'],
  [0.36, sunk(3), 'fall'],
  [0.44, sunk(0, 36)],
  [0.52, sunk(2), 'fall'],
  [1, sunk(2)],
]);

/** On foot he falls like a general, by a joint that a rider lacks; both fade alike. */
const { all: fall } = manners.die.tracks;
const die = sounding(
  withTracks(manners.die, {
    ...sinking.tracks,
    onFoot: fall,
    all: fall.map(({ at, alpha }) => ({ at, alpha })),
  }),
  0.56,
  'daodi',
);

const grazing: Tracks = {
  mountHead: keys([0, 0], [0.2, 40], [0.34, 34], [0.44, 41], [0.56, 34], [0.66, 41], [0.8, 38], [1, 0]),
  mount: keys([0, 0], [0.2, 4], [0.8, 4], [1, 0]),
};

export const lordClips: Record<string, Clip> = {
  idle: withTracks(manners.idle, standing),
  /** Lunch: out of the sleeve, three bites, and nobody saw anything. */
  idle2: withTracks(
    acted(3.2, [
      [0, sleeved],
      [0.08, wary(-8)],
      [0.12, { snack: { turn: 20, wide: 1.1, high: 1.1 }, armL: { turn: -20 } }, 'snap'],
      ...[0, 1, 0, 1, 0, 1].map((chew, i): Beat => [0.22 + i * 0.065, eating(chew, 0.92 - i * 0.04)]),
      [0.62, { snack: { turn: 20, wide: 0.68, high: 0.68 }, armL: { turn: -10 } }],
      [0.65, wary(-12), 'snap'],
      [0.76, wary(-12)],
      [0.82, wary(12)],
      [0.92, wary(10)],
      [1, sleeved],
    ]),
    grazing,
  ),
  /** The mount kicks up its heels. */
  idle3: {
    seconds: 1.2,
    tracks: {
      ...rearing(0.52, 24),
      hindNear: keys([0, 0], [0.6, 0], [0.72, 40, -10, 'snap'], [0.86, 0, 0, 'fall'], [1, 0]),
    },
  },
  walk: withTracks(manners.walk, gait(20, 5)),
  run: withTracks(manners.run, gait(36, 12)),
  /** Over game boards: one hop for each field. */
  move: withTracks(
    acted(0.42, [
      [0, stand],
      [0.16, { all: squash(0.84), armL: { turn: 20 } }],
      [0.45, {
        all: { y: -46, ...squash(1.08) },
        armL: { turn: 96 },
        armR: { turn: -40 },
        legL: { turn: 16 },
        legR: { turn: -16 },
      }, 'snap'],
      [0.74, { all: squash(1.06), armL: { turn: 60 } }, 'fall'],
      [0.84, { all: squash(0.84) }],
      [1, stand],
    ]),
    gait(28, 0),
  ),
  behit: withTracks(manners.behit, stumbling),
  die,
  skill: strike(deeds.cast.skill, 'buff', 26, 'buff2'),
  attack: duels.attack2,
  ...duels,
  dig: acted(0.8, [
    [0, up],
    [0.34, mixed(up, { all: { turn: -12, ...squash(1.08) } })],
    [0.48, down, 'fall'],
    [0.58, bounced],
    [0.66, down],
    [1, up],
  ], 0.48),
  /** The big find: three quick blows, then he looks into the hole. */
  dig2: acted(1.5, [
    [0, stand],
    [0.1, up],
    [0.18, down, 'fall'],
    [0.28, up],
    [0.36, down, 'fall'],
    [0.46, mixed(up, { all: { turn: -14, y: -22, ...squash(1.1) } })],
    [0.55, mixed(down, { all: { turn: 13, ...squash(0.8) } }), 'fall'],
    [0.68, { all: { turn: 15, ...squash(0.94) }, head: { turn: 14 } }],
    [0.76, {
      all: { y: -26, ...squash(1.08) },
      armL: { turn: 120 },
      armR: { turn: -70, x: 8 },
      weapon: { turn: 76 },
      ...mark('idea'),
    }, 'snap'],
    [0.9, { all: squash(0.92), ...mark('idea') }],
    [1, stand],
  ], 0.55),
};
