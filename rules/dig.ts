/** The relic dig: what both sides know of its tiles. */

/** `standing` is a box that was dug up and still has hit points; `marked` was found by a compass. */
export const tileStatus = { buried: 0, standing: 1, finished: 2, marked: 3 } as const;

export const TILES_ACROSS = 6;
export const TILES_A_FLOOR = 30;
