/** Duels between lords: divine weapons, and no sense of proportion. */
import { bar, curve, form, join, type Key, oval, patch, place, soft, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { around, burst, type Effect, lasting, lying, pinned, type Sprite } from './effect.ts';
import { keys, later } from './keys.ts';
import { beam, light } from './light.ts';

/**
 * Keys that leave `high` out mean full height, so a spike shoots from nothing to 1.18, settles to
 * 1 at 0.3, stands until 0.8, then sinks and fades together. Width is never touched, which makes
 * it look pushed out of the ground instead of inflated. `iceSpikes` passes its distance from the
 * middle as the delay: spikes 0 to 4 wait 0.12, 0.06, 0, 0.06 and 0.12, so the tallest comes
 * first.
 */
const upward = (delay: number): Key[] =>
  keys.after(delay, [
    { at: 0, high: 0 },
    { at: 0.2, high: 1.18, by: 'snap' },
    { at: 0.3 },
    { at: 0.8 },
    { at: 1, high: 0, alpha: 0 },
  ]);
/**
 * The block of ice in figure units, with y growing downwards: its foot lies just below 0 and its
 * top near -262. `frozen` uses this one outline for the filling and for both strokes, so they stay
 * aligned when a point moves. The white glints, the shards at the foot and the twinkle have
 * coordinates of their own and must be moved by hand.
 */
const tall = soft([[-96, 12], [-104, -110], [-66, -232], [12, -262], [84, -222], [106, -100], [94, 12]], 20);
/**
 * Drawn with the point up at y -390 and the grip around 0; `goldenSword` turns it by 180 degrees,
 * which puts the point at +390. There it rests at -360 and lands with y -30, so its origin is at
 * -390 and the point touches 0, the ground. At 0.34 the origin is at -370 and the height 0.94,
 * which leaves the point at about -3 while the sword seems to give. A longer blade needs a new
 * resting place.
 */
const greatSword = join(
  form(soft([[-34, -60], [-38, -330], [0, -390], [38, -330], [34, -60]], 6), '#ffd95a'),
  patch(soft([[4, -66], [6, -340], [24, -320], [22, -66]], 3), '#fffbe0', 0.9),
  form(soft([[-92, -62], [-70, -78], [70, -78], [92, -62], [70, -40], [-70, -40]], 9), '#f0a83c'),
  form(oval(0, -58, 17), '#e2402f'),
  bar('M0 -36V30', 22, '#8e2433'),
  form(oval(0, 40, 19), '#ffcf4a'),
);

/**
 * Times in keys are shares of a clip, so a new length in seconds stretches all its pieces alike,
 * but pieces that answer each other are matched by hand. The golden sword lands at 0.3, or 0.36 of
 * its 1.2 seconds; its ring waits for 0.3 and its stones for 0.32, so a later landing must move
 * both. The order in a list sets what is drawn over what. In `frostCut` the factor 0.4 squeezes
 * the full circle into an arc from -60 to about 63 degrees: the first flake sits at 70, -214.
 */
export const duels = {
  iceSpikes: burst(
    0.9,
    ([[-92, 0, 70], [-48, 10, 104], [0, 4, 150], [50, 12, 112], [94, 0, 78]] as const).map((
      [x, y, height],
      i,
    ): Sprite => [
      bits.shard('#c9f2ff', height),
      upward(Math.abs(i - 2) * 0.06),
      [x, y],
      1.5,
      x * 0.14,
    ]),
  ),
  sunburst: burst(0.8, [
    [lying(stroke(oval(0, 0, 150), 20, '#fff3a0')), keys.ring(0.2, 1.6)],
    [bits.flash('#ffe27a', 12), keys.pop(1), [0, -110], 2],
    ...around(8, (angle): Sprite => [bits.twinkle('#ffffff', 20), keys.away(angle, 190), [0, -110]]),
  ]),
  lanceOfLight: burst(0.6, [
    [
      form(soft([[-260, -12], [120, -24], [250, 0], [120, 24], [-260, 12]], 4), '#ffe27a'),
      [{ at: 0, x: -240, wide: 0.3 }, { at: 0.25, by: 'snap' }, { at: 0.6, x: 30 }, {
        at: 1,
        x: 160,
        high: 0,
      }],
    ],
    [bits.flash('#ffcf4a', 8), keys.after(0.2, keys.pop(1)), [0, 0], 1.3],
  ]),
  heavenColumn: burst(1, [
    [
      beam(52, 400, '#fff3a0'),
      keys.after(0.25, [
        { at: 0, wide: 0.1 },
        { at: 0.15, by: 'snap' },
        { at: 0.7 },
        { at: 1, wide: 0, alpha: 0 },
      ]),
    ],
    [
      form(
        soft([
          [-20, -370],
          [24, -370],
          [6, -240],
          [34, -246],
          [-4, 4],
          [0, -130],
          [-30, -122],
          [-6, -250],
          [-36, -244],
        ], 4),
        '#ffe94a',
      ),
      keys.after(0.25, [
        { at: 0, wide: 1 },
        { at: 0.2, wide: -1, by: 'cut' },
        { at: 0.4, wide: 1, by: 'cut' },
        { at: 0.7 },
        { at: 1, alpha: 0 },
      ]),
    ],
    ...[-1, 1].map((side): Sprite => [
      bits.cloud('#b9c4dc'),
      [
        { at: 0, x: side * 10, alpha: 0 },
        { at: 0.2, x: side * 14 },
        { at: 0.4, x: side * 66, by: 'snap' },
        { at: 0.85, x: side * 74 },
        { at: 1, alpha: 0, x: side * 80 },
      ],
      [0, -370],
      2.1,
    ]),
    [lying(stroke(oval(0, 0, 120), 14, '#fff3a0')), keys.after(0.28, keys.ring(0.2, 1.5))],
  ]),
  frostCut: burst(0.8, [
    [
      place(bits.sickle(150, 62, '#6fc6ea', '#ffffff'), 0, 0),
      [
        { at: 0, turn: -100, wide: 0.5, high: 0.5 },
        { at: 0.35, turn: 24, by: 'snap' },
        { at: 0.7, turn: 30 },
        { at: 1, turn: 34, alpha: 0 },
      ],
      [0, -110],
    ],
    ...around(7, (angle, i): Sprite => [
      bits.flake(),
      keys.after(0.2 + i * 0.04, keys.pop(1)),
      [
        Math.cos((angle * 0.4 - 60) * Math.PI / 180) * 140,
        -110 + Math.sin((angle * 0.4 - 60) * Math.PI / 180) * 120,
      ],
      1.1,
    ]),
  ]),
  goldenSword: burst(1.2, [
    [
      place(greatSword, 0, 0, 180),
      [
        { at: 0, y: -700 },
        { at: 0.3, y: -30, by: 'fall' },
        { at: 0.34, y: -10, high: 0.94 },
        { at: 0.42, y: -30 },
        { at: 0.85, y: -30 },
        { at: 1, y: -30, alpha: 0 },
      ],
      [0, -360],
    ],
    [lying(stroke(oval(0, 0, 170), 18, '#ffe27a')), keys.after(0.3, keys.ring(0.2, 1.6))],
    ...around(8, (angle): Sprite => [
      bits.stone('#d9b99a', 18),
      keys.after(0.32, keys.away(angle, 170, 200, 80)),
      [0, -6],
    ], 190),
  ]),
  frozen: lasting(2.4, [
    [light(tall, '#aee9ff', 0.42)],
    [join(
      stroke(tall, 13),
      stroke(tall, 7, '#dff7ff'),
      stroke(curve([48, -220], [78, -176], [86, -130]), 13, '#ffffff'),
      stroke(curve([-84, -90], [-76, -150]), 9, '#ffffff'),
    )],
    ...([[-76, 14, 56], [-26, 22, 70], [30, 22, 62], [78, 14, 50]] as const).map(([x, y, height]): Sprite => [
      bits.shard('#d5f5ff', height),
      undefined,
      [x, y],
      1.3,
    ]),
    [
      bits.twinkle('#ffffff', 24),
      later([
        { at: 0, alpha: 0 },
        { at: 0.2, turn: 30 },
        { at: 0.4, turn: 60, alpha: 0 },
        { at: 1, alpha: 0 },
      ], 0.2),
      [60, -190],
    ],
  ], {
    // `i` is the place in the list above, so a piece put before the filling or the outline would
    // change who leaves how. Those two, 0 and 1, swell slightly, are gone by 0.45 and stay
    // invisible to the end. The four shards and the twinkle, 2 to 6, fly off at -100, -70, -40,
    // -10 and 20 degrees, counted from where each one rests. Giving `leave` at all also makes the
    // clip 0.5 seconds long instead of 0.25 and drops the common puff.
    leave: (i) =>
      i < 2
        ? [{ at: 0 }, { at: 0.2, wide: 1.06, high: 1.04 }, { at: 0.45, alpha: 0 }, { at: 1, alpha: 0 }]
        : keys.away(-160 + i * 30, 170, 260, 90),
  }),
  jadeScreen: lasting(2, [
    [light(oval(0, -120, 116, 140), '#5fd6a4', 0.2)],
    pinned(
      join(
        stroke(oval(0, -120, 116, 140), 13),
        stroke(oval(0, -120, 116, 140), 7, '#5fd6a4'),
        stroke(oval(0, -120, 98, 120), 3.4, '#d9ffe9'),
        stroke(curve([62, -226], [94, -180], [104, -132]), 11, '#ffffff'),
      ),
      [0, -120],
      keys.pulse(0.02),
    ),
    ...[0, 1, 2].map((i): Sprite => [
      join(form(oval(0, 0, 19), '#5fd6a4'), form(oval(0, 0, 7), '#e9fff3', 3)),
      keys.orbit(122, 34, i / 3),
      [0, -100],
    ]),
  ]),
  thorns: burst(0.35, [[
    join(
      form(soft([[-78, -10], [-18, -18], [-28, -2], [70, -10], [8, 20], [14, 4], [-60, 12]], 2), '#b06ae0'),
      light(soft([[-50, -3], [-12, -9], [-14, 0], [44, -6]], 1), '#f3dcff'),
    ),
    [{ at: 0, wide: 0.2, x: -30 }, { at: 0.4, by: 'snap' }, { at: 1, x: 40, alpha: 0 }],
  ], ...around(4, (angle): Sprite => [bits.spark('#e0b0ff'), keys.away(angle, 70), [0, 0], 1, angle], 45)]),
} satisfies Record<string, Effect>;
