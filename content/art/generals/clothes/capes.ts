/** What hangs from the neck. */
import { blob, curve, form, join, lightOf, mirrored, oval, palette, patch, type Point, shadeOf, soft, star,
  strand, stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';

const cloak = (points: Point[], colour: string) => form(blob(mirrored(points)), colour);

export const capes = drawer()({
  short: (colour) =>
    cloak([[0, -102], [34, -100], [58, -52], [68, -14], [48, -6], [24, -12], [0, -6]], colour),
  /** Always in the wind, also indoors. */
  flying: (colour) =>
    join(
      form(
        blob([[30, -102], [-20, -106], [-66, -92], [-112, -82], [-158, -64], [-150, -36], [-126, -40], [-118,
          -10], [-92, -20], [-70, 2], [-44, -12], [-14, 0], [30, -20]]),
        colour,
      ),
      stroke(curve([-38, -82], [-88, -68], [-132, -52]), 3.5, shadeOf(colour)),
      stroke(curve([-30, -58], [-66, -42], [-98, -26]), 3.5, shadeOf(colour)),
    ),
  /** Wide enough to hide a plan and two bodyguards. */
  wide: (colour) =>
    join(
      cloak([[0, -106], [44, -106], [76, -60], [104, -10], [82, 2], [54, -6], [28, 3], [0, -4]], colour),
      bothSides((side) =>
        stroke(curve([side * 48, -80], [side * 66, -44], [side * 78, -12]), 3.5, shadeOf(colour))
      ),
    ),
  half: (colour) =>
    join(
      form(
        blob([[16, -106], [-30, -106], [-66, -68], [-92, -14], [-66, -4], [-44, -14], [-20, -6], [10, -50]]),
        colour,
      ),
      ...[[-54, -52], [-66, -26], [-40, -34]].map(([x, y], i) =>
        patch(soft(star(x, y, 8 - i, 3, 4), 1), palette.gold)
      ),
    ),
  fur: (colour) =>
    join(
      cloak([[0, -104], [42, -104], [72, -58], [80, -18], [56, -8], [26, -14], [0, -8]], colour),
      form(
        soft([[-58, -86], [-62, -102], [-40, -110], [-20, -114], [0, -110], [20, -114], [40, -110], [62,
          -102], [58, -86], [30, -82], [0, -86], [-30, -82]], 8),
        lightOf(colour),
      ),
    ),
  ragged: (colour) =>
    form(
      soft([[-36, -104], [36, -104], [62, -54], [74, -8], [56, -20], [46, -2], [30, -18], [14, 0], [0, -18], [
        -14,
        0,
      ], [-30, -18], [-46, -2], [-56, -20], [-74, -8], [-62, -54]], 5),
      colour,
    ),
  /** Crane feathers, white with black tips. */
  crane: (colour) => join(...[-3, 3, -2, 2, -1, 1, 0].map((i) =>
    join(
      form(strand([[i * 8, -98], [i * 18, -50], [i * 27, -4 - Math.abs(i) * 5]], [16, 34, 15]), colour, 3),
      patch(oval(i * 27, -9 - Math.abs(i) * 5, 6, 9), '#3f4a5c'),
    )
  )),
  night: (colour) =>
    join(
      cloak([[0, -106], [44, -106], [80, -60], [100, -10], [74, 2], [44, -6], [20, 3], [0, -4]], colour),
      ...[[-62, -54], [64, -50], [-76, -22], [76, -18], [-48, -20], [52, -26]].map(([x, y], i) =>
        patch(soft(star(x, y, i % 2 ? 9 : 6, 2.6, 4), 1), '#fff0a8')
      ),
    ),
});

export type Cape = keyof typeof capes;
