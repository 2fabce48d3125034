import { chance, cosmeticChance, host } from '#engine';
import type { Keyed } from '#rules/tables';

/** Copies the fields of `source`; those that the target has already only with `overwrite`. */
export function mixin<Target extends object, Source extends object>(
  target: Target,
  source: Source,
  overwrite = true,
) {
  return Object.assign(target, source, overwrite ? {} : { ...target });
}

export const isHavItem = (value: unknown): boolean =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;

export const keysOfObject = (object?: object | null): string[] => Object.keys(object ?? {});

/** An object's values. Those of whole-number keys come first, in rising order. */
export const valuesOfObject = <Value>(object?: Readonly<Keyed<Value>> | null): Value[] =>
  Object.values(object ?? {});

/** Draws a whole number from 1 to n, or from a to b. */
export function rand(...bounds: number[]): number {
  if (bounds.length === 1) return chance.int(1, bounds[0]);
  return bounds.length === 2 ? chance.int(bounds[0], bounds[1]) : 0;
}

export const arrayShuffle = <Item>(list: Item[]): Item[] => chance.shuffle(list);

/** Whether a list holds a value. A number and its text count as the same. */
export const inArray = (list: readonly (string | number)[] | undefined, value: string | number): boolean =>
  list?.some((item) => String(item) === String(value)) ?? false;

/** Sorts rows by one of their fields, in place. */
export function sortArrayByKey<Field extends string, Row extends Record<Field, number>>(
  list: Row[],
  field: Field,
  order: 'asc' | 'desc' = 'asc',
): Row[] {
  const direction = { asc: 1, desc: -1 }[order] ?? 0;
  return list.sort((a, b) => direction * (a[field] - b[field]));
}

export function stringify(
  value: unknown,
  replacer?: (key: string, value: unknown) => unknown,
  indent?: number,
) {
  try {
    return JSON.stringify(value, replacer, indent);
  } catch {
    return undefined;
  }
}

/** Parses JSON. Any other text gives undefined. */
export function parseJson(text: string | undefined): unknown {
  try {
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}

export const deepCopy = <Plain extends object>(record: Plain): Plain => JSON.parse(JSON.stringify(record));

/** A new identifier, made of the time and of chance. */
export function UUID(_version?: 4): string {
  const group = () => cosmeticChance.int(0, 0xffff).toString(16).padStart(4, '0');
  return [Math.floor(host.now()).toString(16), group(), group(), group() + group()].join('-');
}

type Rows<Row> = readonly (Row & { id: number | string })[] | Readonly<Keyed<Row>>;

const isList = (rows: object): rows is readonly unknown[] => Array.isArray(rows);

/** Finds a row by its id: in a list, a copy of the first that has it; in a map, the entry itself. */
export function g_getDataInArr<Row extends { id: number | string }>(
  id: number | string,
  rows: readonly Row[],
): Row | undefined;
export function g_getDataInArr<Row extends object>(id: number | string, rows: Rows<Row>): Row | undefined;
export function g_getDataInArr<Row extends object>(id: number | string, rows: Rows<Row>): Row | undefined {
  if (!isList(rows)) return rows[id];
  const row = rows.find((candidate) => String(candidate.id) === String(id));
  return row && deepCopy(row);
}

/** Turns the server's list of keys and values into a map. */
export function transformation<Value>(
  list?: readonly { key: number | string; value: Value }[],
): Keyed<Value> {
  return Object.fromEntries(list?.map(({ key, value }) => [key, value]) ?? []);
}

export const g_getRandom = (min: number, max: number): number => chance.int(min, max);

/** Draws a position in proportion to its weight; -1 when no weight is above 0. */
export function g_getIndexByQZArr(weights: readonly number[]): number {
  const positions = [...weights.keys()].filter((position) => weights[position] > 0);
  return positions.length ? chance.weighted(positions, (position) => weights[position]) : -1;
}

/** Draws a position among the keys, each weighted by the `glv` of its row. */
export function g_getGlByWeight(keys: readonly (number | string)[], rows: Rows<{ glv: number }>): number {
  return g_getIndexByQZArr(keys.map((key) => g_getDataInArr(key, rows)?.glv ?? 0));
}

/** The number with one binary digit replaced; the rightmost is position 1. */
export function changeBinNumber(number: number, position: number, bit: 0 | 1): number {
  const unit = 2 ** (position - 1);
  return number + (bit - Math.floor(number / unit) % 2) * unit;
}
