/** Fences that suffer, fences that bite, and their blades. */
import {
  type Art,
  box,
  curve,
  form,
  ink,
  join,
  type Key,
  lightOf,
  mix,
  oval,
  palette,
  patch,
  place,
  type Point,
  soft,
  stroke,
} from '../board/index.ts';
import { bits } from './bits.ts';
import { acting, type Actor, type Effect, lasting, still } from './effect.ts';
import { keys } from './keys.ts';
import { light } from './light.ts';

export const moonBlade = join(
  form('M-34 -30Q52 -36 42 34Q24 -2 -34 -30Z', '#c9d6e2'),
  ...[[-8, -32, -10], [16, -26, 22], [34, -6, 56]].map(([x, y, turn]) =>
    place(form(soft([[-7, 3], [2, -12], [8, 3]], 1), '#c9d6e2', 3), x, y, turn)
  ),
  form(oval(-30, -26, 8), '#d8412f', 3),
);

const cane = (x: number, high: number, i: number) =>
  join(
    form(box(x - 13, -high, 26, high + 6, 8), i % 2 ? '#a9b85a' : '#c2c96c'),
    ...[0.3, 0.66].map((share) => stroke(`M${x - 12} ${-high * share}h24`, 4, '#7a8a3c')),
    form(oval(x, -high, 12, 5), '#e6e0a0', 3),
  );
const heights = [96, 106, 98, 108, 96];
const canes = (broken: boolean) =>
  heights.map((high, i): Art =>
    broken && (i === 1 || i === 4)
      ? form(
        soft([
          [-73 + i * 30, 6],
          [-73 + i * 30, -high * 0.5],
          [-66 + i * 30, -high * 0.72],
          [-60 + i * 30, -high * 0.5],
          [-53 + i * 30, -high * 0.8],
          [-47 + i * 30, -high * 0.46],
          [-47 + i * 30, 6],
        ], 2),
        '#a9b85a',
      )
      : cane(-60 + i * 30, high, i)
  );
const ropes = join(
  ...[-72, -24].map((y) => form(box(-76, y, 152, 11, 5), '#e0b46a')),
  ...[-60, 0, 60].flatMap((x) =>
    [-67, -19].map((y) => stroke(`M${x - 6} ${y - 6}l12 12M${x + 6} ${y - 6}l-12 12`, 4, '#a8703f'))
  ),
);
/** The fence knows what is coming. */
const face = (scared: boolean) =>
  join(
    ...[-20, 20].map((x) =>
      join(
        form(oval(x, -52, scared ? 15 : 12, scared ? 16 : 12), '#fffbe9', 3),
        patch(oval(x + (scared ? 0 : 3), -50, scared ? 4 : 6), ink),
      )
    ),
    stroke(scared ? 'M-34 -76L-14 -70M34 -76L14 -70' : 'M-32 -70L-13 -74M32 -70L13 -74', 5),
    scared ? form(oval(0, -26, 12, 10), '#8e2433', 3) : stroke(curve([-11, -28], [0, -33], [11, -28]), 5),
    scared && place(bits.drop('#8fdcf7'), 48, -76, 20, 0.7),
  );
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
const cracked: Actor[1] = {
  idle2: breathing,
  behit2: shake,
  broke: [{ at: 0 }, { at: 0.15, high: 1.1 }, { at: 0.3, alpha: 0 }, { at: 1, alpha: 0 }],
};
const puffs = ([[-56, 0], [-18, -8], [22, -6], [58, 0]] as Point[]).map((
  at,
  i,
): Actor => [bits.puff('#fff0d2', 24), {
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
const splinters = Array.from(
  { length: 7 },
  (
    _,
    i,
  ): Actor => [
    form(soft([[-24, -6], [16, -7], [26, 0], [-20, 7]], 3), i % 2 ? '#a9b85a' : '#c2c96c'),
    { broke: keys.away(196 + i * 24, 120, i % 2 ? 260 : -260, 90) },
    [0, -40],
    1,
    i * 50,
  ],
);

const tooth = (colour: string) =>
  join(
    ...Array.from(
      { length: 7 },
      (_, i) => place(form(soft([[-9, 0], [4, -19], [9, 0]], 2), colour, 3), -57 + i * 19, -8),
    ),
    form(box(-72, -12, 144, 15, 5), mix(colour, ink, 0.2), 3),
  );
const guard = (colour: string, glow: number): Effect => {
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
        ...[-62, 0, 62].map((x) => form(box(x - 9, -70, 18, 76, 5), '#6d5a68')),
        form(box(-76, -48, 152, 15, 5), '#8a4b3a'),
        ...[-62, 0, 62].map((x) => patch(oval(x, -40, 4.4), palette.gold)),
      ),
      { idle: still, attack: still },
    ],
  ], { idle: [1.4], attack: [0.6, [0.1, 'start'], [0.6, 'end']] });
};

export const fences = {
  bamboo: acting([
    [join(...canes(false), ropes), whole],
    [face(false), { build: whole.build, idle1: whole.idle1 }],
    [face(true), { behit1: shake }],
    [join(...canes(true), ropes), cracked],
    [
      join(face(true), stroke('M-52 -92L-40 -66L-54 -50L-42 -30M34 -14L44 -36L32 -44', 5, '#5d5a2a')),
      cracked,
    ],
    ...puffs,
    ...splinters,
  ], { build: [0.6], idle1: [2], behit1: [0.3], idle2: [1.2], behit2: [0.3], broke: [0.8] }),
  blades: guard('#9aa6b5', 0.12),
  redHotBlades: guard('#f0643c', 0.35),
  circling: lasting(0.4, [[
    join(
      ...[0, 120, 240].map((turn) => place(moonBlade, 0, 0, turn, 0.9)),
      form(oval(0, 0, 13), palette.gold),
    ),
    keys.spin(),
  ]]),
} satisfies Record<string, Effect>;
