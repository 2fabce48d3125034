/** What refining and merging tokens take. */

export const TOKENS_A_MERGE = 5;

/** The price of a refine in refining stones, by the number of locked skills. */
export const refinePrice = (locks: number): number => 50 * 2 ** locks;

/** A refine always rolls at least one skill. */
export const mostLocks = (skills: number): number => Math.max(0, skills - 1);
