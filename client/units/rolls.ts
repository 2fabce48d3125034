import { chance } from '#engine';

/** A roll of 1 to 100 that falls below the limit: 20 gives 19 chances in a hundred. */
export const rollsBelow = (limit = 0) => chance.int(1, 100) < limit;
