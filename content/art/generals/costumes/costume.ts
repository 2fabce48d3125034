/** What costumes have in common. */
import type { Person } from '../person.ts';

export interface Costume {
  /** 100 + the general's id, followed by three digits. */
  id: number;
  /** Its name in the general's puppet. */
  skin: 't2' | 't3';
  look: Partial<Person>;
}

/** The four beasts glow in colours of their own. */
export const beast = { dragon: '#00ffa8', tiger: '#b72bff', phoenix: '#ff3c00', turtle: '#deff00' };

export const gold = '#ffcf4a';

/** Nothing on the shoulders, nothing on the back. */
export const bare = {
  pack: undefined,
  front: undefined,
  pads: undefined,
  cape: undefined,
  plume: undefined,
  air: undefined,
} satisfies Partial<Person>;
