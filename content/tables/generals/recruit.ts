import type { AwardPair } from '#rules/items';
import { numbered, unreadTable } from '../rows.ts';

const LAST_MILESTONE = 301;

/** The stars that a milestone takes: 20 and 80, then 80 more each up to 20,000, and 100 more up to 25,000. */
const starsFor = (id: number) => id === 1 ? 20 : 80 * (id - 1) + 20 * Math.max(0, id - 251);

/** What a milestone pays: jade and soul coins, or every fifth time a ten draw instead. */
function milestoneAward(id: number): AwardPair[] {
  if (id === 1) return [[2, 120]];
  if (id === LAST_MILESTONE) return [[2, 2400], [5, 100_000]];
  return id % 5 === 3 ? [[7, 10]] : [[2, 120 + 40 * Math.ceil(id / 20)], [5, 250 * id]];
}

/** Rewards for the stars of the handbook. */
export const catalogue = numbered(LAST_MILESTONE, (id) => ({
  id,
  integral: starsFor(id),
  achieve: milestoneAward(id),
}));

export const recruitingLists = {
  zhaoMArr: unreadTable<{ id: number; propType: number; glv: number }>(),
  dropArr: unreadTable<{ id: number; propType: number; glv: number }>(),
};
