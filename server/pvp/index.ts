/*
 * Gathers the features of the contests between players into one list, the arena's pass as one of
 * its own.
 */
import { arena, arenaPass } from './arena/index.ts';
import { kingRoad } from './kingRoad/index.ts';
import { ladder } from './ladder/index.ts';
import { leaderboards } from './leaderboards/index.ts';

export const pvpFeatures = [
  arena,
  arenaPass,
  ladder,
  kingRoad,
  leaderboards,
];
