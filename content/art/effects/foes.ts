/** What the enemies do, and how they arrive. Violet and smoke: one knows at once who is to blame. */
import { curve, form, join, oval, patch, type Point, soft, star, strand, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { together } from './combine.ts';
import { around, backToFront, behind, burst, type Effect, lasting, lying, type Sprite } from './effect.ts';
import { keys, later, polar } from './keys.ts';
import { light } from './light.ts';
import { swaying, whirlwind, windRing } from './wind.ts';

/**
 * Draws the clips of enemy skills and arrivals as sprites, each with a keyed track and a place
 * around 0, 0. One-time events such as arrival, rockRain and tossed are bursts whose parts start
 * one after another by way of keys.after; standing states such as fireRing and eightGates are
 * loops whose parts run the same track from different starting shares. Depth is made by hand:
 * parts on the far side are marked behind or sorted back to front, so that a figure can stand
 * among them. The rock, the steam and the gates are drawn once up here and reused below.
 */
const burningRock = join(
  light(soft([[0, 0], [130, -220], [84, -234], [-28, -18]], 18), '#ff9a3c', 0.55),
  form(soft([[-30, 8], [-24, -20], [2, -32], [28, -18], [32, 10], [10, 30], [-18, 26]], 11), '#8a5a58'),
  patch(oval(-8, 4, 8, 6), '#ff9a3c'),
  patch(oval(11, -8, 6, 5), '#ffc93f'),
);
/**
 * The order is the order of the strikes, a tenth of the clip apart. Keep to ten spots at most: an
 * eleventh would start at 1, where keys.after has no time left to give.
 */
const spots: Point[] = [
  [-170, -300],
  [150, -380],
  [-30, -60],
  [190, 60],
  [-190, 130],
  [60, 260],
  [-120, 380],
];
/** Steam has no outline: it is hot air and a little shade. */
const steamJet = join(
  light(strand([[0, 6], [2, -50], [-2, -110]], [14, 40, 60]), '#ffffff', 0.5),
  ...([[-14, -92, 24], [16, -104, 26], [0, -128, 28], [-18, -146, 17], [20, -148, 16]] as const).flatMap((
    [x, y, size],
  ) => [
    light(oval(x - 3, y + 4, size), '#d9deea', 0.6),
    light(oval(x, y, size), '#ffffff', 0.85),
  ]),
);
/**
 * Even gates are gold and odd ones violet, so the colours alternate all the way round only while
 * their number is even. Glow and outline repeat the same points and must be changed together.
 */
const gate = (i: number) =>
  join(
    light(soft([[-19, 8], [-19, -56], [0, -70], [19, -56], [19, 8]], 5), i % 2 ? '#c9b0ff' : '#ffe79a', 0.6),
    stroke(soft([[-19, 8], [-19, -56], [0, -70], [19, -56], [19, 8]], 5), 5, i % 2 ? '#8a5ae0' : '#f0a83c'),
    stroke('M-8 -34H8M-8 -20H8', 5, '#ffffff'),
  );

/**
 * In arrival, i % 4 is 0 for the first and last cloud, so the two outer ones are small and in
 * front while the middle three rise behind. The jets of steamDome start 0.08 apart and then slide
 * by -x, so those placed at -46 and 46 both end at 0 and merge. In fireRing an angle above 180 is
 * the upper, far half, because y grows downward. The gates of eightGates follow one orbit an
 * eighth of a turn apart; another number of gates needs the same divisor changed.
 */
export const foes = {
  arrival: burst(0.9, [
    [
      lying(
        join(
          light(oval(0, 0, 96), '#3a1c48', 0.85),
          stroke(oval(0, 0, 96), 9, '#b95fd0'),
          stroke(soft(star(0, 0, 78, 40, 5), 2), 6, '#b95fd0'),
        ),
      ),
      [
        { at: 0, wide: 0.1, high: 0.1 },
        { at: 0.3, by: 'snap' },
        { at: 0.75, turn: 8 },
        { at: 1, wide: 0.2, high: 0.2, alpha: 0 },
      ],
    ],
    ...Array.from({ length: 5 }, (_, i): Sprite => [
      i % 4 ? behind(bits.cloud('#7a4a94')) : bits.cloud('#b08ac8'),
      keys.after(0.1 + i * 0.06, keys.rise(i % 4 ? 120 : 40, i % 2 ? 8 : -8)),
      [-72 + i * 36, i % 4 ? -10 : 10],
      i % 4 ? 0.9 : 0.66,
    ]),
    ...[-66, 62].map((x, i): Sprite => [
      bits.feather(i % 2 ? '#fff1d6' : '#c98ad0'),
      keys.after(0.25, keys.rise(110, i % 2 ? 16 : -16)),
      [x, -20],
    ]),
  ]),
  rockRain: burst(
    1.6,
    spots.flatMap(([x, y], i): Sprite[] => {
      // The later a rock starts, the faster it falls, since keys.after squeezes its whole track
      // into what is left: the first takes 0.3 of the clip, the last, from 0.6, only 0.12.
      const start = i * 0.1;
      // The flash repeats the sum that keys.after does for the landing key: for the fourth rock,
      // 0.3 + 0.3 * 0.7 = 0.51, the moment it touches the ground. Change the 0.3 in both. The rock
      // is cut away at 0.31, so it never lies under its own flash. It comes from 190, -340, up and
      // to the right, the side its fiery trail is drawn on.
      return [
        [
          burningRock,
          keys.after(start, [
            { at: 0, x: 190, y: -340 },
            { at: 0.3, by: 'fall' },
            { at: 0.31, alpha: 0, by: 'cut' },
            { at: 1, alpha: 0 },
          ]),
          [x, y],
        ],
        [bits.flash('#f4662f', 9, '#ffd24a'), keys.after(start + 0.3 * (1 - start), keys.pop(1.3)), [x, y]],
      ];
    }),
  ),
  steamDome: together({
    a1: burst(
      0.9,
      [-46, 0, 46].map((x, i): Sprite => [
        steamJet,
        [
          { at: 0, high: 0, wide: 0.5 },
          { at: 0.15 + i * 0.08, high: 0, wide: 0.5 },
          { at: 0.4 + i * 0.08, high: 1.15, by: 'snap' },
          { at: 0.7, x: -x * 0.6, high: 0.9 },
          { at: 1, x: -x, high: 0.5, wide: 1.5, alpha: 0 },
        ],
        [x, 4],
      ]),
    ),
    a2: lasting(1.6, [
      [light(
        soft([[-90, 10], [-92, -70], [-56, -136], [0, -158], [56, -136], [92, -70], [90, 10]], 26),
        '#eef4f7',
        0.3,
      )],
      [join(
        stroke(
          soft([[-90, 10], [-92, -70], [-56, -136], [0, -158], [56, -136], [92, -70], [90, 10]], 26),
          5,
          '#ffffff',
        ),
        stroke(curve([44, -136], [70, -100], [80, -64]), 9, '#ffffff'),
      )],
      ...([[-66, -70, 0.6], [58, -84, 0.7], [-34, -122, 0.5]] as const).map(([x, y, size], i): Sprite => [
        bits.drop('#bfe4f0'),
        later(keys.sink(70), i / 3),
        [x, y],
        size,
      ]),
    ]),
  }),
  whirlwind: together({
    animation: lasting(0.7, whirlwind(5, 20)),
    a2: lasting(0.5, [0, 1, 2].map((i): Sprite => [windRing(4 + i * 0.5), swaying(i), [0, -14 - i * 40]])),
  }),
  tossed: burst(0.7, [
    ...[-30, 0, 30].map((x, i): Sprite => [
      bits.puff('#fff0d2', 22),
      [{ at: 0, wide: 0.5, high: 0.5 }, { at: 1, x: (i - 1) * 40, y: -20, alpha: 0, by: 'snap' }],
      [x, 0],
    ]),
    [
      join(
        form(soft([[-70, 8], [-58, -14], [58, -14], [70, 8]], 6), '#c4503f'),
        form(oval(0, -3, 12, 7), '#ffcf4a', 3),
      ),
      [
        { at: 0, y: 30, alpha: 0 },
        { at: 0.25, y: -46, by: 'snap' },
        { at: 0.5, y: -30 },
        { at: 1, y: 10, alpha: 0 },
      ],
    ],
  ]),
  fireRing: lasting(
    0.7,
    around(10, (angle, i): Sprite => [
      angle > 180 ? behind(bits.flame()) : bits.flame(),
      keys.flicker(i * 0.23),
      polar(angle, 96, 38),
      0.72,
    ]).sort(backToFront),
  ),
  starFall: lasting(1.2, [
    [lying(light(soft(star(0, 0, 86, 60, 9), 12), '#b79af0', 0.6)), keys.pulse(0.08)],
    [
      join(
        light(soft([[-16, -20], [24, -150], [52, -140], [20, -16]], 6), '#e9d6ff', 0.6),
        form(soft(star(0, -4, 38, 18, 5, 0.3), 6), '#ffe27a'),
      ),
      keys.pulse(0.07),
      [44, -20],
      0.9,
    ],
    ...around(3, (_, i): Sprite => [bits.twinkle('#fff6d0', 13), keys.orbit(78, 24, i / 3), [0, -20]]),
  ]),
  eightGates: lasting(
    4,
    Array.from({ length: 8 }, (_, i): Sprite => [gate(i), keys.orbit(112, 42, i / 8), [0, -8], 0.9]),
  ),
  burningGround: together({
    'appear loop': lasting(0.7, [
      [lying(light(soft(star(0, 0, 230, 190, 15), 22), '#6a2a24', 0.5))],
      ...([
        [-160, 0],
        [-90, -50],
        [0, -66],
        [96, -46],
        [164, 6],
        [-110, 44],
        [-30, 10],
        [52, 20],
        [110, 60],
        [10, 70],
      ] as Point[]).map((at, i): Sprite => [
        bits.flame(i % 2 ? '#ff8a3c' : '#f4662f'),
        keys.flicker(i * 0.19),
        at,
        0.8 + i % 3 * 0.2,
      ])
        .sort(backToFront),
    ]),
    a2: lasting(
      0.7,
      ([[-36, 0, 0.7], [36, 2, 0.76], [0, 10, 0.9]] as const).map(([x, y, size], i): Sprite => [
        bits.flame(),
        keys.flicker(i * 0.3),
        [x, y],
        size,
      ]),
    ),
  }),
} satisfies Record<string, Effect>;
