/** What the reset of a piece of gear returns of the `costs` of its levels: four fifths, rounded down. */
export const refundOf = (costs: readonly number[]): number =>
  Math.floor(costs.reduce((sum, cost) => sum + cost, 0) * 4 / 5);
