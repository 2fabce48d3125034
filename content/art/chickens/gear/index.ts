/** All drawers of gear in one. */
import { arms } from './arms.ts';
import { clothes } from './clothes.ts';
import { crowns } from './crowns.ts';
import { greatArms } from './greatArms.ts';
import { greatClothes } from './greatClothes.ts';
import { hats } from './hats.ts';
import { rides } from './rides.ts';

export const gears = { ...hats, ...arms, ...clothes, ...rides, ...crowns, ...greatArms, ...greatClothes };
export type GearName = keyof typeof gears;
