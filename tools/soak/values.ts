/** Nested values as flat lists of leaves, which are easy to compare and to print. */
import { Component, Node } from '#engine';

export type Leaf = string | number | boolean | null;
/** Leaves by path, such as "pinfo.curSZArr.#4.posx". */
export type Leaves = Map<string, Leaf>;

/**
 * The entries of a record, map or list. Rows with ids of their own go by those, as "#7": windows sort lists, and their
 * order means nothing.
 */
function entriesOf(value: object): [key: unknown, inner: unknown][] {
  if (value instanceof Map) return [...value];
  if (value instanceof Set) return [...value].map((member) => [member, true]);
  const ids = Array.isArray(value) ? value.map((row) => row?.id) : [undefined];
  const hasIds = !ids.includes(undefined) && new Set(ids).size === ids.length;
  return Object.entries(value).map(([key, inner]) => [hasIds ? `#${inner.id}` : key, inner]);
}

/**
 * Flattens a value. It leaves out what is no data: functions, nodes, components, `undefined`, and a record's
 * references to its owners.
 */
export function leavesOf(
  value: unknown,
  path = '',
  leaves: Leaves = new Map(),
  owners: unknown[] = [],
): Leaves {
  if (value === undefined || typeof value === 'function') return leaves;
  if (typeof value !== 'object' || value === null) return leaves.set(path, value as Leaf);
  if (value instanceof Node || value instanceof Component || owners.includes(value)) return leaves;
  owners.push(value);
  for (const [key, inner] of entriesOf(value))
    leavesOf(inner, path ? `${path}.${key}` : String(key), leaves, owners);
  owners.pop();
  return leaves;
}

export function changedPaths(before: Leaves, after: Leaves): string[] {
  const paths: string[] = [];
  for (const [path, leaf] of before) if (after.get(path) !== leaf) paths.push(path);
  for (const path of after.keys()) if (!before.has(path)) paths.push(path);
  return paths;
}

const LONGEST_PRINT = 160;

export function print(value: unknown): string {
  const text = typeof value === 'number' ? String(value) : JSON.stringify(value) ?? 'nothing';
  return text.length > LONGEST_PRINT ? `${text.slice(0, LONGEST_PRINT)}… (${text.length} characters)` : text;
}
