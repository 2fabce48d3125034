/** Legs and what they stand in. */
import { type Art, blob, box, form, join, oval, place, type Point, strand, stroke } from '../board/index.ts';
import { drawer, type Side } from './kit.ts';
import type { Foot } from './stances.ts';

const boot = blob([[-15, -5], [-11, -17], [8, -17], [15, -6], [0, 1]]);

export const shoes = drawer()({
  boots: (colour) => form(boot, colour),
  clogs: (colour) =>
    join(
      form(oval(0, -13, 14, 9), '#fff6e6', 3),
      form(box(-18, -9, 36, 7, 3), colour, 3),
      form(box(-13, -4, 8, 8, 2), colour, 2.6),
      form(box(5, -4, 8, 8, 2), colour, 2.6),
    ),
  paws: (colour) =>
    join(
      form(blob([[-19, -4], [-14, -20], [12, -20], [19, -6], [0, 2]]), colour),
      ...[-7, 1, 9].map((x) => stroke(`M${x} -2V-9`, 3)),
    ),
  winged: (colour) =>
    join(
      form(boot, colour),
      ...[0, 1].map((i) =>
        form(
          strand([[-8, -12 - i * 6], [-26, -18 - i * 7], [-40 + i * 6, -30 - i * 8]], [10, 11, 2]),
          '#ffffff',
          2.8,
        )
      ),
    ),
});
export type Shoe = keyof typeof shoes;

/** From the hip to the ground, with a bent knee if the stance has one. */
export function leg(side: Side, hip: Point, [x, y, turn, knee]: Foot, cloth: string, shoe: Art): Art {
  const middle: Point = knee ?? [(hip[0] + x) / 2 + side * 2, (hip[1] + y - 12) / 2];
  return join(
    form(strand([hip, middle, [x, y - 10]], knee ? [24, 27, 18] : [22, 21, 18]), cloth),
    place(shoe, x, y, turn),
  );
}
