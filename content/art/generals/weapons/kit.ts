/** Poles, tassels, collars and grips. The hand is at 0, 0; the business end points up. */
import { bar, box, curve, form, join, oval, palette, shadeOf, soft, stroke } from '../../board/index.ts';

export const pole = (top: number, bottom: number, colour = '#a8502f') =>
  bar(curve([0, bottom], [0, top]), 8, colour);
export const tassel = (y: number, colour = '#e2433f') =>
  form(
    soft([[-10, y], [10, y], [15, y + 22], [5, y + 16], [0, y + 25], [-5, y + 16], [-15, y + 22]], 4),
    colour,
    3,
  );
export const leafBlade = (y: number, colour: string) =>
  join(
    form(soft([[0, y - 52], [14, y - 22], [7, y], [-7, y], [-14, y - 22]], 4), colour),
    stroke(curve([0, y - 40], [0, y - 6]), 2.6, shadeOf(colour)),
  );
export const collar = (y: number) => form(box(-9, y - 5, 18, 10, 4), palette.gold, 3);
export const grip = (colour = '#7b3a2c') =>
  join(
    bar('M0 14L0 -10', 9, colour),
    form(box(-17, -18, 34, 9, 4), palette.gold, 3),
    form(oval(0, 20, 7), palette.gold, 3),
  );
