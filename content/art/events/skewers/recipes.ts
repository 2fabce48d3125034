/** The skewer draw: its stall, and the meal with a skin for one skewer and one for ten. */
import { picture, puppet } from '../../../recipes.ts';
import { skinned } from '../../effects/combine.ts';
import { oneSkewer, tenSkewers } from './meal.ts';
import { stall } from './stall.ts';

export const recipes = [
  picture('resources', 'image/skewers/stall', stall),
  puppet('resources', 'skeleton_data/boboji', () => ({
    ...skinned({ t1: oneSkewer, t2: tenSkewers }, 'appear loop click', 1),
    density: 1.4,
  })),
];
