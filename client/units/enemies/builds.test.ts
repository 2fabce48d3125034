/*
 * Plays short fights in a test arena and measures the drawn enemies: where their health bars hang,
 * and how their bodies change size.
 */
import { chickens } from '#content/tables/enemies/chickens';
import { arena, strike } from '#testing/arena';
import { expect, it } from 'vitest';
import { boardBottom } from '../geometry.ts';

it("no small chicken's health bar floats away from it", () => {
  const fight = arena();
  const astray = chickens.flatMap(({ id, name }) => {
    const { figure } = fight.place(id);
    const top = (figure.puppet.data?.bounds[3] ?? 0) * figure.body.scaleY;
    const gap = Math.round(figure.barHeight - top);
    // Only a bar too high counts: a gap of 17.4 rounds to 17 and passes, 17.6 fails, and a
    // negative gap passes.
    return gap > 17 ? [`${name}: ${gap}`] : [];
  });
  expect(astray).toEqual([]);
});

it('a boss swells on its way from the gate, so that the board at the top never hides its bar', () => {
  const fight = arena();
  const { node, figure } = fight.spawn(520);
  // The fight runs on between calls, so heights must be asked for from high to low.
  const barAt = (height: number) => {
    fight.until(() => node.y < height);
    return node.y + figure.barHeight;
  };
  expect(barAt(630)).toBeLessThanOrEqual(boardBottom);
  expect(barAt(560)).toBeLessThanOrEqual(boardBottom);
  expect(barAt(300)).toBeGreaterThan(500);
});

it('a struck chicken is squashed for a moment', () => {
  const fight = arena();
  const { figure: { body } } = fight.place(5);
  const whole = body.scaleY;
  strike(fight.units[0], 1);
  expect(fight.run(0.1).units[0].figure.body.scaleY).toBeLessThan(whole);
  expect(fight.run(0.2).units[0].figure.body.scaleY).toBe(whole);
});
