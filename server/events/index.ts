/*
 * Gathers the features of the individual events into one exported list. A new event has to be both
 * imported and added to the array to be part of it.
 */
import { capsules } from './capsules/index.ts';
import { dice } from './dice/index.ts';
import { dig } from './dig/index.ts';
import { eggs } from './eggs/index.ts';
import { journey } from './journey/index.ts';
import { lanterns } from './lanterns/index.ts';
import { pavilion } from './pavilion/index.ts';
import { pond } from './pond/index.ts';
import { secretArea } from './secretArea/index.ts';
import { sevenRank } from './sevenRank/index.ts';
import { skewers } from './skewers/index.ts';
import { treasureBoxes } from './treasureBoxes/index.ts';

export const eventFeatures = [
  eggs,
  secretArea,
  pavilion,
  lanterns,
  treasureBoxes,
  journey,
  sevenRank,
  dice,
  skewers,
  capsules,
  dig,
  pond,
];
