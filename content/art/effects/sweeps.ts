/** Blows that hit all who stand near; the ground is at 0, 0. */
import { bar, blob, curve, form, join, oval, palette, place, soft, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { around, backToFront, burst, type Effect, lying, painted, type Sprite } from './effect.ts';
import { keys, polar, repeated } from './keys.ts';
import { light } from './light.ts';
import { chips, circle, grow, ripple } from './prints.ts';

/**
 * Composes blows from rings of sprites, ground ripples and flying bits. Each entry gives `burst` a
 * clip length and a list of sprites, with `around` calling a maker once for each place on the
 * circle. The index passed to the maker staggers start times and varies sizes, while the angle
 * sets position and lean. Key times are fractions of a clip, so changing the length stretches the
 * whole blow. `volleys` is both the length of the sword clip and the number of repeats in it,
 * which keeps one volley at one unit of time.
 */
const fallingSword = (colour: string) => place(bits.blade(colour), 0, 0, 180);
/** The zone of the falling swords ends with its clip, so the clip must outlast it. */
const volleys = 6;
/**
 * Each sword hangs above its spot, drops and stays until 0.85, then fades. The index delays the
 * drop: the last of seven, with `i` 6, starts at 0.42 and lands at 0.6. The keys must stay in
 * rising order, and an `i` of 11 would already land at 0.85, on top of the next key.
 */
const sword = (angle: number, i: number): Sprite => [
  fallingSword('#bfe0ff'),
  repeated([
    { at: 0, y: -150, alpha: 0 },
    { at: 0.12 + i * 0.05, y: -140 },
    { at: 0.3 + i * 0.05, by: 'fall' },
    { at: 0.85 },
    { at: 1, alpha: 0 },
  ], volleys),
  circle(angle, 78),
  0.9,
];
/**
 * Shaft and point together run from -84 to 84. `twinHalberds` moves the art 40 to the right, so it
 * reaches from -44 to 124 and its point sweeps outside the red ring, whose outer edge is at 102.
 */
const halberd = join(
  bar('M-84 0H40', 8, '#5d2f2a'),
  form(soft([[36, -10], [84, 0], [36, 10]], 3), palette.steel, 3),
  form('M24 -8Q52 -44 10 -42Q26 -26 8 -6Z', palette.steel, 3),
);

/**
 * Flat rings are listed before the upright sprites that stand on them. In `coldWave` and
 * `fangWave` the x of a small `polar` is used as a turn, so a piece leans more the further it is
 * to the side: at most 18 for the shards and 24 for the fangs. `i % 3` gives the shards heights of
 * 40, 50 and 60 and delays of 0.2, 0.25 and 0.3. The two halberds start 180 apart and share their
 * keys, so they stay opposite through three full turns.
 */
export const sweeps = {
  swordCircle: burst(volleys, [[
    lying(stroke(oval(0, 0, 100), 8, '#bfe0ff')),
    repeated(keys.ring(0.15, 1.4), volleys),
  ], ...around(7, sword).sort(backToFront)]),
  orangeRing: burst(
    0.6,
    around(6, (angle, i): Sprite => [
      bits.sickle(44, 20, '#ff9a3c', '#fff0b0'),
      keys.after(i * 0.06, [
        { at: 0, wide: 0.3, high: 0.3 },
        { at: 0.4, by: 'snap' },
        { at: 1, alpha: 0, wide: 1.3, high: 1.3 },
      ]),
      [polar(angle, 76)[0], polar(angle, 40)[1] - 40],
      1,
      angle,
    ]),
  ),
  coldWave: burst(0.8, [
    ripple('#8fdcf7', 0, 18),
    ripple('#ffffff', 0.12, 8),
    ...around(9, (angle, i): Sprite => [
      bits.shard('#c9f2ff', 40 + i % 3 * 10),
      keys.after(0.2 + i % 3 * 0.05, [
        { at: 0, high: 0 },
        { at: 0.2, high: 1.2, by: 'snap' },
        { at: 0.7 },
        { at: 1, alpha: 0, high: 0.4 },
      ]),
      circle(angle, 104),
      1,
      polar(angle, 18)[0],
    ]),
  ]),
  starRing: burst(0.7, [
    ripple('#ffe27a', 0, 6),
    ...around(8, (angle, i): Sprite => [
      i % 2 ? bits.bolt('#8fd8ff') : bits.star(),
      keys.after(i * 0.03, grow),
      [
        circle(angle, 84)[0],
        circle(angle, 84)[1] - 26,
      ],
      0.8,
    ]),
  ]),
  trident: burst(0.7, [[
    join(
      form(
        blob([
          [-66, 10],
          [-70, -58],
          [-54, -108],
          [-38, -60],
          [-20, -36],
          [-14, -92],
          [0, -146],
          [14, -92],
          [20, -36],
          [38, -60],
          [54, -108],
          [70, -58],
          [66, 10],
          [0, 18],
        ]),
        '#e9f8ff',
      ),
      light(
        blob([[-46, 4], [-46, -40], [-20, -12], [0, -64], [20, -12], [46, -40], [46, 4], [0, 10]]),
        '#8fd4ee',
      ),
    ),
    [
      { at: 0, high: 0 },
      { at: 0.3, high: 1.15, by: 'snap' },
      { at: 0.55, high: 0.95 },
      { at: 0.75 },
      { at: 1, high: 0.2, alpha: 0 },
    ],
  ], ...chips(bits.drop('#8fd4ee'), 6, 96, 0.25)]),
  fangWave: burst(0.7, [
    ripple('#e2402f', 0, 20),
    ripple('#ff9a6a', 0.12, 8),
    ...around(10, (angle, i): Sprite => [
      form(soft([[-12, 6], [0, -34], [12, 6]], 3), '#fff0d2', 3),
      keys.after(0.12, [
        { at: 0, high: 0 },
        { at: 0.3, high: 1.2, by: 'snap' },
        { at: 0.75 },
        { at: 1, high: 0, alpha: 0 },
      ]),
      circle(angle, 92),
      0.8 + i % 2 * 0.3,
      polar(angle, 24)[0],
    ]),
  ]),
  twinHalberds: burst(0.7, [
    [lying(join(stroke(oval(0, 0, 92), 20, '#e2402f'), stroke(oval(0, 0, 92), 6, '#ffd9a0'))), [
      { at: 0, wide: 0.3, high: 0.3 },
      { at: 0.3, by: 'snap' },
      { at: 0.8 },
      { at: 1, wide: 1.2, high: 1.2, alpha: 0 },
    ]],
    ...[0, 180].map((turn): Sprite => [
      painted(place(halberd, 40, 0).paint),
      [{ at: 0, turn: 0 }, { at: 0.85, turn: 900, by: 'even' }, { at: 1, turn: 1080, alpha: 0, by: 'even' }],
      [0, -54],
      1,
      turn,
    ]),
  ]),
  /** The print that it leaves, and the ground that jumps. */
  anchor: burst(0.7, [
    ripple('#e9d2a4'),
    [
      lying(
        stroke(
          `M0 96V-70M-34 -40H34${curve([-76, 34], [-54, 82], [0, 100], [54, 82], [76, 34])}`,
          18,
          '#7a4a32',
        ),
      ),
      [{ at: 0, wide: 0.7, high: 0.7 }, { at: 0.15, by: 'snap' }, { at: 0.6 }, { at: 1, alpha: 0 }],
      [0, 22],
    ],
    ...chips(bits.stone('#d9b99a', 11), 7, 120, 0.02),
  ]),
} satisfies Record<string, Effect>;
