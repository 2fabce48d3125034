/** All that a server has stored, whichever tables its features keep. */
import type { Database } from '#server/core/database';
import { changedPaths, type Leaves, leavesOf, print } from './values.ts';

type Row = Record<string, string | number>;
/** Rows by table. */
export type ServerState = Record<string, Row[]>;

export function readState(database: Database): ServerState {
  const tables = database.rows<{ name: string }>(`SELECT name FROM sqlite_master WHERE type = 'table'`);
  return Object.fromEntries(
    tables.map(({ name }) => [name, database.rows<Row>(`SELECT * FROM "${name}" ORDER BY 1, 2`)]),
  );
}

export function writeState(database: Database, state: ServerState): void {
  for (const [name, rows] of Object.entries(state)) {
    database.run(`DELETE FROM "${name}"`);
    for (const values of rows.map(Object.values)) {
      database.run(`INSERT INTO "${name}" VALUES (${values.map(() => '?')})`, ...values);
    }
  }
}

const isSameRow = (one: Row, other: Row | undefined) =>
  Object.entries(one).every(([column, cell]) => cell === other?.[column]);

export const isSameState = (one: ServerState, other: ServerState): boolean =>
  Object.entries(one).every(([name, rows]) =>
    rows.length === other[name].length && rows.every((row, index) => isSameRow(row, other[name][index]))
  );

function opened(cell: string | number): unknown {
  try {
    return /^[[{]/.test(String(cell)) ? JSON.parse(String(cell)) : cell;
  } catch {
    return cell;
  }
}

/** The leaves of all that is stored. Cells that hold JSON are opened: "accounts.0.document.items.2". */
export function stateLeaves(state: ServerState): Leaves {
  const leaves: Leaves = new Map();
  for (const [name, rows] of Object.entries(state)) {
    rows.forEach((row, index) => {
      for (const [column, cell] of Object.entries(row))
        leavesOf(opened(cell), `${name}.${index}.${column}`, leaves);
    });
  }
  return leaves;
}

/** The leaves of two states, without the rows that they share: most of a server's data stay as they are. */
export function differingLeaves(before: ServerState, after: ServerState): [Leaves, Leaves] {
  const without = (state: ServerState, other: ServerState) =>
    Object.fromEntries(
      Object.entries(state).map(([name, rows]) => [
        name,
        rows.map((row, index) => isSameRow(row, other[name]?.[index]) ? {} : row),
      ]),
    );
  return [stateLeaves(without(before, after)), stateLeaves(without(after, before))];
}

export const isItem = (path: string): boolean => /\.document\.items\.\d+$/.test(path);
const isCount = (path: string) => isItem(path) || path.includes('.document.actions.');

/** Changes of points, which a loss makes negative: those in a stored fight, and what a board adds to a base score. */
const isChange = (path: string) =>
  /\.(userChangeScore|scoreChane|(zgUserData\.#?|document\.)\d+\.score)$/.test(path);

/** Records say "locked" and "nobody" with -1 and -2. */
const LOWEST_FLAG = -2;
const LONGEST_TEXT = 5000;

function isSound(path: string, value: unknown): boolean {
  // JSON stores NaN and the infinities as null.
  if (value === null) return false;
  if (typeof value === 'string') return value.length <= LONGEST_TEXT;
  if (typeof value !== 'number') return true;
  if (value >= Number.MAX_SAFE_INTEGER) return false;
  if (isChange(path)) return value > Number.MIN_SAFE_INTEGER;
  return isCount(path) ? Number.isInteger(value) && value >= 0 : value >= LOWEST_FLAG;
}

/** What a change has stored that is negative, fractional where it counts, not finite or without bounds. */
export const unsoundValues = (before: Leaves, after: Leaves): string[] =>
  changedPaths(before, after)
    .filter((path) => !isSound(path, after.get(path)))
    .map((path) => `${path} is ${print(after.get(path))}`);
