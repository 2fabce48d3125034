/*
 * Runs `lordSheet` on one fixed base with different bonuses, and compares the whole sheet with
 * that base plus the changes a case names.
 */
import { expect, test } from 'vitest';
import { type LordBonus, type LordSheet, lordSheet } from './sheet.ts';

const base: LordSheet = { hp: 1000, atk: 100, armor: 20, crit: 10, critdmg: 150, penetrate: 0, aspd: 100 };

// In the third case the 1000 ten-thousandths are taken of the base 1000, not of the running
// 10,000: 1000 + 9000 + 100 = 10,100.
test.each<[string, LordBonus[], Partial<LordSheet>]>([
  ['plain values add up', [{ stats: { atk: 5 } }, { attributes: { 2: 7, 7: 3 } }], { atk: 112, aspd: 103 }],
  ['rates come in hundredths', [{ attributes: { 4: 250, 5: 50, 6: 100 } }], {
    crit: 12.5,
    critdmg: 150.5,
    penetrate: 1,
  }],
  ['shares are of the base', [{ stats: { hp: 9000 } }, { attributes: { 16: 1000, 25: 500 } }], {
    hp: 10_100,
    aspd: 105,
  }],
  ['only the crit rate is capped', [{ stats: { crit: 102.5, penetrate: 120 } }], {
    crit: 100,
    penetrate: 120,
  }],
  ['other attributes add nothing', [{ attributes: { 8: 500, 26: 500 } }], {}],
])('%s', (_, bonuses, changed) => {
  // A stat that a case leaves out must still equal its base value.
  expect(lordSheet(base, bonuses)).toEqual({ ...base, ...changed });
});
