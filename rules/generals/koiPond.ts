/** The koi pond, where the player picks the general whom recruiting favours. */

/** What `xycWj` holds in place of a general's id. */
export const POND_CLOSED = 0;
export const NO_KOI = -2;

export const canBeKoi = (quality: number): boolean => quality >= 6;
