/** Damage that goes on. */
import { type Art, blob, form, join, place, soft, star, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { type Effect, lasting, lying, type Sprite } from './effect.ts';
import { keys, later } from './keys.ts';
import { light } from './light.ts';

/**
 * Makes the looping marks of burning, bleeding, poison and chains, each a list of sprites given to
 * `lasting`. Copies of one art share a track but are shifted along it, so that they do not move in
 * step. `rising` does this by dividing the index by the number of spots: four bubbles start at 0,
 * 0.25, 0.5 and 0.75. It also flips the sign of the sway from one spot to the next.
 */
const rising = (
  art: Art,
  spots: [x: number, y: number, size: number][],
  height: number,
  sway = 6,
): Sprite[] =>
  spots.map(([x, y, size], i) => [
    art,
    later(keys.rise(height, i % 2 ? sway : -sway), i / spots.length),
    [x, y],
    size,
  ]);
/**
 * Each entry is x, y and size. Left and right alternate, and `rising` picks the sign of the sway
 * by index, so the left bubbles get the negative one; another order would change that pairing.
 */
const sides: [number, number, number][] = [[-54, -6, 1], [52, -14, 0.85], [-40, -20, 0.8], [42, 2, 1.05]];

/**
 * In `chained`, `side` mirrors everything: the chains sit at y -49 and -23 and turn by -20 and 20,
 * so they cross. Links lie 25 apart and rise by 3 for each step from the middle, which bends the
 * chain.
 */
export const wounds = {
  /** Small flames at the feet, which leave the face and the health bar free. */
  burn: lasting(0.6, [
    ...([[-34, 6, 0.5], [30, 8, 0.56], [0, 14, 0.42]] as const).map(([x, y, size], i): Sprite => [
      bits.flame(),
      keys.flicker(0.2 + i * 0.31),
      [x, y],
      size,
    ]),
    ...rising(bits.ember(), [[-44, -20, 0.9], [42, -10, 0.8]], 50),
  ]),
  bleed: lasting(1, [
    [lying(light(soft(star(0, 0, 50, 36, 7), 12), '#b8303a', 0.75))],
    ...([[-52, -70, 0.9], [54, -84, 0.8], [46, -36, 0.9]] as const).map(([x, y, size], i): Sprite => [
      bits.drop('#e2402f'),
      later(keys.sink(54), i * 0.31),
      [x, y],
      size,
    ]),
    [
      bits.feather(),
      later([
        { at: 0, alpha: 0 },
        { at: 0.15, turn: -20 },
        { at: 0.5, x: -14, y: 34, turn: 30 },
        { at: 0.85, x: 4, y: 66, turn: -20 },
        { at: 1, y: 76, alpha: 0 },
      ], 0.3),
      [-50, -70],
      0.9,
    ],
  ]),
  poison: lasting(1.2, [
    [lying(light(soft(star(0, 0, 74, 60, 9), 14), '#7fb83a', 0.8)), keys.pulse(0.06)],
    ...rising(bits.bubble('#a7d65a', 11), sides, 84, 9),
    [
      join(
        form(blob([[-7, 0], [7, 0], [9, 20], [0, 29], [-9, 20]]), '#a7d65a', 3),
        stroke('M0 4V16', 3, '#6f9a3a'),
      ),
      [{ at: 0, high: 0.9 }, { at: 0.5, high: 1.25 }, { at: 1, high: 0.9 }],
      [0, -42],
      0.8,
    ],
  ]),
  chained: lasting(
    1,
    [-1, 1].map((side): Sprite => [
      join(
        ...[-2, -1, 0, 1, 2].map((i) => place(bits.link('#ff9a4a'), i * 25, Math.abs(i) * -3, side * i * 4)),
      ),
      [{ at: 0, wide: 1 }, { at: 0.5, wide: 0.93 }, { at: 1, wide: 1 }],
      [0, side * 13 - 36],
      1,
      side * 20,
    ]),
  ),
} satisfies Record<string, Effect>;
