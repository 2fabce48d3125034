import { quality3, quality4 } from './quality3and4.ts';
import { quality5 } from './quality5.ts';
import { quality6Ranged } from './quality6Ranged.ts';
import { quality6Warriors } from './quality6Warriors.ts';
import { quality7 } from './quality7.ts';

/** All kits, in the order of the generals' ids. */
export const kits = [
  ...quality3,
  ...quality4,
  ...quality5,
  ...quality6Warriors,
  ...quality6Ranged,
  ...quality7,
]
  .sort((a, b) => a.id - b.id);
