/** Astrology: the terrace with its sphere, and the sky of a draw's result. */
import { centred, picture, puppet, type Recipe } from '#content/recipes';
import { single, skinned } from '../../effects/combine.ts';
import { auras, landings } from './auras.ts';
import { sphere } from './sphere.ts';
import { deepSky, meteor, rooster, terrace } from './terrace.ts';

/**
 * Lists what gets built for astrology, each entry pairing an output path with a function that
 * makes its content. The two full backdrops share this size, which matches the space their
 * drawings fill. The sphere is a single puppet with three clips, while auras and landings become
 * puppets with one skin for each key.
 */
const view = { width: 740, height: 1600 };

export const recipes: Recipe[] = [
  picture('resources', 'image/astrology/terrace', () => ({ svg: terrace(), ...view, density: 1.3 })),
  picture('resources', 'image/astrology/sky', () => ({ svg: deepSky(), ...view, density: 1 })),
  picture('resources', 'image/astrology/rooster', () => ({ ...centred(rooster(), 740, 1000), density: 0.7 })),
  picture('resources', 'image/astrology/meteor', () => centred(meteor(), 500, 80)),
  puppet('resources', 'skeleton_data/zhanxing', () => ({
    ...single(sphere, 'appear loop click', 1),
    density: 1.4,
  })),
  puppet('resources', 'skeleton_data/mingwen', () => skinned(auras, 'a1', 1)),
  puppet('resources', 'skeleton_data/mingwen1', () => skinned(landings, 'a1', 1)),
];
