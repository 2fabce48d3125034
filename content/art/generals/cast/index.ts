/** How each general looks and fights. A look is one main colour, one trim and one metal. */
import type { General } from '../person.ts';
import { shu } from './shu.ts';
import { warlords } from './warlords.ts';
import { wei } from './wei.ts';
import { wu } from './wu.ts';

export const cast: General[] = [...wei, ...shu, ...wu, ...warlords].sort((one, other) => one.id - other.id);

export function generalOf(id: number): General {
  const found = cast.find((general) => general.id === id);
  if (!found) throw new Error(`Nobody has drawn general ${id}.`);
  return found;
}
