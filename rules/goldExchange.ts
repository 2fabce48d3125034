/** What client and server agree on about the gold exchange. */
import { stagesInChapter } from './stages.ts';

export const EXCHANGE_PRICE = 30;
export const ExchangeType = { one: 1, ten: 2 } as const;
export const BATCH = 10;

/** The row of the chapter that a player is about to play in. */
export function exchangeRowAt<Row extends { chapter: number }>(rows: readonly Row[], gkNum: number): Row {
  const chapter = Math.floor((gkNum + 1) / stagesInChapter) + 1;
  return rows.find((row) => row.chapter >= chapter) ?? rows[rows.length - 1];
}
