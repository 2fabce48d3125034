/** Marks of those who are helped. Red and gold rise from below. */
import { blob, curve, drawn, form, join, oval, patch, place, soft, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { around, burst, type Effect, lasting, pinned, type Sprite } from './effect.ts';
import { keys, later } from './keys.ts';
import { light } from './light.ts';
import { broadSword, glowRing } from './marks.ts';

/**
 * `untouchable` uses this outline three times: as a faint fill, then, above the tiles, as a stroke
 * of 12 and one of 6.4. The stroke has to come after the tiles to cover their ends. The bottom row
 * of tiles spans -80 to 80 and the top row has only three, so a narrower dome would let them stick
 * out.
 */
const dome = soft([[-82, 10], [-84, -62], [-56, -122], [0, -148], [56, -122], [84, -62], [82, 10]], 22);
/** Rows of half rounds, like a roof. */
const tiles = join(
  ...[0, 1, 2, 3].flatMap((row) =>
    [-2, -1, 0, 1, 2].slice(row > 2 ? 1 : 0, row > 2 ? 4 : 5).map((i) =>
      stroke(`M${i * 32 - 16 + (row % 2) * 4} ${-20 - row * 30}q16 19 32 0`, 4.4, '#ffe27a')
    )
  ),
);
/**
 * Only the outline and its highlights pulse; the faint fill stands still. The pin is the centre of
 * the oval, so the swelling spreads evenly and does not start from the feet at 0. Moving the oval
 * means moving the pin too.
 */
const bubble = (colour: string, pale: string): Sprite[] => [
  [light(oval(0, -64, 80, 84), colour, 0.18)],
  pinned(
    join(
      stroke(oval(0, -64, 80, 84), 7, colour),
      stroke(oval(0, -64, 80, 84), 3, pale),
      stroke(curve([42, -132], [66, -104], [73, -74]), 9, '#ffffff'),
      light(oval(-50, -20, 8, 5), '#ffffff', 0.8),
    ),
    [0, -64],
    keys.pulse(0.025),
  ),
];
/**
 * One drawing shared by the four sprites of `defence`, which start their orbit at 0, 0.25, 0.5 and
 * 0.75 and so stay evenly spaced.
 */
const plate = join(
  form(soft([[-16, -24], [16, -24], [15, 12], [0, 26], [-15, 12]], 5), '#9aa6b5', 3),
  patch(oval(5, -10, 4, 7), '#ffffff', 0.7),
);

/**
 * What repeats has to end as it began, or it jumps: the heel wings return to their first turn and
 * height, and the tiles to alpha 0.9. Copies of a mark are spread by phase, such as fifths of the
 * orbit in `speedUp` or half a round for the second chevron of `attackUp`. `healed` is a burst and
 * plays through once, its five signs starting 0.08 apart.
 */
export const boons = {
  heelWings: lasting(
    0.3,
    [-1, 1].map((side): Sprite => [
      {
        rim: '',
        paint: `<g transform="scale(${side} 1)">${
          drawn(
            form(
              blob([[0, 6], [14, -24], [44, -40], [40, -22], [54, -18], [38, -4], [44, 6], [20, 12]]),
              '#fff6e6',
              3,
            ),
          )
        }</g>`,
      },
      [
        { at: 0, turn: side * -14, high: 1 },
        { at: 0.5, turn: side * 22, high: 0.66 },
        { at: 1, turn: side * -14, high: 1 },
      ],
      [side * 34, 0],
      0.8,
    ]),
  ),
  speedUp: lasting(0.9, [
    glowRing('#ffcf4a', '#fffbe6'),
    ...around(5, (_, i): Sprite => [
      place(bits.chevron(i % 2 ? '#ffcf4a' : '#ffe79a'), 0, 0, 90),
      keys.orbit(76, 28, i / 5),
      [
        0,
        0,
      ],
      0.74,
    ]),
  ]),
  attackUp: lasting(1.2, [
    glowRing('#e2402f', '#ffd24a'),
    [
      broadSword('#ff7a5a'),
      [
        { at: 0, y: 10, alpha: 0, high: 0.4 },
        { at: 0.25, y: -18 },
        { at: 0.7, y: -46 },
        { at: 1, y: -66, alpha: 0 },
      ],
      [68, -30],
      0.66,
    ],
    ...([[-60, -30, 0.72], [-48, -8, 0.6]] as const).map(([x, y, size], i): Sprite => [
      bits.chevron('#ff7a4a'),
      later(keys.rise(60), i * 0.5),
      [x, y],
      size,
    ]),
  ]),
  defence: lasting(1.8, [
    glowRing('#9aa6b5', '#ffffff'),
    ...[0, 1, 2, 3].map((i): Sprite => [plate, keys.orbit(82, 22, i / 4), [0, -40], 0.9]),
  ]),
  untouchable: lasting(1.4, [
    [light(dome, '#ffd24a', 0.18)],
    [tiles, [{ at: 0, alpha: 0.9 }, { at: 0.5, alpha: 0.55 }, { at: 1, alpha: 0.9 }]],
    [join(
      stroke(dome, 12),
      stroke(dome, 6.4, '#ffcf4a'),
      stroke(curve([40, -130], [62, -100], [72, -66]), 8, '#ffffff'),
      form(oval(0, -150, 10), '#ffcf4a', 3),
    )],
  ]),
  shield: lasting(1.6, bubble('#5fa9e6', '#e6f6ff')),
  healed: burst(
    0.9,
    ([[-46, -10, 1], [50, -22, 1.15], [-26, -50, 0.8], [30, -60, 0.7], [2, -2, 0.9]] as const).map((
      [x, y, size],
      i,
    ): Sprite => [
      bits.plus(),
      keys.after(i * 0.08, keys.rise(100)),
      [x, y],
      size,
    ]),
  ),
} satisfies Record<string, Effect>;
