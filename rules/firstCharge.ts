/**
 * The first-charge box is stored as one number: ten times its tier, plus the day of its three that is current. The day
 * is 0 until the tier is bought.
 */

export const BOX_DAYS = 3;
export const FIRST_BOX = 10;
export const LAST_BOX = 63;
export const NO_BOX = 0;

export interface BoxRecord {
  newbieBox: number;
  /** Whether today's reward is taken. */
  getNewbieAward: boolean;
}

export const tierOf = (code: number): number => Math.floor(code / 10);
export const dayOfBox = (code: number): number => code % 10;

export const isBoxDue = ({ newbieBox, getNewbieAward }: BoxRecord): boolean =>
  dayOfBox(newbieBox) > 0 && !getNewbieAward;

export const afterPurchase = ({ newbieBox }: BoxRecord): BoxRecord => ({
  newbieBox: newbieBox + 1,
  getNewbieAward: false,
});

export function afterClaim({ newbieBox }: BoxRecord): BoxRecord {
  if (dayOfBox(newbieBox) < BOX_DAYS) return { newbieBox, getNewbieAward: true };
  return { newbieBox: newbieBox === LAST_BOX ? NO_BOX : 10 * (tierOf(newbieBox) + 1), getNewbieAward: false };
}
