/** Fences that suffer, fences that bite, and their blades. */
import { type Art, box, form, groundShadow, ink, join, type Key, lightOf, mix, oval, palette, patch, place,
  type Point, soft, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { acting, type Actor, type Effect, lasting, painted, still } from './effect.ts';
import { keys } from './keys.ts';
import { light } from './light.ts';

/**
 * Draws fences and gives them a movement for every state they can be in. With acting, an actor
 * pairs a drawing with tracks by clip name, and the clip lengths stand once at the end, so a new
 * clip needs an entry in both places. An actor lists just the clips it takes part in: the whole
 * fence has build, idle1 and behit1, the cracked one idle2, behit2 and broke, and no clip names
 * both. The blade here is drawn about 0, 0 so that three copies, 120 degrees apart, can wheel
 * round one hub.
 */
export const moonBlade = join(
  form('M-34 -30Q52 -36 42 34Q24 -2 -34 -30Z', '#c9d6e2'),
  ...[[-8, -32, -10], [16, -26, 22], [34, -6, 56]].map(([x, y, turn]) =>
    place(form(soft([[-7, 3], [2, -12], [8, 3]], 1), '#c9d6e2', 3), x, y, turn)
  ),
  form(oval(-30, -26, 8), '#d8412f', 3),
);

const wood = '#b3693f';
/**
 * The turn is about 0, 0 on the ground, not the rail's own middle, so a tilt of 7 also carries the
 * upper rail about 6 to the right.
 */
const rail = (y: number, turn = 0) => place(form(box(-76, y, 152, 15, 6), mix(wood, ink, 0.22)), 0, 0, turn);

/** A post lower than 90 has snapped. */
function post([high, lean]: Point, i: number): Art {
  // Tip heights are counted from the post's top: at 58 the longest splinter, -10, reaches -68.
  const tip: Point[] = high < 90
    ? [[-15, 12], [-7, -4], [-1, 10], [7, -10], [15, 8]]
    : [[-15, 24], [0, 0], [15, 24]];
  const shape = soft([[-15, 4], ...tip.map(([x, y]): Point => [x, y - high]), [15, 4]], high < 90 ? 2 : 6);
  // Posts stand 40 apart, from -60 to 60 for four of them; the lean turns each about its foot, so
  // the foot stays put.
  return place(form(shape, i % 2 ? wood : mix(wood, '#ffd08a', 0.22)), -60 + i * 40, 0, lean);
}

const knot = (x: number) =>
  join(
    form(box(x - 11, -62, 22, 21, 5), '#e2483a', 3),
    stroke(`M${x - 8} -55h16M${x - 8} -48h16`, 2.4, '#9c2a35'),
  );

/** By the height and the lean of each post. */
const intact: Point[] = [[98, 0], [107, 0], [98, 0], [107, 0]];
const battered: Point[] = [[92, -7], [78, 4], [96, 9], [58, -3]];

/** It has a face only when it is hurt: at rest it must not be taken for a chicken. */
const fright = join(
  ...[-20, 20].map((x) => join(form(oval(x, -56, 14, 15), '#fffbe9', 3), patch(oval(x, -54, 4.6), ink))),
  stroke('M-34 -74L-14 -80M34 -74L14 -80', 5),
  form(oval(0, -24, 10, 8), '#8e2433', 3),
  place(bits.drop('#8fdcf7'), 52, -86, 20, 0.7),
);
/**
 * Fence and frightened face share this track, which keeps the face on the boards during behit1.
 */
const shake: Key[] = [
  { at: 0 },
  { at: 0.2, x: -8, turn: -4 },
  { at: 0.45, x: 7, turn: 3 },
  { at: 0.7, x: -4, turn: -2 },
  { at: 1 },
];
const breathing: Key[] = [{ at: 0 }, { at: 0.5, high: 1.025 }, { at: 1 }];
const whole: Actor[1] = {
  build: [
    { at: 0, alpha: 0, y: 60 },
    { at: 0.3, alpha: 0, y: -80 },
    { at: 0.55, by: 'fall' },
    { at: 0.62, high: 0.86, wide: 1.06 },
    { at: 0.74, high: 1.05 },
    { at: 1 },
  ],
  idle1: breathing,
  behit1: shake,
};
/**
 * The last key repeats alpha 0, since a value left out means rest, and the fence would fade in
 * again.
 */
const cracked: Actor[1] = {
  idle2: breathing,
  behit2: shake,
  broke: [{ at: 0 }, { at: 0.15, high: 1.1 }, { at: 0.3, alpha: 0 }, { at: 1, alpha: 0 }],
};
const dustAt: Point[] = [[-56, 0], [-18, -8], [22, -6], [58, 0]];
/**
 * Dust rises at 0.5, just before the fence lands at 0.55. The factor i - 1.5 sends the four puffs
 * outward: -36, -12, 12 and 36.
 */
const puffs = dustAt.map((at, i): Actor => [bits.puff('#fff0d2', 24), {
  build: keys.after(0.5, [
    { at: 0, wide: 0.5, high: 0.5 },
    { at: 1, x: (i - 1.5) * 24, y: -20, alpha: 0, by: 'snap' },
  ]),
  broke: [
    { at: 0, wide: 0.6, high: 0.6 },
    { at: 0.6, x: (i - 1.5) * 30, y: -30, alpha: 0, by: 'snap' },
    { at: 1, alpha: 0 },
  ],
}, at]);
/**
 * Angles run from 196 to 340, the upper half, so splinters fly up before the fall of 90 takes
 * them.
 */
const splinters = Array.from({ length: 7 }, (_, i): Actor => [
  form(soft([[-24, -6], [16, -7], [26, 0], [-20, 7]], 3), i % 2 ? wood : lightOf(wood)),
  { broke: keys.away(196 + i * 24, 120, i % 2 ? 260 : -260, 90) },
  [0, -40],
  1,
  i * 50,
]);

const tooth = (colour: string) =>
  join(
    ...Array.from(
      { length: 7 },
      (_, i) => place(form(soft([[-9, 0], [4, -19], [9, 0]], 2), colour, 3), -57 + i * 19, -8),
    ),
    form(box(-72, -12, 144, 15, 5), mix(colour, ink, 0.2), 3),
  );
const guard = (colour: string, glow: number): Effect => {
  // The front row takes 0.8 of this rise, 20.8 against 26, so the two rows part as they strike.
  const out: Key[] = [
    { at: 0, y: 0 },
    { at: 0.3, y: -26, by: 'spring' },
    { at: 0.8, y: -26 },
    { at: 1, y: 0 },
  ];
  return acting([
    [light(box(-80, -80, 160, 84, 20), colour, glow), { idle: keys.pulse(0.04), attack: keys.pulse(0.1) }],
    [tooth(lightOf(colour)), { idle: still, attack: out }, [0, -56]],
    [tooth(colour), { idle: still, attack: out.map((key) => ({ ...key, y: (key.y ?? 0) * 0.8 })) }, [0, -22]],
    [
      join(
        ...[-62, 0, 62].map((x) => form(box(x - 9, -70, 18, 76, 5), '#8794a6')),
        form(box(-76, -48, 152, 15, 5), '#8a4b3a'),
        ...[-62, 0, 62].map((x) => patch(oval(x, -40, 4.4), palette.gold)),
      ),
      { idle: still, attack: still },
    ],
  ], { idle: [1.4], attack: [0.6, [0.1, 'start'], [0.6, 'end']] });
};

export const fences = {
  wooden: acting([
    [painted(groundShadow(140, 0.35)), { idle1: still, behit1: still, idle2: still, behit2: still }],
    [join(rail(-59), ...intact.map(post), rail(-28), knot(-60), knot(60)), whole],
    [fright, { behit1: shake }],
    [join(rail(-59, 7), ...battered.map(post), rail(-28, -4), painted(fright.paint)), cracked],
    ...puffs,
    ...splinters,
  ], { build: [0.6], idle1: [2], behit1: [0.3], idle2: [1.2], behit2: [0.3], broke: [0.8] }),
  blades: guard('#dfe8f2', 0.12),
  redHotBlades: guard('#f0643c', 0.35),
  circling: lasting(0.4, [[
    join(
      ...[0, 120, 240].map((turn) => place(moonBlade, 0, 0, turn, 0.9)),
      form(oval(0, 0, 13), palette.gold),
    ),
    keys.spin(),
  ]]),
} satisfies Record<string, Effect>;
