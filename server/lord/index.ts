import { elements } from './elements/index.ts';
import { profile } from './profile/index.ts';
import { wings } from './wings/index.ts';

export const lordFeatures = [
  profile,
  elements,
  wings,
];
