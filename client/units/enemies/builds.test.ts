import { chickens } from '#content/tables/enemies/chickens';
import { arena, strike } from '#testing/arena';
import { expect, it } from 'vitest';

it("no small chicken's health bar floats away from it", () => {
  const fight = arena();
  const astray = chickens.flatMap(({ id, name }) => {
    const { figure } = fight.place(id), top = (figure.puppet.data?.bounds[3] ?? 0) * figure.body.scaleY;
    const gap = Math.round(figure.barHeight - top);
    return gap > 17 ? [`${name}: ${gap}`] : [];
  });
  expect(astray).toEqual([]);
});

it('a boss swells on its way from the gate, so that its bar never hides behind the board at the top', () => {
  const fight = arena(), boss = fight.spawn(520), tops: number[] = [], heights: number[] = [];
  fight.until(() => {
    tops.push(boss.node.y + boss.figure.barHeight);
    heights.push(boss.figure.barHeight);
    return boss.node.y < 300;
  });
  expect([Math.max(...tops) < 790, heights[5] < 100, heights.at(-1)! > 200]).toEqual([true, true, true]);
});

it('a struck chicken is squashed for a moment', () => {
  const fight = arena(), { figure: { body } } = fight.place(5), whole = body.scaleY;
  strike(fight.units[0], 1);
  expect(fight.run(0.1).units[0].figure.body.scaleY).toBeLessThan(whole);
  expect(fight.run(0.2).units[0].figure.body.scaleY).toBe(whole);
});
