/** What several walls are made of. */
import { box, group, ink, oval, soft } from '../../board/index.ts';
import { far, flat, line } from '../brush.ts';
import { cellAt, gateColumns } from '../layout.ts';
import type { Look } from '../look.ts';

export interface Wall {
  run(place: Look, left: number, right: number, top: number, bottom: number): string;
  /** The opening, as a path around x. */
  arch(x: number): string;
  /** Frame of one door, painted over its edge. */
  frame(place: Look, x: number): string;
  crown(place: Look, left: number, right: number): string;
}
export const squareArch = (x: number) => box(x - 43, 84, 86, 68, 4);

/** A mask of a grumpy hen over the gate: whoever built this knew what was coming. */
export const henMask = (x: number, y: number, size: number, colour: string) =>
  group(
    far(soft([[-13, -12], [-9, -24], [-2, -17], [3, -27], [8, -17], [15, -20], [14, -10]], 4), '#d8412f', 2.6)
      + far(oval(0, 0, 21, 17), colour, 2.6)
      + [-8, 8].map((side) =>
        flat(oval(side, -2, 3, 4), ink) + line(`M${side * 0.5} -9L${side * 1.7} -7`, 2.6)
      ).join('')
      + far(soft([[-6, 2], [6, 2], [0, 12]], 2), '#f6a92c', 2.2),
    x,
    y,
    size,
  );

/** The middles of the two gates. */
export const [west, east] = gateColumns.map((column) => cellAt(0, column)[0]);
