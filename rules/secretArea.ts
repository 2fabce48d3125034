/** The secret area's layers. */

/** Wish stones for one wish, from the first layer on. */
export const wishCosts = [1, 2, 3, 5, 10];
export const LAST_LAYER = wishCosts.length;
/** The player's layer once the last grand prize is won. */
export const ALL_LAYERS = LAST_LAYER + 1;

/** The `type` of a row of `uncharted`. */
export const wishPrizeType = { grand: 1, usual: 2 };

export const mayWishOn = (layer: number, reached: number): boolean =>
  reached === ALL_LAYERS || layer === reached;
