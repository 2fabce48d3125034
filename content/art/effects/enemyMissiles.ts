/** What chickens and bosses throw. It flies to the right. */
import { bar, blob, box, curve, form, ink, join, oval, palette, patch, place, shadeOf, soft,
  stroke } from '../board/index.ts';
import { arrow, ball, heads, smoke, tassel, tick } from './arrows.ts';
import { bits } from './bits.ts';
import { light } from './light.ts';

/**
 * Drawn around 0, 0 to lie on a round body, so it must come after that body in a `join`. The brows
 * frown because both fall towards the beak: the left one runs from -15, -12 down to -4, -8, the
 * right one from 14, -14 down to 3, -12.
 */
const henFace = join(
  ...[-9, 9].map((x) =>
    join(
      patch(oval(x, -3, 5, 6), '#fff6e6'),
      patch(oval(x + 1, -2, 2.6, 3.4), ink),
      stroke(`M${x - 6} -12L${x + 5} ${x < 0 ? -8 : -14}`, 3.4, '#fff6e6'),
    )
  ),
  form(soft([[-6, 6], [6, 6], [0, 15]], 2), '#f6a92c', 2.4),
);

/**
 * These are bare drawings without keys or clips, in contrast to the effects. The front points to
 * positive x and trails reach into negative x. Art that was made upright has to be turned first:
 * the flames of `zd_m_026` get 90 and 96 degrees, which swings their tips from up to right. Parts
 * are painted in order, so smoke and shafts come before the body or head that covers their ends.
 * In `zd_m_526` the factor 1.6 bends the outer bands from 12 to a control point at 19.2 while the
 * middle one stays straight, which makes the flat oval look round.
 */
export const enemyMissiles = {
  zd_m_006: join(
    form(
      blob([
        [56, -18],
        [42, -2],
        [10, -17],
        [-34, -14],
        [-56, 0],
        [-34, 14],
        [10, 17],
        [42, 4],
        [56, 20],
        [50, 0],
      ]),
      '#b9c0c4',
    ),
    stroke('M-34 -3l7 6M-27 -3l-7 6', 3.6),
    ...[-6, 10, 24].map((x) => stroke(`M${x} -9q6 9 0 18`, 3, shadeOf('#b9c0c4'))),
  ),
  zd_m_009: join(
    stroke('M6 -24Q12 -40 26 -40', 6, '#e6c98c'),
    place(bits.twinkle('#ffe27a', 15), 28, -41),
    ball('#5d5668', 28),
    henFace,
  ),
  zd_m_014: join(
    place(bits.egg('#b8d47a'), 0, 0, 80),
    ...[-10, 10].map((y) => stroke(curve([-36, y], [-46, y - 6], [-56, y + 4], [-66, y - 2]), 5, '#8fb04a')),
  ),
  zd_m_016: join(
    bar('M-48 0H20', 9, '#a8623a'),
    form(box(12, -27, 28, 54, 6), '#8794a6'),
    patch(box(31, -21, 5, 40, 2), '#dfe6ee', 0.8),
  ),
  zd_m_026: join(place(bits.flame(), -20, 0, 90, 1.1), place(bits.flame('#ff8a3c'), -34, 10, 96, 0.7)),
  zd_m_030: arrow({ shaft: '#6d7687', head: '#e2402f', feathers: '#4b4558', thick: 6 }),
  zd_m_034: join(
    form(soft([[-34, 8], [-26, -24], [2, -36], [30, -22], [36, 10], [12, 34], [-20, 30]], 12), '#a89a9a'),
    patch(blob([[-28, -12], [-14, -30], [10, -34], [24, -20], [2, -16], [-14, -4]]), '#8cb45a'),
    stroke('M2 4l12 8M-12 12l6 8', 4, '#75686c'),
  ),
  zd_m_038: join(
    ...[-38, 0, 38].map((x) =>
      join(form(oval(x, 0, 18, 20), '#ffc93f'), form(box(x - 5, -5, 10, 10, 2), '#b96a22', 2.4))
    ),
  ),
  zd_m_041: join(smoke('#4b3a44'), ball('#f4662f', 21), patch(oval(4, -2, 11), '#ffc93f')),
  zd_m_047: join(
    light(blob([[-64, 0], [-30, -16], [0, -18], [0, 18], [-30, 14]]), '#d9e6ff', 0.6),
    form(blob([[-34, 2], [-20, -18], [6, -26], [28, -14], [32, 6], [14, 24], [-12, 20]]), '#eef3ff'),
    ...[4, 20].map((x) => patch(oval(x, -6, 4, 6), ink)),
    form(soft([[24, 0], [40, 3], [24, 9]], 2), '#f6a92c', 2.4),
  ),
  zd_m_052: join(
    bar('M-74 0H34', 10, '#8a4b2d'),
    heads.heavy(palette.steel),
    form(
      soft([[-40, 4], [10, 4], [4, 18], [12, 32], [-8, 26], [-20, 36], [-30, 24], [-42, 30]], 3),
      '#b8303a',
      tick,
    ),
  ),
  zd_m_058: join(
    light(blob([[-60, -14], [0, -30], [10, 0], [0, 26], [-60, 12]]), '#8a55d8', 0.35),
    form('M-30 -36Q52 -20 26 36Q12 -4 -30 -36Z', '#8a55d8'),
  ),
  zd_m_519: arrow({
    extra: join(
      form(box(28, -19, 34, 38, 5), '#c98a4f', tick),
      ...[37, 45, 53].map((x) => stroke(`M${x} -16V16`, 3.4, '#7a4a30')),
    ),
  }),
  zd_m_526: join(
    bar('M-54 0H10', 10, '#8a4b2d'),
    form(oval(28, 0, 30, 26), '#9aa6b5'),
    ...[-12, 0, 12].map((y) => stroke(curve([2, y], [28, y * 1.6], [55, y]), 3.4, '#6d7687')),
  ),
  zd_m_528: join(
    bar('M-56 0H34', 9, '#5d2f2a'),
    heads.point(palette.steel),
    form(soft([[8, 4], [34, 4], [38, 26], [18, 34], [4, 22]], 5), palette.steel),
    tassel(-10),
  ),
};
