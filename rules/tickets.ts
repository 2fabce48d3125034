/** The tokens that let a player fight once more, and their price in jade. */
export const tickets = {
  arena: { type: 10, price: 50, mostADay: 5 },
  trial: { type: 17, price: 20 },
} as const;
