import type { AwardPair } from '#rules/items';

/** What the gift packs of the bag hold, by their item type. Only the server opens them. */
export const giftPacks: Partial<Record<number, AwardPair[]>> = {
  1001: [[2, 101], [1, 10_100], [7, 1]],
  1002: [[2, 888], [1, 88_888], [7, 8], [9, 88]],
  1003: [[2, 150], [1, 15_000], [5, 150]],
};
