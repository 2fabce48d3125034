/** Where the cells of the dice board lie, and the way over them. A cell's own point is near its upper edge. */
import { ROAD_CELLS } from '#rules/dice';

export interface Spot {
  x: number;
  y: number;
}

const ACROSS = 6;
const DOWN = 8;
const PITCH = 114;
export const BOARD_HEIGHT = DOWN * PITCH;
/** How far a cell's tile, and the feet of who stands on it, lie below its point. */
export const TILE_DROP = 36;
const STAND_DROP = 70;

/** The cells' places in the grid, clockwise from the start at the upper left. */
const places = Array.from({ length: ROAD_CELLS }, (_, index): Spot => {
  const side = (from: number, length: number) => Math.min(Math.max(index - from, 0), length - 1);
  const half = ROAD_CELLS / 2;
  const column = side(0, ACROSS) - side(half, ACROSS);
  const row = side(ACROSS - 1, DOWN) - side(half + ACROSS - 1, DOWN);
  return { x: (column - (ACROSS - 1) / 2) * PITCH, y: ((DOWN - 1) / 2 - row) * PITCH + TILE_DROP };
});

export const placeOf = (cell: number): Spot => places[cell - 1];
export const standOf = (cell: number): Spot => ({ x: placeOf(cell).x, y: placeOf(cell).y - STAND_DROP });

/** The edges of a cell from its point. The start and the event cells are larger. */
const edges = {
  plain: { left: -51, right: 49, up: 59, down: -36 },
  large: { left: -57, right: 54, up: 64, down: -39 },
};
/** In a direction in which a neighbour is no further off than this, it counts as level with the cell. */
const ABREAST = 50;

/** Where the figure leaves a cell for a neighbour, or enters it from there. */
export function edgeOf(cell: number, neighbour: number, isLarge: boolean): Spot {
  const own = placeOf(cell);
  const other = placeOf(neighbour);
  const stand = standOf(cell);
  const { left, right, up, down } = edges[isLarge ? 'large' : 'plain'];
  const along = (axis: keyof Spot, less: number, more: number) => {
    const distance = other[axis] - own[axis];
    return Math.abs(distance) <= ABREAST ? stand[axis] : own[axis] + (distance > 0 ? more : less);
  };
  return { x: along('x', left, right), y: along('y', down, up) };
}
