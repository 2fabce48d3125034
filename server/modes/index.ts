import { caverns } from './caverns/index.ts';
import { dragon } from './dragon/index.ts';
import { floors } from './floors/index.ts';
import { gates } from './gates/index.ts';
import { invasion } from './invasion/index.ts';
import { trial } from './trial/index.ts';

export const modeFeatures = [
  floors,
  trial,
  caverns,
  gates,
  invasion,
  dragon,
];
