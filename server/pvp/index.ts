import { arena } from './arena/index.ts';
import { kingRoad } from './kingRoad/index.ts';
import { ladder } from './ladder/index.ts';

export const pvpFeatures = [
  arena,
  ladder,
  kingRoad,
];
