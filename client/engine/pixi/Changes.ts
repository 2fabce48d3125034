import type { Rect } from '../geometry.ts';

/** What a frame draws on the pixels within these edges. */
export interface Mark {
  left: number;
  top: number;
  right: number;
  bottom: number;
  /** Stands for the look: marks with the same number look the same. */
  number: number;
}

/** Adds a value to the number that stands for all values so far, in their order. */
export const mixed = (number: number, value: number): number =>
  Math.imul(number ^ value, 0x9e3779b1) ^ number >>> 15;

const COLUMNS = 10;
const ROWS = 20;

/** Finds out which parts of the canvas a frame changes. */
export class Changes {
  /** For each tile of the canvas, row by row, a number that stands for all that it shows; none when that is unknown. */
  private shown: Int32Array | undefined = undefined;
  private readonly columns: readonly number[];
  private readonly rows: readonly number[];

  constructor(width: number, height: number) {
    this.columns = edges(width, COLUMNS);
    this.rows = edges(height, ROWS);
  }

  /** The parts in which the marks differ from those of the call before, in pixels. They don't overlap. */
  find(marks: readonly Mark[]): Rect[] {
    const { shown } = this;
    const tiles = this.shown = this.number(marks);
    return this.join(Array.from(tiles, (number, tile) => number !== shown?.[tile]));
  }

  private number(marks: readonly Mark[]): Int32Array {
    const tiles = new Int32Array(COLUMNS * ROWS);
    const { columns, rows } = this;
    for (const { left, top, right, bottom, number } of marks) {
      for (let row = tileAt(top, rows); row < ROWS && rows[row] < bottom; row++)
        for (let column = tileAt(left, columns); column < COLUMNS && columns[column] < right; column++)
          tiles[row * COLUMNS + column] = mixed(tiles[row * COLUMNS + column], number);
    }
    return tiles;
  }

  /** Joins changed tiles to rectangles: first along a row, then with the same tiles of the rows below. */
  private join(changed: boolean[]): Rect[] {
    const { columns, rows } = this;
    const found: Rect[] = [];
    for (let tile = changed.indexOf(true); tile >= 0; tile = changed.indexOf(true, tile)) {
      const column = tile % COLUMNS;
      const row = Math.floor(tile / COLUMNS);
      let width = 1;
      while (column + width < COLUMNS && changed[tile + width]) width++;
      let height = 0;
      for (
        let from = tile;
        changed.slice(from, from + width).filter(Boolean).length === width;
        from += COLUMNS
      ) {
        changed.fill(false, from, from + width);
        height++;
      }
      found.push({
        x: columns[column],
        y: rows[row],
        width: columns[column + width] - columns[column],
        height: rows[row + height] - rows[row],
      });
    }
    return found;
  }
}

/** Cuts a length into so many nearly equal parts of whole pixels. */
const edges = (length: number, parts: number) =>
  Array.from({ length: parts + 1 }, (_, part) => Math.round(part / parts * length));

/** The tile in which a pixel lies. */
function tileAt(pixel: number, edges: readonly number[]): number {
  const parts = edges.length - 1;
  const tile = Math.floor(pixel / edges[parts] * parts);
  // The tile's end may have been rounded down.
  return edges[tile + 1] <= pixel ? tile + 1 : tile;
}
