import type { AwardPair } from '#rules/items';
import { recruitOdds } from '#rules/recruiting';

/** What the gift packs of the bag hold, by their item type. Only the server opens them. */
export const giftPacks: Partial<Record<number, AwardPair[]>> = {
  1001: [[2, 101], [1, 10_100], [7, 1]],
  1002: [[2, 888], [1, 88_888], [7, 8], [9, 88]],
  1003: [[2, 150], [1, 15_000], [5, 150]],
};

/** What each lucky bag holds, by its item type. */
export const luckyBags: Record<number, AwardPair> = {
  15: [2, 300],
  16: [2, 1000],
  19: [1, 50_000],
  2006: [5, 1000],
  2007: [9, 1000],
  2034: [2, 300],
};

/** The qualities of general that each card may turn out to be, by its item type. */
export const generalCards: Record<number, readonly { quality: number; percent: number }[]> = {
  28: [{ quality: recruitOdds.mythic.quality, percent: 100 }],
  29: Object.values(recruitOdds),
};
