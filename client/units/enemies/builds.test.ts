import { chickens } from '#content/tables/enemies/chickens';
import { arena } from '#testing/arena';
import { expect, it } from 'vitest';

it("no small chicken's health bar floats away from it", () => {
  const fight = arena();
  const astray = chickens.flatMap(({ id, name }) => {
    const { figure } = fight.place(id), top = (figure.puppet.data?.bounds[3] ?? 0) * figure.body.scaleY;
    const gap = Math.round(figure.barHeight - top);
    return gap > 16 ? [`${name}: ${gap}`] : [];
  });
  expect(astray).toEqual([]);
});
