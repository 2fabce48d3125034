/*
 * Plays seed 1 for fourteen minutes and checks in the diary that the robot met no dead end, won
 * enough stages and did each kind of deed.
 */
import { expect, it } from 'vitest';
import { play } from './play.ts';

it('is led through the tutorial, and then recruits, seats and wins on by itself', () => {
  const diary = play({ seed: 1, minutes: 14 });
  const lines = diary.lines();
  expect(diary.entries.filter(({ kind }) => kind === 'stuck')).toEqual([]);
  expect(diary.count('won')).toBeGreaterThanOrEqual(11);
  for (const deed of ['drew', 'seated', 'raised', 'claimed', 'built']) expect(lines.join()).toContain(deed);
});
