/** What friends cost and allow. */

/** A `status` on a recommendation or a player card. */
export const friendStatus = { stranger: 0, asked: 1, friend: 2 } as const;

/** The price in jade of a new set of recommendations. The day's first is free. */
export const refreshPrice = (refreshesToday: number): number => refreshesToday === 0 ? 0 : 20;
