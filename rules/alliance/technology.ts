/** The technologies that a member raises for each job of generals. */

/** In the order of a job's levels, once those that its row leaves at 0 are dropped. */
export const technologyKeys = [
  'atkpro',
  'critpro',
  'critdmgpro',
  'penetratepro',
  'aspdpro',
  'range',
  'increaseApro',
  'increaseBpro',
  'immunitypro',
  'CDreductionpro',
] as const;
export type TechnologyKey = typeof technologyKeys[number];

/** Warriors, archers, strategists. */
export const jobs = [1, 2, 3] as const;

/** The level of a technology that opens the next. */
export const OPENING_LEVEL = 10;

export const keysOf = (row: Record<TechnologyKey, number>): TechnologyKey[] =>
  technologyKeys.filter((key) => row[key] !== 0);

export const isLocked = (levels: readonly number[], index: number): boolean =>
  index > 0 && levels[index - 1] < OPENING_LEVEL;

/** In jade, after so many resets of that job. */
export const resetPrice = (resets: number): number => 50 * resets;
