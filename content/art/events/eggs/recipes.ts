/** The egg smash: its fair, and the egg with a skin for one smash and one for ten. */
import { picture, puppet, type Recipe } from '#content/recipes';
import { skinned } from '../../effects/combine.ts';
import { fair } from './fair.ts';
import { singleSmash, tenfoldSmash } from './smash.ts';

export const recipes: Recipe[] = [
  picture('resources', 'image/eggs/fair', () => ({ svg: fair(), width: 740, height: 1600, density: 1.3 })),
  puppet('resources', 'skeleton_data/zadan', () => ({
    ...skinned({ t1: singleSmash, t2: tenfoldSmash }, 'appear loop click', 1.2),
    density: 1.5,
  })),
];
