/*
 * Turns the table of upper bounds and armour constants into bands without gaps: 150 then 200 gives
 * levels 151 to 200 the constant 8000.
 */
import type { FormulaRow } from './types.ts';

const constants = [
  [150, 7000],
  [200, 8000],
  [300, 10_000],
  [500, 15_000],
  [1200, 30_000],
  [2000, 35_000],
  [3000, 40_000],
  [5000, 50_000],
  [10_000, 60_000],
  [15_000, 70_000],
  [20_010, 90_000],
  [26_011, 120_000],
  [32_610, 140_000],
];

export const formula: FormulaRow[] = constants.map(([upTo, constant], index) => ({
  id: index + 1,
  formula: constant,
  level: [index === 0 ? 1 : constants[index - 1][0] + 1, upTo],
}));
