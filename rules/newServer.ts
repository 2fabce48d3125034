/** What client and server agree on in the new-server events. */

/** The `eventType` of a push. */
export const cycles = { week: 1, month: 2 } as const;
export type Cycle = keyof typeof cycles;

export const MONTH_DAYS = 30;

/** The progress value of a goal whose reward is taken. */
export const CLAIMED = -1;

/** The week events that have a tab of their own, and run only at the beginning. */
export const openingEvents: readonly number[] = [1, 2, 11, 12];

/** The recruiting event, whose goals come in rounds. */
export const ROUNDS_EVENT = 3;
export const ROUNDS = 4;
