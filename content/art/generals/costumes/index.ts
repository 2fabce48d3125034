/** A costume says only what differs from the general's usual look. */
import { generalOf } from '../cast/index.ts';
import type { General, Person } from '../person.ts';
import type { Costume } from './costume.ts';
import { shu } from './shu.ts';
import { warlords } from './warlords.ts';
import { wei } from './wei.ts';
import { wu } from './wu.ts';

export const costumes: Costume[] = [...wei, ...shu, ...wu, ...warlords].sort((one, other) =>
  one.id - other.id
);

const wearerOf = ({ id }: Costume) => Math.floor(id / 1000) - 100;

export const dressed = (costume: Costume): Person => ({ ...generalOf(wearerOf(costume)), ...costume.look });

/** General 54 turns into a hunter for his big skill; `s2` goes with his costume. */
const hunter: Partial<Person> = {
  pack: ['hawkwings', '#d9772a'],
  cape: undefined,
  temper: 'fiery',
  iris: '#ffb12e',
  air: ['sparks', '#ffdc6a'],
};

/** All skins of a general's puppet by their names; `t1` is the usual look. */
export function skinsOf(general: General): Record<string, Person> {
  const skins: Record<string, Person> = { t1: general };
  for (const costume of costumes)
    if (wearerOf(costume) === general.id) skins[costume.skin] = dressed(costume);
  if (general.id !== 54) return skins;
  return {
    ...skins,
    s1: { ...general, ...hunter },
    s2: { ...skins.t2, ...hunter, pack: ['hawkwings', '#bfe6e4'] },
  };
}
