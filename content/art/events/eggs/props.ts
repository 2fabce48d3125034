/** The egg, its pieces, the hammer and the chick. The egg stands at 0, 0. */
import { type Art, atRest, bar, blob, box, clipped, curve, form, ink, join, mirrored, oval, palette, patch,
  place, type Point, soft, star, strand, stroke, text } from '../../board/index.ts';
import { demonChicken } from '../../chickens/figure.ts';
import { painted } from '../../effects/effect.ts';

const { gold, red } = palette;
const SHELL = '#ffc62e';

const outline = blob(mirrored([[0, -270], [58, -240], [102, -150], [108, -72], [68, -10], [0, 4]]));

/** Where the egg breaks, from left to right. */
const crack: Point[] = [[-130, -96], [-78, -112], [-52, -78], [-20, -116], [10, -80], [44, -118], [72, -84], [
  130,
  -112,
]];
const crackLine = `M${crack.join('L')}`;

const luckySign = place(
  join(
    form(soft(star(0, 0, 54, 38, 4), 5), red, 3),
    stroke(soft(star(0, 0, 44, 31, 4), 3), 2, gold),
    painted(text('福', 0, 0, 42, { fill: '#ffe9a0' })),
  ),
  0,
  -168,
  -8,
);

export const egg = join(
  form(outline, SHELL, 5),
  stroke(curve([-104, -62], [-50, -40], [0, -36], [50, -40], [104, -62]), 5, '#e08a1e'),
  ...[-66, -22, 22, 66].map((x) => patch(oval(x, -58 - x * x / 420, 6), '#fff0b0')),
  stroke(curve([46, -226], [68, -194], [80, -160]), 11, '#fffbe8'),
  patch(oval(85, -134, 6), '#fffbe8'),
  luckySign,
);

/** The part of the egg on one side of the crack; `beyond` is a y on that side. */
function half(id: string, beyond: number): Art {
  const side = `${crackLine}L130 ${beyond}L-130 ${beyond}Z`;
  const edge = clipped(`${id}Edge`, outline, stroke(crackLine, 8, ink).paint);
  return painted(clipped(id, side, egg.paint + edge));
}

export const cup = half('cup', 40);
/** Around its own middle, so that it can tumble. */
export const lid = place(half('lid', -300), 0, 180);

export const splinter = (size: number) =>
  form(
    soft([[-size, size * 0.5], [-size * 0.3, -size], [size * 0.2, -size * 0.3], [size, -size * 0.5], [
      size * 0.4,
      size,
    ]], 2),
    SHELL,
    3,
  );

export const coin = join(form(oval(0, 0, 17), gold, 3), form(box(-5, -5, 10, 10, 1), '#b5651d', 2));

/** The straw in front of the egg. */
export const nest = join(
  form(
    blob([[-124, -26], [-70, -12], [0, -6], [70, -12], [124, -26], [104, 12], [0, 28], [-104, 12]]),
    '#d99a48',
    4,
  ),
  ...[-96, -58, -20, 20, 58, 96].map((x, i) =>
    form(
      strand([[x - 28, i % 2 ? 10 : -10], [x, 4 - Math.abs(x) / 10], [x + 28, i % 2 ? -12 : 8]], [3, 9, 3]),
      '#f2c56e',
      2,
    )
  ),
);

/** Held at 0, 0, with its head 190 above. */
export const hammer = join(
  bar('M0 -160V10', 20, red),
  form(oval(0, 16, 15), gold),
  form(box(-54, -228, 108, 76, 16), gold, 4),
  ...[-1, 1].map((side) => form(box(side * 56 - 13, -235, 26, 90, 10), '#ffe27a', 4)),
  painted(text('砸', 0, -190, 48, { fill: '#a3501c' })),
);

/** Who was asleep in the egg. */
export const chick = (feathers: string): Art =>
  atRest(
    demonChicken({
      id: 0,
      feathers,
      tail: '#f6a92c',
      eyes: 'dizzy',
      beak: 'tongue',
      feet: false,
      tilt: 8,
      gait: 'hop',
    }),
  );
