/** What client and server agree on about the demon-chicken road. */

export const ROAD_GOODS = 7;

export const roadLane = { free: 1, chest: 2 } as const;

/** The state of a row whose reward has been taken; any other is not taken. */
export const CLAIMED = 2;

export const isGoldChest = (rowId: number) => rowId % 3 === 0;
