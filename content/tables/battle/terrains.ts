/*
 * Builds the battle terrains by setting five distinct middle rows between three shared top rows
 * and three shared foot rows, then turning signs into cell codes.
 */
import type { TerrainRow } from './types.ts';

const codes: Record<string, number> = { '.': 0, '#': 1, o: 5, '=': 6, X: 7 };

const top = ['##.#.##', '##.#.##', '.......'];
const foot = ['.......', '###.###', '###.###'];

/** The five rows in which terrains differ: `o` a seat, `=` a fence, `X` a barrier. */
const middles = [
  ['.o=o=o=', '.......', '=o=o=o.', '.......', '.o=o=o='],
  ['=o=o=o.', '.....X.', '.o=o.o.', '...X...', '=o.o=o='],
  ['=o=o=o.', '.......', '.o=o=o=', '.......', '=o=o=o.'],
  ['=o=o=o.', '.....X.', '.o=o.o.', '...X...', '=o.o=o='],
  ['=o=o.o=', '...X...', '.o.o=o.', '.X.....', '.o=o=o='],
  ['.o=o=o=', '.X.....', '.o.o=o.', '...X...', '=o=o.o='],
  ['=o=o=o.', '.....X.', '.o=o.o.', '.X.....', '.o=o=o='],
  ['.o=o=o=', '.......', '=o=o=o.', '.......', '=o.o=o='],
  ['=o=o=o.', '...X...', '.o.o.o=', '.X.....', '.o=o=o='],
  ['.o=o=o=', '.X.....', '.o.o=o.', '.....X.', '=o=o=o.'],
  ['.o=o=o=', '...X...', '=o.o.o.', '.....X.', '=o=o=o.'],
  ['=o=o=o.', '.....X.', '.o.o=o.', '.X.....', '.o=o=o='],
];

/**
 * The place in `middles` fixes both keys: the first layout gets id 1 and type 1001, the twelfth 12
 * and 1012. New layouts go last, or the later ones are renumbered.
 */
export const fbTerrain: TerrainRow[] = middles.map((middle, index) => ({
  id: index + 1,
  type: 1001 + index,
  mapArr: [...top, ...middle, ...foot].map((row) => Array.from(row, (sign) => codes[sign])),
}));
