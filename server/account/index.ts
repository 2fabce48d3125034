import { bag } from './bag/index.ts';
import { settings } from './settings/index.ts';
import { perks } from './settings/perks.ts';

export const accountFeatures = [
  settings,
  perks,
  bag,
];
