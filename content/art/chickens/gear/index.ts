/** All drawers of gear in one. */
import { arms } from './arms.ts';
import { clothes } from './clothes.ts';
import { crowns } from './crowns.ts';
import { greatArms } from './greatArms.ts';
import { greatClothes } from './greatClothes.ts';
import { hats } from './hats.ts';
import { loads } from './loads.ts';
import { masks } from './masks.ts';
import { rides } from './rides.ts';
import { trappings } from './trappings.ts';

export const gears = {
  ...hats,
  ...masks,
  ...arms,
  ...clothes,
  ...loads,
  ...rides,
  ...crowns,
  ...greatArms,
  ...greatClothes,
  ...trappings,
};
export type GearName = keyof typeof gears;
