/** Marks of those who are held back. They gather at the feet and the sides: the face stays free. */
import { blob, box, curve, form, ink, join, oval, patch, place, soft, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { together } from './combine.ts';
import { burst, type Effect, lasting, type Sprite } from './effect.ts';
import { keys, later } from './keys.ts';
import { light } from './light.ts';
import { glowRing } from './marks.ts';

/**
 * Draws the marks laid over a figure that is slowed, frozen, stunned or weakened. Most are loops
 * that last as long as the state does, with their parts set around 0, 0 at the feet; the snail and
 * the strike of shocked play once. Parts that share a movement are given different shares of it
 * through later or keys.blink, so they do not move as one. Only freeze also brings a leave
 * function, which gives each of its sprites a parting track by its index.
 */
const snail = join(
  form(blob([[-34, 10], [-30, -2], [20, 0], [30, -22], [40, -20], [38, 8], [28, 14]]), '#e9d2a4', 3),
  form(oval(-2, -14, 20, 18), '#c9743a', 3),
  stroke('M-2 -4Q-14 -10 -8 -20Q2 -26 8 -16Q8 -8 0 -10', 3.4, '#7a3f2a'),
  stroke('M32 -20L28 -32M38 -20L42 -32', 3.4),
  patch(oval(34, -10, 2.8), ink),
);
/**
 * Filled once as pale ice and stroked once as its rim, so both follow a change of these points.
 */
const iceBlock = soft([[-62, 8], [-66, -60], [-40, -120], [10, -138], [52, -112], [68, -46], [58, 10]], 12);
/**
 * Place and height of each icicle. They become sprites 2 to 5 of freeze, and the angle at which
 * each flies off comes from that index.
 */
const icicles = [[-48, 10, 34], [-14, 14, 46], [22, 13, 38], [52, 8, 28]] as const;
/**
 * First and last key are the same pose, so the loop closes at any share; with share 0 later hands
 * the track back unshifted.
 */
const twitch = (share: number) =>
  later([
    { at: 0, x: -3, turn: -3 },
    { at: 0.25, x: 3, turn: 3 },
    { at: 0.5, x: -3, turn: -2 },
    { at: 0.75, x: 2, turn: 3 },
    { at: 1, x: -3, turn: -3 },
  ], share);

/**
 * Several parts here rest on small sums. In hoop the dark stroke of 18 lies under the grey one of
 * 11, which leaves a rim of 3.5 on either side, and the rivets rise by 0.13 of their distance from
 * the middle to follow the bend, -24 at the centre and -29.2 at 40. The five bolts of paralysis
 * blink at shares 0, 0.23, 0.46, 0.69 and 0.92, so they are never all in step. In shocked the
 * width jumps to -1, which mirrors the bolt and passes for a second one.
 */
export const hindrances = {
  /** The face looks out of the ice, offended. */
  freeze: lasting(2, [
    [light(iceBlock, '#aee9ff', 0.42)],
    [join(
      stroke(iceBlock, 6, '#dff7ff'),
      stroke(curve([30, -112], [48, -86]), 8, '#ffffff'),
      stroke(curve([-52, -50], [-48, -84]), 6, '#ffffff'),
    )],
    ...icicles.map(([x, y, height]): Sprite => [bits.shard('#d5f5ff', height), undefined, [x, y]]),
    [
      bits.twinkle('#ffffff', 16),
      later([
        { at: 0, alpha: 0 },
        { at: 0.2, turn: 30 },
        { at: 0.4, turn: 60, alpha: 0 },
        { at: 1, alpha: 0 },
      ], 0.2),
      [40, -106],
    ],
  ], {
    // The index follows the order of the sprites above, so inserting one shifts every rule here.
    // Sprites 0 and 1, the ice and its rim, swell and vanish together; the icicles, 2 to 5, fly
    // off at -94, -66, -38 and -10, and the twinkle, 6, at 18.
    leave: (i) =>
      i < 2
        ? [
          { at: 0 },
          { at: 0.15, wide: 1.08, high: 1.08 },
          { at: 0.4, alpha: 0, wide: 1.2, high: 1.2 },
          { at: 1, alpha: 0 },
        ]
        : keys.away(-150 + i * 28, 96, 240, 60),
  }),
  chill: lasting(1.6, [
    glowRing('#8fdcf7', '#ffffff'),
    ...([[-46, 6, 24], [-18, 13, 28], [18, 13, 26], [46, 6, 22]] as const).map(([x, y, height]): Sprite => [
      bits.shard('#c9f2ff', height),
      undefined,
      [x, y],
      0.9,
    ]),
    ...([[-58, -90, 0.8], [58, -60, 0.7]] as const).map(([x, y, size], i): Sprite => [
      bits.flake(),
      later(keys.sink(50), i * 0.5),
      [x, y],
      size,
    ]),
  ]),
  snail: burst(0.9, [[
    snail,
    [
      { at: 0, y: 20, wide: 0.2, high: 0.2, alpha: 0 },
      { at: 0.2, y: -14, wide: 1.15, high: 1.15, by: 'spring' },
      { at: 0.35, x: 0 },
      { at: 0.8, x: 10 },
      { at: 1, x: 12, y: 10, wide: 0.2, high: 0.2, alpha: 0 },
    ],
    [0, 6],
    1.1,
  ]]),
  attackDown: lasting(1.2, [
    glowRing('#5f78c0', '#dfe6ff'),
    [
      place(
        join(
          form(soft([[-13, 4], [-14, -48], [-5, -62], [6, -54], [14, -60], [13, 4]], 4), '#8fa4dc'),
          form(box(-26, 0, 52, 13, 5), '#5f78c0'),
          form(box(-6, 13, 12, 26, 4), '#5d4a6a'),
        ),
        0,
        0,
        172,
      ),
      [{ at: 0, y: -60, alpha: 0 }, { at: 0.25, y: -46 }, { at: 0.75, y: -12 }, { at: 1, y: 4, alpha: 0 }],
      [62, -70],
      0.86,
    ],
    ...([[-60, -50, 0.7], [-50, -80, 0.56]] as const).map(([x, y, size], i): Sprite => [
      place(bits.chevron('#7a90d8'), 0, 0, 180),
      later(keys.sink(50), i * 0.5),
      [x, y],
      size,
    ]),
  ]),
  hoop: lasting(1, [[
    join(
      ...[18, 11].map((width, i) =>
        stroke(curve([-66, -44], [-36, -28], [0, -23], [36, -28], [66, -44]), width, i ? '#8794a6' : ink)
      ),
      ...[-40, 0, 40].map((x) => patch(oval(x, -24 - Math.abs(x) * 0.13, 3.4), '#e6eef6')),
      form(oval(62, -46, 12), '#b9c4cf', 3),
    ),
    [{ at: 0, wide: 1 }, { at: 0.5, wide: 0.94, high: 1.04 }, { at: 1, wide: 1 }],
  ]]),
  paralysis: lasting(
    0.5,
    ([
      [-58, -40, -16, 1],
      [56, -70, 14, 1],
      [-48, -104, 20, 0.7],
      [52, -16, -24, 0.75],
      [0, 4, 84, 0.7],
    ] as const).map(([x, y, turn, size], i): Sprite => [
      bits.bolt(),
      keys.blink(i * 0.23),
      [x, y],
      size,
      turn,
    ]),
  ),
  shocked: together({
    a1: burst(0.35, [
      [
        form(
          soft([[-10, -260], [20, -260], [2, -150], [24, -156], [-4, -40], [0, -90], [-20, -84]], 3),
          '#ffe94a',
        ),
        [{ at: 0 }, { at: 0.3, wide: -1, by: 'cut' }, { at: 0.7 }, { at: 1, alpha: 0, wide: 0.1 }],
      ],
      [bits.flash('#ffe94a', 7, '#ffffff'), keys.after(0.1, keys.pop(1)), [0, -50]],
    ]),
    a2: lasting(0.3, [
      [
        join(
          ...[8, 4].map((width, i) =>
            stroke(
              'M-64 -20L-30 -54L-52 -90L-10 -118L24 -92L56 -110L66 -64L34 -40L60 -10M-30 -54L4 -44L34 -40M4 -44L-10 -8',
              width,
              i ? '#fffbd0' : '#e0b020',
            )
          ),
        ),
        twitch(0),
      ],
      [bits.bolt(), keys.blink(0.4), [58, -92], 0.7, 20],
      [bits.bolt(), keys.blink(0), [-58, -60], 0.7, -20],
    ]),
  }),
  weakness: lasting(
    2,
    ([[-58, 6, 1.05], [58, 8, 1.1], [0, 14, 1.3], [-30, 0, 0.9]] as const).map(([x, y, size], i): Sprite => [
      light(
        blob([[-40, 10], [-36, -8], [-12, -15], [12, -12], [36, -7], [42, 9], [0, 14]]),
        i % 2 ? '#8a5fb8' : '#b08ad8',
        0.75,
      ),
      later([{ at: 0, x: -10 }, { at: 0.5, x: 10, y: -5 }, { at: 1, x: -10 }], i * 0.27),
      [x, y],
      size,
    ]),
  ),
} satisfies Record<string, Effect>;
