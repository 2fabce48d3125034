/*
 * Builds one still picture of a sleeping chicken. The figure's parts come from the shared chicken
 * drawing, a night cap with a snore bubble is added as one more part hung on the head, and the
 * posed whole is laid over a shadow with two snore letters beside it.
 */
import { type Art, blob, curve, form, groundShadow, group, join, oval, palette, type Part, patch, place,
  posed, soft, stroke, text } from '../board/index.ts';
import { demonChicken } from '../chickens/figure.ts';
import { fill, piece } from './surfaces.ts';

/** Around the middle between the eyes: a night cap, and the bubble of a snore. */
const bedThings = (): Art =>
  join(
    form(
      blob([
        [-42, -24],
        [-30, -58],
        [8, -76],
        [52, -60],
        [80, -26],
        [68, -20],
        [44, -36],
        [42, -24],
        [0, -32],
      ]),
      '#5f8fd6',
    ),
    stroke(curve([-22, -48], [10, -60], [48, -46]), 6, '#a9cdf5'),
    form(oval(78, -18, 12), palette.white),
    form(soft([[-50, -28], [0, -40], [48, -28], [46, -14], [0, -25], [-48, -14]], 6), palette.white),
    form(oval(28, 34, 17), '#bfe6f5', 3),
    patch(oval(34, 28, 5, 4), '#ffffff'),
  );

/** Who is found in an empty list. */
export function sleeper() {
  const { parts } = demonChicken({
    id: 0,
    feathers: '#fff1d6',
    tail: '#b05fa8',
    eyes: 'asleep',
    beak: 'shut',
    horns: false,
    tilt: -7,
    gait: 'hop',
  });
  const [x, y] = parts.find((part) => part.name === 'head')?.pivot ?? [0, 0];
  // The cap shares the head's pivot, so both turn about one point. Its art is drawn around the
  // middle between the eyes, hence the lift of 26.
  const cap: Part = { name: 'cap', parent: 'head', z: 99, pivot: [x, y], art: place(bedThings(), x, y - 26) };
  const scene = fill(oval(0, 2, 130, 26), palette.paperDark)
    + group(groundShadow(130, 0.3) + posed({ parts: [...parts, cap] }), 0, 0, 1.15)
    + text('呼', 128, -168, 30, { fill: '#7fa9cf' })
    + text('呼', 156, -202, 22, { fill: '#a3c1dc' });
  // Moves the ground point to 170, 228, so the upper letter at 156, -202 lands at 326, 26, inside
  // the 340 by 260 piece.
  return piece(340, 260, 4, group(scene, 170, 228));
}
