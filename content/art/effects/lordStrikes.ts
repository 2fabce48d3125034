/** The lord's skills that hurt, each with the moments at which it strikes. The ground is at 0, 0. */
import { form, join, type Key, oval, patch, place, type Point, soft, star, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { around, backToFront, behind, burst, type Effect, lasting, lying, type Sprite,
  still } from './effect.ts';
import { rain, scorch, shock } from './ground.ts';
import { keys, polar } from './keys.ts';
import { light } from './light.ts';
import { whirlwind } from './wind.ts';

/**
 * The shaft is drawn twice, 13 wide and then 6 wide in wood, which leaves an edge of 3.5 on either
 * side. The arrow stands on 0, 0 with its feathers at the top, so the lean of 14 degrees turns it
 * about the spot where it sticks and does not shift that spot.
 */
const stuckArrow = place(
  join(
    stroke('M0 -60V-6', 13),
    stroke('M0 -60V-6', 6, '#c98a4f'),
    form(soft([[-11, -70], [0, -58], [11, -70], [9, -44], [0, -50], [-9, -44]], 2), '#e2483a', 3),
  ),
  0,
  0,
  14,
);
/**
 * Width stretches the bolt sideways only; its heights stay as they are. The lowest point, -6, 4,
 * is not multiplied, so the wide glow at 1.5 and the bolt at 1 strike the same place. At 1.5 the
 * top edge runs from -12 to 30 instead of -8 to 20.
 */
const lightning = (width: number) =>
  soft([
    [-8 * width, -330],
    [20 * width, -330],
    [4 * width, -220],
    [26 * width, -226],
    [0, -110],
    [20 * width, -116],
    [-6, 4],
    [-4 * width, -90],
    [-22 * width, -84],
    [-2 * width, -200],
    [-24 * width, -194],
  ], 3);

/**
 * Each stroke runs right through the centre with a chevron at both ends, so three turns of 60
 * degrees give six arms. The pale stars come first to lie beneath the lines. The arms reach 290,
 * and frostField stretches the height by 1.4, which takes an upright arm to 406, beyond the
 * furthest shard.
 */
const frost = join(
  light(soft(star(0, 0, 330, 286, 16), 22), '#dff6ff', 0.55),
  light(soft(star(0, 0, 240, 200, 14, 0.2), 18), '#bfeeff', 0.45),
  ...[0, 60, 120].map((turn) =>
    place(stroke('M0 -290V290M-40 -210L0 -160L40 -210M-40 210L0 160L40 210', 9, '#ffffff'), 0, 0, turn)
  ),
);
/**
 * Offsets from the middle of the field, from which frostField works out more than the place. The
 * distance sets the start: -90, 90 is about 127 away and starts at 0.17, while -120, -330 is about
 * 351 away and starts at 0.295, just before the hit at 0.3. A point much further out would sprout
 * after the blow. The x gives the lean, so 220 tilts by 13.2 degrees, and the position in the list
 * gives the size, 44, 54 or 64 in turn, so reordering changes the sizes.
 */
const iceAt: Point[] = [
  [-120, -330],
  [150, -270],
  [-210, -90],
  [40, -130],
  [220, 10],
  [-90, 90],
  [130, 210],
  [-170, 270],
  [20, 350],
];
/**
 * Only the height grows, past its full size to 1.2 and back, so the ice shoots up without
 * widening. All the shards share these keys and differ in the start that frostField hands to
 * keys.after.
 */
const sprouting: Key[] = [
  { at: 0, high: 0 },
  { at: 0.2, high: 1.2, by: 'snap' },
  { at: 0.8 },
  { at: 1, high: 0.3, alpha: 0 },
];

/**
 * The hits are tied to the pictures by number alone, so a change of timing has to be made in both.
 * The waves of arrowRain set out 0.2 apart, and so do its hits at 0.25, 0.45 and 0.65. Each wave
 * also shifts the same six points: 90, -50 lands at 70, -130 in the first and at 124, -70 in the
 * third. In meteor the value 0.36 is shared by the landing, the scorch, the shock, both flashes
 * and the hit. The swords of swordSky are sorted back to front because they stand in a ring and
 * the near ones must cover the far ones.
 */
export const lordStrikes = {
  arrowRain: burst(
    1.6,
    [0, 1, 2].flatMap((wave) =>
      rain(
        stuckArrow,
        ([[-150, -20], [90, -50], [-40, 24], [160, 30], [20, 60], [-110, 60]] as Point[]).map((
          [x, y],
        ): Point => [
          x + wave * 27 - 20,
          y * 2.2 + wave * 30 - 20,
        ]),
        330,
        0.25,
        0.4,
      ).map(([art, own = still, at]): Sprite => [art, keys.after(wave * 0.2, own), at])
    ),
    [0.02, 'sound_wanjian'],
    [0.25, 'hit'],
    [0.45, 'hit'],
    [0.65, 'hit'],
  ),
  thunder: burst(
    0.55,
    [
      scorch('#4a3a7a', 0.15),
      [light(lightning(1.5), '#fff3a0', 0.45), [
        { at: 0, alpha: 0 },
        { at: 0.1, by: 'cut' },
        { at: 0.6 },
        { at: 0.8, alpha: 0 },
        { at: 1, alpha: 0 },
      ]],
      [form(lightning(1), '#ffe94a'), [
        { at: 0, alpha: 0 },
        { at: 0.1, by: 'cut' },
        { at: 0.24, wide: -1, by: 'cut' },
        { at: 0.4, by: 'cut' },
        { at: 0.55 },
        { at: 0.72, wide: 0.1, alpha: 0 },
        { at: 1, alpha: 0 },
      ]],
      shock('#fff3a0', 0.12, 70),
      [bits.flash('#ffe94a', 8, '#ffffff'), keys.after(0.12, keys.pop(1.3))],
      ...around(
        5,
        (angle, i): Sprite => [bits.bolt(), keys.after(0.15, keys.away(angle, 96)), [0, -6], 0.6, i * 50],
        190,
      ),
    ],
    [0.1, 'hit'],
    [0.02, 'sound_shandian'],
  ),
  meteor: burst(
    0.9,
    [
      scorch('#5a2a2a', 0.36),
      [
        join(
          light(soft([[0, 0], [180, -300], [120, -320], [-34, -22]], 20), '#ff9a3c', 0.55),
          light(soft([[0, -6], [140, -250], [112, -260], [-16, -18]], 14), '#ffe27a', 0.8),
          form(
            soft([[-38, 10], [-30, -26], [2, -40], [34, -24], [40, 12], [12, 38], [-22, 34]], 13),
            '#8a5a58',
          ),
          patch(oval(-10, 4, 10, 8), '#ff9a3c'),
          patch(oval(14, -10, 7, 6), '#ffc93f'),
        ),
        [
          { at: 0, x: 210, y: -370 },
          { at: 0.36, y: -20, by: 'fall' },
          { at: 0.37, alpha: 0, by: 'cut' },
          { at: 1, alpha: 0 },
        ],
      ],
      shock('#ffd9a0', 0.36),
      [form(soft(star(0, -16, 116, 70, 10), 12), '#f4662f'), keys.after(0.36, keys.pop(1, 0.2))],
      [form(soft(star(0, -16, 74, 46, 9), 9), '#ffc93f', 3), keys.after(0.36, keys.pop(1, 0.1))],
      ...around(7, (angle): Sprite => [
        bits.stone('#8a5a58', 13),
        keys.after(0.38, keys.away(angle, 130, 260, 60)),
        [0, -20],
      ], 186),
    ],
    [0.36, 'hit'],
    [0.02, 'sound_huoqiu'],
  ),
  /** Seen from straight above, unlike all else on the ground: it has the whole field to cover. */
  frostField: burst(
    1.4,
    [
      [behind(frost), [
        { at: 0, wide: 0.05, high: 0.05 },
        { at: 0.4, high: 1.4, by: 'snap' },
        { at: 0.7, high: 1.4 },
        { at: 1, high: 1.4, alpha: 0 },
      ]],
      ...iceAt.map((at, i): Sprite => [
        bits.shard('#c9f2ff', 44 + i % 3 * 10),
        keys.after(0.1 + Math.hypot(...at) / 1800, sprouting),
        at,
        0.9,
        at[0] * 0.06,
      ]),
    ],
    [0.02, 'sound_bingdong'],
    [0.3, 'hit'],
  ),
  whirl: lasting(1, whirlwind(8, 24), { events: [[0.02, 'sound_feng'], [0.5, 'hit']] }),
  iceStar: burst(
    0.6,
    [
      [bits.flash('#8fdcf7', 6, '#ffffff'), keys.pop(1.7, 0.1), [0, -20]],
      ...around(
        8,
        (angle): Sprite => [bits.shard('#d5f5ff', 40), keys.away(angle, 96), [0, -20], 1, angle + 90],
      ),
    ],
    [0.1, 'hit'],
  ),
  swordSky: burst(
    1.5,
    [
      [
        lying(
          join(
            stroke(oval(0, 0, 170), 8, '#ffe27a'),
            stroke(oval(0, 0, 130), 5, '#fff8dc'),
            stroke(soft(star(0, 0, 168, 84, 8), 2), 5, '#ffe27a'),
          ),
        ),
        [
          { at: 0, wide: 0.2, high: 0.2, turn: -60, alpha: 0 },
          { at: 0.25, by: 'snap' },
          { at: 0.85, turn: 10 },
          { at: 1, turn: 20, alpha: 0 },
        ],
      ],
      ...around(10, (angle, i): Sprite => [
        place(bits.blade(i % 2 ? '#cfe6ff' : '#ffe9b0'), 0, 0, 180),
        [
          { at: 0, y: -330, alpha: 0 },
          { at: 0.06 + i * 0.005, y: -310 },
          { at: 0.2, by: 'fall' },
          { at: 0.8 },
          { at: 1, alpha: 0 },
        ],
        polar(angle, 150, i % 2 ? 250 : 90),
        1.1,
      ]).sort(backToFront),
    ],
  ),
} satisfies Record<string, Effect>;
