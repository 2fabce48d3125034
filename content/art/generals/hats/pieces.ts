/** Pieces that many hats share. */
import { blob, form, join, mirrored, oval, patch, type Point, strand } from '../../board/index.ts';

const crownLine = (top: number): Point[] =>
  mirrored([[0, top], [42, top + 12], [66, -178], [67, -158], [34, -176], [0, -180]]);

export const dome = (colour: string, top = -228) => form(blob(crownLine(top)), colour);

export const brim = (colour: string) =>
  form(blob(mirrored([[0, -189], [40, -184], [69, -164], [70, -151], [36, -170], [0, -174]])), colour, 3);

export const jewel = (x: number, y: number, size: number, colour: string) =>
  join(
    form(oval(x, y, size), colour, 2.6),
    patch(oval(x + size * 0.3, y - size * 0.35, size * 0.28), '#ffffff'),
  );

export const horn = (side: number, points: Point[], widths: number[], colour: string) =>
  form(strand(points.map(([x, y]): Point => [side * x, y]), widths), colour);
