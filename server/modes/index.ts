import { bossChallenge } from './bossChallenge/index.ts';
import { caverns } from './caverns/index.ts';
import { dragon } from './dragon/index.ts';
import { floors } from './floors/index.ts';
import { gates } from './gates/index.ts';
import { invasion } from './invasion/index.ts';
import { road } from './road/index.ts';
import { trial } from './trial/index.ts';

export const modeFeatures = [
  floors,
  trial,
  bossChallenge,
  caverns,
  road,
  gates,
  ...invasion,
  dragon,
];
