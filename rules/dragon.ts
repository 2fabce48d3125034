/** What client and server agree on about the dragon treasure. */

/** How often a day the treasures can be renewed by hand, and the price in jade. */
export const renewal = { timesADay: 3, price: 300 } as const;
export const MOST_RAID_FRIENDS = 2;
export const FRIEND_IS_RESTING = '好友一天只能上阵一次';
