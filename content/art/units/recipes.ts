/** The small pictures that hang on units in battle. */
import { atlas, centred, type Recipe } from '../../recipes.ts';
import { box, ink, soft, star } from '../board/index.ts';

const shape = (path: string, fill: string, more = '') => `<path d="${path}" fill="${fill}" ${more}/>`;

/** Stretches to any length. */
const pill = (height: number, svg: string) => ({
  svg,
  width: 24,
  height,
  slice: [0, height / 2, 0, height / 2] as [number, number, number, number],
  density: 3,
});

export const recipes: Recipe[] = [
  atlas('resources', 'textrue/units', () => ({
    barBack: pill(11, shape(box(0, 0, 24, 11, 5.5), ink) + shape(box(2, 2, 20, 7, 3.5), '#6b403a')),
    // Pale, to be tinted.
    barFill: pill(7, shape(box(0, 0, 24, 7, 3.5), '#dcdcdc') + shape(box(1.5, 0.5, 21, 3, 1.5), '#ffffff')),
    burst: centred(
      shape(
        soft(star(0, 0, 48, 31, 11), 1.5),
        '#e8483c',
        `stroke="${ink}" stroke-width="3" stroke-linejoin="round"`,
      )
        + shape(soft(star(0, 0, 38, 25, 11), 1.5), '#ffc93c'),
      102,
    ),
  })),
];
