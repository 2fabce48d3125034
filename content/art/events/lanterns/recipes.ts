/** The golden dragon: its night, its name, the lanterns, and fireworks for five firecrackers and for ten. */
import { centred, picture, puppet, type Recipe } from '#content/recipes';
import { single, skinned } from '../../effects/combine.ts';
import { fewRockets, lantern, manyRockets } from './lights.ts';
import { dragon, lettering, night } from './night.ts';

export const recipes: Recipe[] = [
  picture('resources', 'image/goldenDragon/lhbg', night),
  picture('resources', 'image/goldenDragon/lhzi', () => centred(lettering(), 440, 112)),
  picture('resources', 'image/goldenDragon/dragon', () => centred(dragon(), 760, 250)),
  puppet('resources', 'skeleton_data/denglong', () => ({
    ...single(lantern, 'a1 a2 a3 a4', 1),
    density: 1.8,
  })),
  puppet(
    'resources',
    'skeleton_data/yanhua',
    () => skinned({ t1: fewRockets, t2: manyRockets }, 'animation', 1),
  ),
];
