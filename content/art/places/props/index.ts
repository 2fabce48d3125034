/** Everything that can stand at a margin, by name. */
import { animals } from './animals.ts';
import { camp } from './camp.ts';
import { plants } from './plants.ts';
import { shore } from './shore.ts';
import { shrines } from './shrines.ts';
import { siege } from './siege.ts';
import { trees } from './trees.ts';
import { village } from './village.ts';

export const props = { ...trees, ...plants, ...camp, ...siege, ...village, ...shrines, ...animals, ...shore };
export type PropName = keyof typeof props;
