/** A motif fills 80 × 80 around 0, 0. `shapes` lie back to front, `marks` are drawn lines, `dots` are filled.
 * One without shapes is a line of a certain `weight`. */
import { oval, type Point } from '../../board/index.ts';

export interface Motif {
  shapes: string[];
  marks?: string;
  dots?: string;
  weight?: number;
}

export const turned = (points: Point[], degrees: number, dx = 0, dy = 0): Point[] => {
  const sin = Math.sin(degrees * Math.PI / 180);
  const cos = Math.cos(degrees * Math.PI / 180);
  return points.map(([x, y]) => [x * cos - y * sin + dx, x * sin + y * cos + dy]);
};
export const eyes = (gap: number, y: number, size = 4) =>
  oval(-gap, y, size, size * 1.25) + oval(gap, y, size, size * 1.25);
export const round = (count: number, shape: (angle: number) => string) =>
  Array.from({ length: count }, (_, i) => shape(i * 360 / count));
