/*
 * Gathers the features of the lord into one list, from his profile and skins to his mounts, ranch
 * and wings, so that they can be registered together.
 */
import { assists } from './assists/index.ts';
import { elements } from './elements/index.ts';
import { mounts } from './mounts/index.ts';
import { profile } from './profile/index.ts';
import { ranch } from './ranch/index.ts';
import { skins } from './skins/index.ts';
import { suits } from './suits/index.ts';
import { titles } from './titles/index.ts';
import { weapons } from './weapons/index.ts';
import { wings } from './wings/index.ts';

export const lordFeatures = [
  profile,
  skins,
  weapons,
  assists,
  mounts,
  ranch,
  titles,
  elements,
  wings,
  suits,
];
