/** A few small things in the air around the splendid. */
import { type Art, blob, form, join, lightOf, oval, patch, place, soft, star, strand,
  stroke } from '../../board/index.ts';
import { drawer, light } from '../kit.ts';

/**
 * Scatters one small drawing over a handful of spots around the figure. Each entry of `airs` gives
 * `floating` a function that draws a single piece about 0, 0; `floating` calls it once for each
 * spot, moves, turns and sizes the result through `place`, and hands the joined pieces to `light`.
 * The size also reaches the drawing function, but the entries here leave it alone, as `place`
 * already gets it. Most entries use the index for variety: spots 1 and 3 get the second colour,
 * spots 0, 2 and 4 the first.
 */
const floating = (
  draw: (size: number, i: number) => Art,
  spots: [x: number, y: number, turn: number, size: number][] = [[-104, -118, -20, 1], [-84, -226, 24, 0.8], [
    98,
    -214,
    -30,
    0.9,
  ], [-122, -176, 50, 0.7], [112, -30, 12, 0.8]],
) => light(join(...spots.map(([x, y, turn, size], i) => place(draw(size, i), x, y, turn, size))));

export const airs = drawer()({
  petals: (colour) =>
    floating((_, i) =>
      form(
        blob([[0, 12], [-11, -2], [-6, -13], [0, -9], [6, -13], [11, -2]]),
        i % 2 ? lightOf(colour) : colour,
        3,
      )
    ),
  sparks: (colour) =>
    floating((_, i) => form(soft(star(0, 0, 17, 5, 4), 1), i % 2 ? lightOf(colour) : colour, 2.8)),
  shards: (colour) =>
    floating((_, i) => form(soft([[0, -17], [9, 0], [0, 17], [-9, 0]], 2), i % 2 ? '#ffffff' : colour, 3)),
  embers: (colour) =>
    floating((_, i) =>
      form(blob([[-9, 8], [-10, -4], [0, -19], [10, -3], [8, 9], [0, 12]]), i % 2 ? '#ffb13c' : colour, 3)
    ),
  feathers: (colour) => floating((_, i) =>
    join(
      form(strand([[0, 17], [-2, 0], [4, -19]], [4, 14, 3]), i % 2 ? lightOf(colour) : colour, 3),
      stroke('M0 14L1 -10', 2),
    )
  ),
  // The stem is stroked twice along one path, 9 wide below and 4.5 wide on top, which leaves a rim
  // of 2.25 on either side.
  notes: (colour) => floating((_, i) =>
    join(
      stroke('M4 8V-16L17 -11', 9),
      form(oval(-2, 9, 9, 7), i % 2 ? lightOf(colour) : colour, 3),
      stroke('M4 8V-16L17 -11', 4.5, i % 2 ? lightOf(colour) : colour),
    )
  ),
  // Ink keeps its one colour; the odd drops differ only by the thinner 2 in place of 3.
  ink: (colour) =>
    floating((_, i) =>
      form(blob([[0, -17], [8, 0], [7, 11], [0, 15], [-7, 11], [-8, 0]]), colour, i % 2 ? 2 : 3)
    ),
  bubbles: (colour) =>
    floating(() => join(form(oval(0, 0, 12), colour, 3), patch(oval(4, -4, 3), '#ffffff'))),
  chillies: (colour) => floating((_, i) =>
    join(
      form(strand([[0, -12], [6, 0], [-4, 16]], [12, 12, 2]), i % 2 ? '#f2922a' : colour, 3),
      stroke('M0 -13L-4 -20', 4, '#5fa04a'),
    )
  ),
  snow: (colour) => floating(() => stroke('M-12 0H12M-6 -10L6 10M6 -10L-6 10', 5, colour)),
});

export type Air = keyof typeof airs;
