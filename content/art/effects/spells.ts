/** What strategists shoot: short loops that fly to the right. Most of a shot holds still; something burns, spins or flaps. */
import { type Art, bar, blob, box, curve, form, ink, join, type Key, oval, patch, place, soft, strand, stroke,
  text } from '../board/index.ts';
import { bits } from './bits.ts';
import { type Effect, painted, type Sprite } from './effect.ts';
import { shot, spun, tail } from './flight.ts';
import { keys, later } from './keys.ts';
import { light } from './light.ts';

/** Sparks, drops or petals that a shot loses on its way. */
const shed = (art: Art, count: number, reach: number): Sprite[] =>
  Array.from({ length: count }, (_, i): Sprite => [
    art,
    later([
      { at: 0, alpha: 0 },
      { at: 0.1 },
      { at: 1, x: -reach, y: i % 2 ? 14 : -14, wide: 0.4, high: 0.4, alpha: 0, by: 'even' },
    ], i / count),
    [-20, (i % 3 - 1) * 9],
  ]);
/**
 * Only the height changes, and it ends where it began, so the loop has no seam. Several shots
 * share these keys, so a change here shows in all of them.
 */
const wobble: Key[] = [{ at: 0, high: 0.94 }, { at: 0.5, high: 1.08 }, { at: 1, high: 0.94 }];

/**
 * The nose is at 26 on the right, and three tongues trail to -44, -58 and -42, with notches at -30
 * between them. The core and the bright spot sit forward of the middle, one over the other, so
 * their order matters. The fireBird puts its beak and eye in a sprite of their own, so they hold
 * still while this body wobbles.
 */
const comet = (colour: string, core: string) =>
  join(
    form(
      blob([
        [26, 0],
        [14, -22],
        [-12, -26],
        [-44, -18],
        [-30, -6],
        [-58, 2],
        [-30, 8],
        [-42, 20],
        [-10, 26],
        [14, 22],
      ]),
      colour,
    ),
    patch(oval(2, 0, 15, 14), core),
    patch(oval(7, -3, 7), '#fffbe6'),
  );
/**
 * The same number serves for the turn and, times 0.7, for the offset: the outer feathers are moved
 * by 14 and turned by 20 degrees. Their left ends therefore nearly meet while the right ends
 * spread, which makes a fan that opens in the direction of flight.
 */
const feathers = join(
  ...[-20, 0, 20].map((angle) =>
    place(form(strand([[-34, 0], [0, 0], [34, 0]], [7, 20, 4]), '#f4fbff', 3), 0, angle * 0.7, angle)
  ),
);
/**
 * One hoop of the whirlwind, wider the higher its number: 12 by 7 for 0 and 33 by 13 for 3. The
 * whirlwind sets hoop 0 at a height of 22 and hoop 3 at -23, so the four together form a funnel
 * that stands on its narrow end.
 */
const wind = (i: number): Art =>
  join(
    light(oval(0, 0, 12 + i * 7, 7 + i * 2), '#e9f6fb', 0.6),
    stroke(oval(0, 0, 12 + i * 7, 7 + i * 2), 7, '#6f9cb4'),
    stroke(oval(0, 0, 12 + i * 7, 7 + i * 2), 3.4, '#f4fbff'),
  );

/**
 * Tails come before the body so that it covers their root. What a shot sheds is spread over the
 * loop by i / count, so three sparks are a third apart, and it is clear at both ends, which hides
 * the leap back to the start. A height that runs from 1 to -1 turns a picture over: purpleNote
 * passes smoothly through flat, while spark uses 'cut' to flip at once. The raven's wings are
 * separate sprites drawn before its body, so they can flap to 0.35 of their height while the body
 * stays still and hides where they join.
 */
export const spells = {
  whirlwind: shot([
    ...[0, 1, 2, 3].map((i): Sprite => [
      wind(i),
      later([{ at: 0, x: -4 }, { at: 0.5, x: 4 }, { at: 1, x: -4 }], i * 0.2),
      [
        0,
        22 - i * 15,
      ],
    ]),
    [bits.leaf(), keys.orbit(38, 9, 0)],
    [bits.leaf('#f0b04a'), keys.orbit(32, 8, 0.5), [0, -16]],
  ], 0.6),
  talisman: shot([...tail(80, 16, '#ffe79a'), [
    join(place(bits.talisman(), 0, 0, 90), place(bits.flame(), 30, -8, 30, 0.42)),
    keys.swing(7),
  ], ...shed(bits.ember(), 3, 70)], 0.4),
  petalHeart: shot([...tail(80, 14, '#ffc4dc'), [
    join(
      ...([
        [-14, -9, 40],
        [14, -9, 140],
        [-16, 4, 70],
        [16, 4, 110],
        [-7, 16, 60],
        [8, 16, 120],
        [0, 0, 90],
      ] as const).map(([x, y, turn], i) => place(bits.petal(i % 2 ? '#ff9db5' : '#ff7a9a'), x, y, turn)),
    ),
    keys.pulse(0.14),
  ], ...shed(bits.petal('#ffd0dc'), 2, 70)], 0.5),
  purpleNote: shot([
    [
      join(
        stroke(curve([-96, 6], [-66, -10], [-38, 8], [-12, 0]), 8, '#b79af0'),
        stroke(curve([-96, 6], [-66, -10], [-38, 8], [-12, 0]), 3, '#ffffff'),
      ),
      [{ at: 0, high: 1 }, { at: 0.5, high: -1 }, { at: 1, high: 1 }],
    ],
    [bits.note('#a070d8'), keys.swing(10), [6, 0]],
  ], 0.5),
  gust: shot([...tail(100, 20, '#cdeefb'), [feathers, keys.swing(4)]]),
  iceLance: shot([...tail(120, 14, '#b8ecff'), [
    join(
      form(soft([[-46, -10], [10, -17], [62, 0], [10, 17], [-46, 10], [-30, 0]], 3), '#bfeeff'),
      patch(soft([[-18, -7], [10, -9], [44, -1]], 2), '#ffffff', 0.85),
    ),
  ], ...shed(bits.twinkle('#e9fbff', 9), 3, 80)]),
  fireBird: shot([
    ...tail(120, 22, '#ff9a3c'),
    [comet('#f4662f', '#ffc93f'), wobble],
    [join(
      form(strand([[0, -20], [-12, -34], [-28, -36]], [9, 11, 3]), '#ffc93f', 3),
      form(soft([[20, -7], [42, 2], [20, 11]], 3), '#ffe27a', 3),
      patch(oval(9, -5, 6, 7), ink),
      patch(oval(11, -8, 2.4), '#ffffff'),
    )],
    ...shed(bits.ember(), 3, 90),
  ]),
  raven: shot([
    ...shed(bits.puff('#8a6aa8', 15), 4, 90),
    ...[-1, 1].map((side): Sprite => [
      form(
        blob([
          [16, 0],
          [-4, side * 30],
          [-34, side * 54],
          [-36, side * 36],
          [-54, side * 40],
          [-48, side * 20],
          [-30, 0],
        ]),
        side < 0 ? '#6a5484' : '#5d4a74',
        3,
      ),
      [{ at: 0, high: 1 }, { at: 0.5, high: 0.35 }, { at: 1, high: 1 }],
    ]),
    [join(
      form(
        blob([[-60, -9], [-28, -11], [6, -17], [30, -12], [34, 4], [10, 15], [-28, 10], [-60, 9]]),
        '#5d4a74',
      ),
      form(soft([[29, -9], [56, 1], [29, 8]], 3), '#f0b23a', 3),
      patch(oval(18, -4, 7, 8), '#e9b8ff'),
      patch(oval(20, -3, 3.4, 4.4), ink),
    )],
  ], 0.3),
  stoneSeal: shot([
    ...tail(70, 22, '#dfe6ee'),
    spun(
      join(
        form(box(-27, -27, 54, 54, 6), '#a9b4ae'),
        stroke(box(-19, -19, 38, 38, 3), 3, '#d8412f'),
        painted(text('印', 0, 0, 30, { fill: '#d8412f' })),
      ),
    ),
  ], 0.5),
  waterDrop: shot([
    [bits.ring('#bfe9f5', 5, 32), [
      { at: 0, wide: 0.5, high: 0.5 },
      { at: 1, wide: 1.3, high: 1.3, alpha: 0, by: 'even' },
    ]],
    [place(bits.drop('#8fd8f4'), 0, 0, 90, 1.3), wobble],
  ], 0.5),
  pill: shot([...shed(bits.puff('#d9f0c4', 9), 4, 60), [
    join(
      form(oval(0, 0, 21), '#7fb84f'),
      patch(oval(8, -8, 6, 5), '#e6f7c4'),
      stroke(curve([-14, 4], [0, 10], [14, 4]), 4, '#5a8f3a'),
    ),
  ]], 0.5),
  bubbleSpark: shot([
    [
      join(
        light(oval(0, 0, 32), '#bfe4ff', 0.4),
        stroke(oval(0, 0, 32), 6, '#5f9fd0'),
        stroke(oval(0, 0, 32), 3, '#f0faff'),
        light(oval(13, -15, 7, 5), '#ffffff'),
      ),
      keys.pulse(0.06),
    ],
    ...[0, 1, 2].map((i): Sprite => [
      bits.bolt('#8fd8ff'),
      keys.blink(i / 3),
      [i * 9 - 9, i * 5 - 5],
      0.6,
      i * 64,
    ]),
  ], 0.4),
  happyNote: shot([[
    join(
      bits.note('#ffd24a'),
      patch(oval(-11, 15, 2.4, 3.4), ink),
      patch(oval(0, 14, 2.4, 3.4), ink),
      stroke('M-10 22Q-5 26 0 21', 2.6),
    ),
    keys.swing(12),
    [0, 0],
    1.25,
  ], ...shed(bits.twinkle('#fff3b0', 10), 2, 60)], 0.5),
  inkStroke: shot([
    [
      form(
        blob([
          [-70, 2],
          [-48, -9],
          [-14, -18],
          [26, -20],
          [48, -8],
          [44, 12],
          [14, 20],
          [-20, 12],
          [-44, 12],
        ]),
        '#4b3f52',
      ),
      wobble,
    ],
    [join(
      light(strand([[-44, -2], [4, -10], [34, -8]], [2, 8, 4]), '#b8a8c4'),
      light(strand([[-40, 6], [-6, 7], [20, 9]], [2, 4, 2]), '#8d7a9c'),
      bar('M40 -4L78 -24', 8, '#c98a4f'),
    )],
    ...shed(bits.bubble('#4b3f52', 7), 3, 80),
  ]),
  pinkDew: shot([
    ...tail(70, 12, '#ffc4dc'),
    [place(bits.drop('#ff9dc0'), 0, 0, 90, 1.4), wobble],
    ...shed(bits.petal('#ffd0dc'), 1, 60),
  ], 0.4),
  spark: shot([...tail(90, 12, '#aef3ff'), [
    form(soft([[-50, -10], [-4, -16], [-12, -2], [46, -8], [2, 18], [8, 4], [-34, 12]], 2), '#ffef7a'),
    [{ at: 0 }, { at: 0.5, high: -1, by: 'cut' }, { at: 1, by: 'cut' }],
  ]]),
} satisfies Record<string, Effect>;
