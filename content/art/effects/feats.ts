/** The great skills of generals; the ground is at 0, 0. */
import { blob, curve, form, join, oval, place, soft, strand, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { together } from './combine.ts';
import { dragonHead } from './dragon.ts';
import { around, backToFront, behind, burst, type Effect, lasting, lying, pinned,
  type Sprite } from './effect.ts';
import { keys, later, polar } from './keys.ts';
import { beam, light } from './light.ts';
import { circle, ripple } from './prints.ts';

/**
 * Builds a table of showy effects out of drawn shapes and keyed movements, once, as the module
 * loads. An effect is a list of sprites, each a drawing with its track and then, where needed, a
 * place, a scale and a turn. Times in a track run from 0 to 1 as shares of the clip, whose length
 * in seconds stands first, so a longer clip slows everything in it alike. Entries with several
 * clips go through together, keyed by clip name. Tracks meant to loop end looking as they began,
 * so that no jump shows.
 */
const drumPad = join(
  form(blob([[-19, -14], [19, -14], [24, 8], [16, 24], [-16, 24], [-24, 8]]), '#3d74b8'),
  form(oval(0, -13, 20, 9), '#fff0cf', 3),
);

/**
 * The body hangs head down: a strand from the thin tail at -30 + -40, -400 to the neck at 0, -90,
 * with one width for each of its five points, 8 growing to 60. The neck has to end close to 4,
 * -84, where dive sets the head, or a gap opens between them. The fins take turns by index: the
 * even ones go 22 to the left and lean -80, the odd ones 24 to the right and lean 80, so the first
 * lands at -52, -366 and the second at 40, -320, their tips pointing outward on both sides.
 */
const dragonBody = (colour: string) =>
  join(
    form(strand([[-70, -400], [30, -330], [-46, -250], [30, -170], [0, -90]], [8, 34, 46, 54, 60]), colour),
    ...[[-30, -366], [16, -320], [-34, -262], [6, -200]].map(([x, y], i) =>
      place(
        form(soft([[-11, 8], [0, -19], [11, 8]], 2), '#ffe94a', 3),
        x + (i % 2 ? 24 : -22),
        y,
        i % 2 ? 80 : -80,
      )
    ),
  );
/** A dragon's dive. Its damage is dealt as it sets out, so it must be quick. */
const dive = (colour: string, mane: string, size: number) =>
  burst(0.7, [
    [
      join(dragonBody(colour), place(dragonHead(colour, mane), 4, -84, 84, 0.82)),
      [
        { at: 0, y: -260, x: -40, alpha: 0 },
        { at: 0.03, y: -220, x: -34 },
        { at: 0.17, by: 'fall' },
        { at: 0.25, high: 0.92 },
        { at: 0.6, high: 0.98 },
        { at: 0.85, alpha: 0, y: 14 },
        { at: 1, alpha: 0 },
      ],
      [0, 0],
      size,
    ],
    ripple('#ffe94a', 0.16),
    ...around(6, (angle, i): Sprite => [
      bits.bolt(i % 2 ? '#ffe94a' : '#c9f7d0'),
      keys.after(0.16, keys.away(angle, 110)),
      [0, -10],
      0.8,
      i * 50,
    ]),
  ]);

/**
 * The dragon lands at 0.17 of 0.7 seconds, about 0.12, and its ripple and bolts wait until 0.16 to
 * match; move these together. The ghost hand's fingers close 0.01 apart, the first at 0.55.
 * Snowflakes scatter without chance: i * 47 wrapped at 132 gives -66, -19, 28, then -57. The drums
 * dip in turn, a fifth of the loop apart, and are sorted so that near ones cover far ones. In
 * starHole the outward track is multiplied by 1 - at, so a star sent to 80 gets about 37 out, then
 * 24, and ends back at the middle.
 */
export const feats = {
  thunderDragon: together({ a1: dive('#5fb87a', '#e6f7a8', 0.7), a2: dive('#f0b23a', '#fff3c0', 0.95) }),
  /** A hand comes out of the ground and grabs whoever stands there. */
  ghostHand: burst(1.1, [
    [lying(light(oval(0, 0, 84), '#4a2a6a', 0.7)), [
      { at: 0, wide: 0.1, high: 0.1 },
      { at: 0.2 },
      { at: 0.85 },
      { at: 1, wide: 0.1, high: 0.1 },
    ]],
    ...([[-44, 64, -13], [-15, 80, -4], [15, 78, 5], [43, 62, 14]] as const).map((
      [x, long, turn],
      i,
    ): Sprite => [
      place(form(strand([[0, 12], [0, -long * 0.5], [0, -long]], [27, 28, 24]), '#d9f0e6'), 0, 0, turn),
      [
        { at: 0, y: 120, high: 0.3, alpha: 0 },
        { at: 0.25, y: 0, by: 'snap' },
        { at: 0.45 },
        { at: 0.55 + i * 0.01, high: 0.45, by: 'fall' },
        { at: 0.8, high: 0.45 },
        { at: 1, y: 120, high: 0.3, alpha: 0 },
      ],
      [x, -66],
    ]),
    [
      join(
        form(strand([[-44, -14], [-70, -34], [-78, -58]], [30, 27, 22]), '#d9f0e6'),
        form(
          blob([[-50, 12], [-58, -40], [-40, -72], [0, -78], [42, -72], [56, -40], [48, 12], [0, 18]]),
          '#d9f0e6',
        ),
        stroke(curve([-30, -34], [-6, -26], [24, -38]), 4, '#a9cfc0'),
      ),
      [
        { at: 0, high: 0 },
        { at: 0.25, high: 1.06, by: 'snap' },
        { at: 0.35 },
        { at: 0.8 },
        { at: 1, high: 0 },
      ],
      [0, 6],
    ],
  ]),
  fireWheel: lasting(0.5, [[
    lying(
      join(
        stroke(oval(0, 0, 104), 22, '#f4662f'),
        stroke(oval(0, 0, 104), 8, '#ffd24a'),
        ...Array.from({ length: 9 }, (_, i) => place(place(bits.flame(), 0, -92, 24, 0.9), 0, 0, i * 40)),
        ...[0, 60, 120].map((turn) => place(stroke('M0 -92V92', 12, '#c4503a'), 0, 0, turn)),
      ),
    ),
    keys.spin(),
  ]]),
  snowCloud: lasting(2, [
    [
      join(
        form(
          blob([
            [-84, -176],
            [-74, -206],
            [-36, -214],
            [-4, -234],
            [38, -216],
            [76, -208],
            [86, -178],
            [40, -166],
            [-40, -166],
          ]),
          '#c4cede',
        ),
        ...[-18, 16].map((x) => stroke(curve([x - 7, -192], [x, -188], [x + 7, -192]), 4)),
      ),
      [{ at: 0, x: -5 }, { at: 0.5, x: 5 }, { at: 1, x: -5 }],
    ],
    ...Array.from(
      { length: 7 },
      (_, i): Sprite => [bits.flake(), later(keys.sink(150), i / 7), [-66 + (i * 47) % 132, -156], 0.66],
    ),
  ]),
  cleanse: burst(0.9, [
    [behind(beam(60, 330, '#e6fbff')), [
      { at: 0, wide: 0.1 },
      { at: 0.25, by: 'snap' },
      { at: 0.7 },
      { at: 1, wide: 0.1, alpha: 0 },
    ]],
    ripple('#ffffff', 0, 8),
    ...Array.from({ length: 6 }, (_, i): Sprite => [
      bits.twinkle(i % 2 ? '#ffffff' : '#bff0ff', 15),
      keys.after(i * 0.07, keys.rise(180)),
      [
        -60 + i * 24,
        -10,
      ],
    ]),
  ]),
  thunderDrums: together({
    'appear loop': lasting(2.4, [
      [lying(stroke(oval(0, 0, 104), 6, '#8fd8ff')), keys.pulse(0.05)],
      ...around(5, (angle, i): Sprite => [
        drumPad,
        later([
          { at: 0 },
          { at: 0.08, high: 0.7, wide: 1.15 },
          { at: 0.2, high: 1.1 },
          { at: 0.3 },
          { at: 1 },
        ], i / 5),
        [circle(angle, 104)[0], circle(angle, 104)[1] - 14],
      ], -90).sort(backToFront),
    ]),
    'animation skill': burst(0.5, [
      [
        form(
          soft([
            [-10, -300],
            [20, -300],
            [2, -180],
            [24, -186],
            [-4, 4],
            [0, -110],
            [-20, -104],
            [-4, -190],
            [-22, -184],
          ], 3),
          '#8fd8ff',
        ),
        [
          { at: 0, alpha: 0 },
          { at: 0.1, by: 'cut' },
          { at: 0.3, wide: -1, by: 'cut' },
          { at: 0.6 },
          { at: 0.8, wide: 0.1, alpha: 0 },
          { at: 1, alpha: 0 },
        ],
      ],
      [bits.flash('#8fd8ff', 7, '#ffffff'), keys.after(0.1, keys.pop(1.1))],
      ripple('#dff3ff', 0.1, 7),
    ]),
  }),
  starHole: together({
    a1: burst(0.4, [
      [
        lying(
          join(
            light(oval(0, 0, 88), '#3a2a6a'),
            stroke(oval(0, 0, 88), 9, '#b79af0'),
            light(oval(0, 0, 56), '#22174a'),
            ...[0, 72, 144, 216, 288].map((angle) => place(bits.twinkle('#fff3b0', 17), ...polar(angle, 60))),
          ),
        ),
        [
          { at: 0, wide: 0.1, high: 0.1 },
          { at: 0.3, by: 'spring' },
          { at: 0.75, turn: 10 },
          { at: 1, wide: 0, high: 0 },
        ],
      ],
      ...around(4, (angle): Sprite => [
        bits.twinkle('#e9d6ff', 14),
        keys.after(
          0.3,
          keys.away(angle, 80).map((key) => ({
            ...key,
            x: (key.x ?? 0) * (1 - key.at),
            y: (key.y ?? 0) * (1 - key.at),
          })),
        ),
      ]),
    ]),
    a2: burst(0.6, [
      pinned(
        join(light(oval(0, -210, 82, 30), '#3a2a6a'), stroke(oval(0, -210, 82, 30), 8, '#b79af0')),
        [0, -210],
        [{ at: 0, wide: 0.1, high: 0.1 }, { at: 0.25, by: 'spring' }, { at: 0.7 }, { at: 1, alpha: 0 }],
      ),
      ...[-44, 0, 44].map((x, i): Sprite => [
        bits.twinkle('#fff3b0', 15),
        keys.after(0.2 + i * 0.08, keys.sink(180)),
        [x, -196],
      ]),
      ripple('#e9d2a4', 0.6, 8),
    ]),
  }),
} satisfies Record<string, Effect>;
