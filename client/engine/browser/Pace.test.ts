/*
 * Feeds `Pace` the times of simulated frames and counts the steps it grants, over a whole minute
 * or across one long gap.
 */
import { expect, test } from 'vitest';
import { Pace } from './Pace.ts';

/** The steps of each frame of a minute, on a display whose clock is coarse and unsteady. */
function stepsOn(hertz: number): number[] {
  const pace = new Pace();
  return Array.from(
    { length: Math.round(60 * hertz) },
    (_, frame) => pace.stepsAt(Math.round(frame * 1000 / hertz + Math.sin(frame * 7))),
  );
}

test.each([20, 24, 30, 45, 50, 59.94, 60, 75, 90, 120, 144])('a second has sixty steps at %d Hz', (hertz) => {
  const perSecond = stepsOn(hertz).reduce((sum, steps) => sum + steps) / 60;
  expect(perSecond).toBeCloseTo(60, 0);
});

test('a display that is slightly slow stutters only to catch up', () => {
  const uneven = stepsOn(59.94).filter((steps) => steps !== 1);
  expect(uneven).toEqual([2, 2, 2]);
});

test('a long gap is not made up', () => {
  const pace = new Pace();
  // 5000 ms are 300 steps: four are made and the rest dropped, so the next frames owe nothing and
  // make one each.
  expect([0, 5000, 5017, 5033].map((time) => pace.stepsAt(time))).toEqual([1, 4, 1, 1]);
});
