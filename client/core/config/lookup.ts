import { perRun } from '#engine';

/** A lookup by id in a list that is loaded later; its index is built at the first question. */
export function lookup<Row extends { id: number }>(
  rows: () => readonly Row[],
): (id: number) => Row | undefined {
  const known = perRun((): { index?: Map<number, Row> } => ({ index: undefined }));
  return (id) => (known.index ??= new Map(rows().map((row) => [row.id, row]))).get(id);
}
