/** Where the field lies in the drawing of a place. */
import type { Point } from '../board/index.ts';

/** Places are drawn larger than the view, so that blurred things have no edge in it. */
export const bleed = { left: -80, top: -50, width: 900, height: 1700 };
export const whole = `x="${bleed.left}" y="${bleed.top}" width="${bleed.width}" height="${bleed.height}"`;

/** The middle of a cell in the drawing; whoever stands there has his feet 40 lower. */
export const cellAt = (row: number, column: number): Point => [134 + 78 * column, 108 + 116 * row];
export const gateColumns = [2, 4];
export const exitColumn = 3;
