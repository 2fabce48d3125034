/*
 * Checks the box formulas on hand-made floors, so the expected numbers don't depend on the game's
 * tables. One test takes `boxOf` through neighbours and capacity, the other pays one fixed box out
 * both ways.
 */
import { expect, test } from 'vitest';
import type { BoxLevelRow, FloorRow } from '#content/tables/modes/floors';
import { boxOf, sharesOf, yieldOf } from './floors.ts';

const floor = (id: number, type: number, neighbors: number, Item = 1): FloorRow => ({
  id,
  type,
  neighbors,
  Item,
  name: '',
  speekArr: '',
  Stone: [3, 0],
  time: 10_800,
  Seconds: 12,
  output: 80,
  time_1: 10_800,
  Second1: 6,
  output_1: 80,
});
const [mint, smithy, school] = [floor(1, 0, 3), floor(2, 3, 1, 9), floor(3, 4, 2, 6)];
/**
 * The ceiling lengthens 10,800 seconds to 12,000, so the last case stops at 12,000 * 80 / 12 =
 * 80,000.
 */
const level: BoxLevelRow = { id: 2, lv: 2, ceiling: 1200, lumber: [4, 0] };

test.each([
  ['alone', [mint], 3600, 24_000],
  ['above its helper', [smithy, mint], 3600, 48_000],
  ['below its helper', [mint, smithy], 3600, 48_000],
  ['a floor away from it', [mint, school, smithy], 3600, 24_000],
  ['beyond its capacity', [mint], 99_999, 80_000],
])('what a floor makes %s', (_, seats, seconds, raw) => {
  expect(boxOf(seats, mint, level, seconds).raw).toBe(raw);
});

test('one floor rounds bonus upon bonus, all floors round each share of the base', () => {
  const box = { doubled: false, capacity: 1, stored: 1, raw: 19.5 };
  const bonuses = { production: 10, vip: 15 };
  // 19.5 becomes floor(21.45) = 21, then floor(24.15) = 24.
  expect(yieldOf(box, bonuses)).toBe(24);
  // Each mint box gives floor(19 * 15 / 100) = 2 for VIP, so 4 together; 15% of the summed 38
  // would give 5.
  expect(sharesOf([[mint, box], [smithy, box], [mint, box]], bonuses)).toEqual([
    { item: 1, base: 38, vip: 4, production: 2 },
    { item: 9, base: 19, vip: 2, production: 1 },
  ]);
});
