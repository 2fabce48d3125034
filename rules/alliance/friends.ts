/** What friends cost and allow. */

/** A `status` on a recommendation or a player card. */
export const friendStatus = { stranger: 0, asked: 1, friend: 2 } as const;

/** In jade. The day's first new set of recommendations is free. */
export const refreshPrice = (refreshesToday: number): number => refreshesToday === 0 ? 0 : 20;
