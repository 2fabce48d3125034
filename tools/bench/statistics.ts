/**
 * Reduces figures to one; of an empty list, `mean` is NaN and `median` undefined.
 */
export const mean = (values: readonly number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / values.length;

/**
 * An even count gives the upper middle: [1, 2, 3, 4] gives 3.
 */
export const median = (values: readonly number[]): number =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];
