/** Everybody who comes through the gates, by the appearance that the enemy lists name. */
import type { Chicken } from '../figure.ts';
import { greatOnes } from './greatOnes.ts';
import { midBosses } from './midBosses.ts';
import { tricksters } from './tricksters.ts';
import { walkers } from './walkers.ts';

export const flock: Chicken[] = [...greatOnes, ...midBosses, ...walkers, ...tricksters].sort((one, other) =>
  one.id - other.id
);
