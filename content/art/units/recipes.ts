/** The small pictures that hang on units in battle. */
import { atlas, centred, type Recipe } from '../../recipes.ts';
import { box, drawn, group, ink, oval, palette, soft, star } from '../board/index.ts';
import { icons } from '../icons/index.ts';

const shape = (path: string, fill: string, more = '') => `<path d="${path}" fill="${fill}" ${more}/>`;

const strip = (width: number, height: number, svg: string) => ({ svg, width, height, density: 3 });

export const recipes: Recipe[] = [
  atlas('resources', 'textrue/units', () => ({
    barBack: strip(64, 11, shape(box(0, 0, 64, 11, 5), ink) + shape(box(2, 2, 60, 7, 3), '#6b403a')),
    bossBar: strip(
      144,
      26,
      shape(box(0, 0, 144, 26, 11), ink) + shape(box(2, 2, 140, 22, 9), palette.gold)
        + shape(box(5, 5, 134, 16, 6), '#3d1424'),
    ),
    // Pale, to be tinted.
    barFill: strip(
      60,
      7,
      shape(box(0, 0, 60, 7, 3), '#dcdcdc') + shape(box(1.5, 0.5, 57, 3, 1.5), '#ffffff'),
    ),
    // Beside the bar of a boss.
    crown: strip(46, 46, group(drawn(icons.crown()), 23, 23, 0.43)),
    // Lies under a boss.
    demonRing: centred(
      `<g transform="scale(1 0.42)">${
        shape(
          soft(star(0, 0, 96, 72, 14), 3),
          '#7a2fb0',
          `stroke="${ink}" stroke-width="5" stroke-linejoin="round"`,
        )
        + shape(oval(0, 0, 64), '#3d1457', 'stroke="#ff5a7a" stroke-width="6"')
      }</g>`,
      200,
      88,
    ),
  })),
];
