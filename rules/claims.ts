/** How the server lists rewards that are claimed one by one: boxes, tiers, and the tracks of the older passes. */

/** The state of one reward. */
export const claimState = { locked: 0, ready: 1, taken: 2 } as const;

/** The rows, counted from 1, whose reward was taken. */
export const takenRows = (states: readonly number[] = []): number[] =>
  states.flatMap((state, index) => state === claimState.taken ? index + 1 : []);
