/** What one piece costs in jade, by item type: recruit tokens, three ropes, astrology, emperor and king tokens. */
export const unitPrices: Readonly<Record<number, number>> = {
  7: 240,
  20: 60,
  21: 120,
  22: 240,
  30: 400,
  35: 50,
  2027: 100,
};
