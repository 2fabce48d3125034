/** What assisting generals lend the lord. */
import type { AssistRow } from '#content/tables/lord/assists';
import { type LordSheet, type LordStat, lordStats, sumOfStats } from './sheet.ts';

/** What a slot for an assistant holds, if not a general's id. */
export const assistSlot = { locked: -1, empty: 0 } as const;

/**
 * The first three fields must all equal those of a row for it to count; `jjLevel` only scales what
 * the row gives.
 */
export interface Assistant {
  job: number;
  quality: number;
  nation: number;
  jjLevel: number;
}

export type AssistLine = [stat: LordStat, value: number];

/**
 * A stat whose first number is 0 yields no line, even if its second is not. With [10, 2] and a
 * `jjLevel` of 5 the value is 10 + 2 * 5 = 20.
 */
export function assistLines(
  rows: readonly AssistRow[],
  { job, quality, nation, jjLevel }: Assistant,
): AssistLine[] {
  return rows.filter((row) => row.job === job && row.star === quality && row.nation === nation).flatMap((
    row,
  ) =>
    lordStats.filter((stat) => row[stat][0] > 0).map((
      stat,
    ): AssistLine => [stat, row[stat][0] + row[stat][1] * jjLevel])
  );
}

/**
 * Several generals may raise the same stat, so the lines stay separate until `sumOfStats` adds
 * them. Without assistants, all stats are 0.
 */
export const assistStats = (rows: readonly AssistRow[], assistants: readonly Assistant[]): LordSheet =>
  sumOfStats(
    assistants.flatMap((general) => assistLines(rows, general)).map(([stat, value]) => ({ [stat]: value })),
  );
