/** What generals and icons hold. The hand is at 0, 0; the business end points up. */
import { type Art, join } from '../../board/index.ts';
import { blades } from './blades.ts';
import { bows } from './bows.ts';
import { heavy } from './heavy.ts';
import { wonders } from './wonders.ts';

export { nocked } from './bows.ts';

const drawings = { ...blades, ...heavy, ...bows, ...wonders, none: () => join() };

export type WeaponName = keyof typeof drawings;
export const weapons: Record<WeaponName, (colour: string) => Art> = drawings;
