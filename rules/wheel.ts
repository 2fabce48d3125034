/** What client and server agree on about the lucky wheel. */
import type { AwardPair } from './items.ts';

export const DAILY_DRAWS = 10;
/** The slots are 0 to 11, and the centre follows them. */
export const CENTRE = 12;

/** What a draw pays, with `featured` in the centre as it began. */
export function prizeAt(
  target: number,
  slots: readonly { propType: number; getNum: number }[],
  featured: { hreo: number },
): AwardPair {
  return target === CENTRE ? [featured.hreo, 1] : [slots[target].propType, slots[target].getNum];
}
