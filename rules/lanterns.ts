/** The golden dragon's board. An entry is 0 for a dark lantern, else the id of its prize. */

export const LANTERNS = 15;
/** How many firecrackers may be lit in one shot. Each lights a lantern. */
export const shotSizes = [5, 10];

/** The lord's best suit, which is to be had nowhere else. */
export const bestSuit = { skin: 603, weapon: 302201, mount: 502601 };

export const isAllLit = (board: readonly number[]): boolean => board.filter(Boolean).length === LANTERNS;

/** A finished board takes any shot, which starts the next one. */
export const hasRoomFor = (board: readonly number[], shot: number): boolean =>
  isAllLit(board) || board.filter(Boolean).length + shot <= LANTERNS;
