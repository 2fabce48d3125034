/** The technologies that a member raises for each job of generals. */
import { statOfColumn } from '../generals/bonus.ts';

export type TechnologyKey = keyof typeof statOfColumn;

/** The jobs of generals: warriors, archers, strategists. */
export const jobs = [1, 2, 3] as const;

/** The level of a technology that opens the next. */
export const OPENING_LEVEL = 10;

/** A job's technologies, in the order of its levels: the columns that its row doesn't leave at 0. */
export const keysOf = (row: Record<TechnologyKey, number>): TechnologyKey[] =>
  (Object.keys(statOfColumn) as TechnologyKey[]).filter((key) => row[key] !== 0);

export const isLocked = (levels: readonly number[], index: number): boolean =>
  index > 0 && levels[index - 1] < OPENING_LEVEL;

/** The price in jade of resetting a job's technologies, after `resets` earlier resets. */
export const resetPrice = (resets: number): number => 50 * resets;
