/** What client and server agree on about the demon-chicken road. */

export const ROAD_GOODS = 7;
export const ROWS_A_SECTION = 102;

export const roadLane = { free: 1, chest: 2 } as const;

export const isGoldChest = (rowId: number) => rowId % 3 === 0;
