/** The treasure boxes. An entry of a set is 0 for a closed box, else the id of the prize that was in it. */

export const BOXES = 8;
export const KEY_PACK_GOODS = 14;
/** The row of `overall` with the price of a refresh, and the group of `sevendays` with the sign-in. */
export const REFRESH_PRICE_ID = 4;
export const SIGN_IN_TYPE = 2;

export const prizeGrade = { top: 1, middle: 2, common: 3 };

export const closedBoxes = (set: readonly number[]): number[] =>
  Array.from({ length: BOXES }, (_, box) => box).filter((box) => !set[box]);

/** The keys for `count` more boxes after `opened`: the first of a set is free, then 1, 2, 4 … */
export function keysFor(opened: number, count: number): number {
  const spentAfter = (boxes: number) => boxes && 2 ** (boxes - 1) - 1;
  return spentAfter(opened + count) - spentAfter(opened);
}
