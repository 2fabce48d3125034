/** What generals wear on their heads. The forehead ends at y = -174, the crown of the head is at -207. */
import { type Art, form, soft, star } from '../../board/index.ts';
import { beasts } from './beasts.ts';
import { caps } from './caps.ts';
import { crowns } from './crowns.ts';
import { helmets } from './helmets.ts';

export const hats = { ...helmets, ...beasts, ...crowns, ...caps };

export type Hat = keyof typeof hats;

/** What of a hat lies behind the head. */
export const hatBacks: Partial<Record<Hat, (main: string, trim: string) => Art>> = {
  lionhead: (_, trim) => form(soft(star(0, -168, 110, 84, 13), 11), trim),
  liondance: (_, trim) => form(soft(star(0, -178, 122, 96, 15), 10), trim),
};
