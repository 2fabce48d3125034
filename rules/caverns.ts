/** What client and server agree on about the caverns. */

/** How each cavern's counters are named, by its id from 1: the crystal mine, the gold mine, the old battlefield. */
export const cavernKinds = ['ygkd', 'ygjk', 'ygjy'] as const;

export const CAVERN_DIFFICULTIES = 3;

/** The place in the table `fbleve` of a cavern's difficulty, both from 1. */
export const cavernRowIndex = (id: number, difficulty: number) =>
  (id - 1) * CAVERN_DIFFICULTIES + difficulty - 1;
