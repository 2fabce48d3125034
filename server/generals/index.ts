import { recruit } from './recruit/index.ts';
import { roster } from './roster/index.ts';
import { handbook } from './roster/handbook.ts';
import { tokens } from './tokens/index.ts';

export const generalFeatures = [
  roster,
  handbook,
  recruit,
  tokens,
];
