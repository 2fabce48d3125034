/** What the titles' signs are made of. */
import { blob, box, form, join, mirrored, oval, patch, place, type Point, shadeOf, soft, star, strand,
  stroke } from '../../board/index.ts';
import { raised } from '../../icons/index.ts';
import { bothSides } from '../../icons/pieces.ts';

// ---- Plaques: all leave the same room for the words

const inset = (width: number, height: number, corner: number, cut = 0): Point[] => mirrored([
  [0, 7 - height],
  [width - cut, 7 - height],
  [width, 7 - height + corner],
  [width, 7 + height - corner],
  [width - cut, 7 + height],
  [0, 7 + height],
]);
/**
 * `width` and `height` are half sizes around 0, 7: the usual height of 22 gives a plaque from -15
 * to 29. The inner line is the same shape taken in by 6 on every side. `signOf` sets the words at
 * height 8, so a shift of the 7 would put them off the middle.
 */
export const board = (colour: string, line: string, { width = 88, height = 22, corner = 4, cut = 4 } = {}) =>
  join(
    form(soft(inset(width, height, corner, cut), 6), colour),
    stroke(soft(inset(width - 6, height - 6, corner, cut), 4), 2.4, line),
  );
/**
 * The places are fixed for a board of the usual size, 15 above and below its middle. On one of
 * width 78 they would sit across the edge.
 */
export const rivets = (colour: string) =>
  join(...[[-80, -8], [80, -8], [-80, 22], [80, 22]].map(([x, y]) => form(oval(x, y, 3.6), colour, 2.4)));
/**
 * The strokes keep mostly to the ends, where the words leave the wood bare.
 */
export const grain = (colour: string) => stroke('M-76 -2H-52M40 0H70M-64 17H-30M50 18H76', 2.4, colour);

// ---- Pieces for the jokes

export const feather = (x: number, y: number, turn: number, colour = '#fff3dc', size = 1) =>
  place(
    join(
      form(
        strand(
          [[0, 0], [0, -14], [0, -30]],
          [5, 13, 4],
        ),
        colour,
        3,
      ),
      stroke('M0 0V-20', 2, shadeOf(colour)),
    ),
    x,
    y,
    turn,
    size,
  );
/**
 * Five leaves climb 12 at a time on each side. The term 3i - i² bends the branch: the inner ends
 * lie at 80, 82, 82, 80 and 76, so it swells a little and closes in at the top.
 */
export const laurel = (colour: string) =>
  bothSides((side) =>
    join(
      ...[0, 1, 2, 3, 4].map((i) =>
        form(
          strand(
            [[side * (80 + i * 3 - i * i), 26 - i * 12], [side * (94 + i * 2 - i * i), 20 - i * 12], [
              side * (103 - i * i),
              7 - i * 12,
            ]],
            [6, 12, 3],
          ),
          colour,
          3,
        )
      ),
    )
  );
/**
 * The stars are spread evenly around 0, and drop by 3 for each full step from the middle. One star
 * sits at 0, -24; two sit at -13 and 13, both at -22.5.
 */
export const starsAbove = (count: number, colour = '#ffdc4a') =>
  join(...Array.from({ length: count }, (_, i) =>
    form(
      soft(
        star(
          (i - (count - 1) / 2) * 26,
          -24 + Math.abs(i - (count - 1) / 2) * 3,
          13,
          6,
          5,
        ),
        3,
      ),
      colour,
      3,
    )));
/**
 * The outer rays stand farther out and lean more: 66 gives an x of 59.4 and a turn of 46.2. Their
 * feet are at height 4, so a board drawn afterwards covers them.
 */
export const rays = (colour: string) =>
  join(
    ...[-66, -44, -22, 0, 22, 44, 66].map((angle) =>
      place(
        form(
          soft(
            [[-7, 0], [-11, -42], [11, -42], [7, 0]],
            3,
          ),
          colour,
          3,
        ),
        angle * 0.9,
        4,
        angle * 0.7,
      )
    ),
  );
/**
 * `x` and `y` are the middle of the brim, which is drawn over the foot of the crown.
 */
export const tinyHat = (x: number, y: number, colour: string) =>
  place(
    join(
      form(
        soft(
          [[-8, 0], [-7, -13], [7, -13], [8, 0]],
          3,
        ),
        colour,
        2.6,
      ),
      form(box(-13, -3, 26, 6, 2), colour, 2.6),
    ),
    x,
    y,
  );
export const head = (x: number, y: number, hair: string) =>
  place(
    join(
      form(oval(0, 0, 9), '#ffdcb4', 2.6),
      patch(blob([[-9, -1], [-8, -9], [0, -11], [8, -9], [9, -1], [0, -5]]), hair),
      bothSides((side) => patch(oval(side * 3, 1, 1.4, 1.9), '#43201a')),
    ),
    x,
    y,
  );
/**
 * Both ovals are strung together into one path, so that the inner one can be a hole. Two separate
 * forms would give a small disc on a large one.
 */
export const jadeRing = (x: number, y: number, colour: string) =>
  place(form(oval(0, 0, 15) + oval(0, 0, -6, 6), colour, 3), x, y);
export const cloud = (x: number, y: number, size: number, colour: string) =>
  raised('cloud', colour, { x, y, size });
