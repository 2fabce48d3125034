/** The five elements. `rows` are those of one element, in the order of their ids; `reached` is an id, or 0. */
import type { ElementRow } from '#content/tables/lord/elements';

export const elementTypes = [1, 2, 3, 4, 5] as const;

export const reachedRows = (rows: readonly ElementRow[], reached: number): ElementRow[] =>
  rows.filter(({ id }) => id <= reached);

/** The next row that costs something: an upgrade steps over the free row with which a tier starts. */
export const nextStep = (rows: readonly ElementRow[], reached: number): ElementRow | undefined =>
  rows.find(({ id, order }) => id > reached && order > 0);

export function attributesOf(rows: readonly ElementRow[]): Record<number, number> {
  const sums: Record<number, number> = {};
  for (const { attribute: [key, value] } of rows) sums[key] = (sums[key] ?? 0) + value;
  return sums;
}

export const stonesOf = (rows: readonly ElementRow[]): number =>
  rows.reduce((sum, { costNum: [, stones] }) => sum + stones[1], 0);
