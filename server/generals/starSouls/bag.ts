/** The star souls that no general wears. */
import type { StarSoulData } from '#protocol/messages/common';
import { soulEntry } from '#rules/generals/starSouls';
import { type Account, refuse } from '../../core/index.ts';
import type { Adorned } from '../roster/adornments.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** How many of each star soul are in the bag, by its id. */
    starSouls: Record<number, number>;
  }
}

export function putIn({ starSouls }: Account, id: number, count = 1): void {
  starSouls[id] = (starSouls[id] ?? 0) + count;
}

export function takeOut({ starSouls }: Account, id: number, count = 1): void {
  if ((starSouls[id] ?? 0) < count) refuse('星魂不足');
  starSouls[id] -= count;
  if (starSouls[id] === 0) delete starSouls[id];
}

/** The counts of these star souls as they now stand, each once. An empty slot's 0 is passed over. */
export const entriesOf = ({ starSouls }: Account, ids: readonly number[]): StarSoulData[] =>
  [...new Set(ids)].filter(Boolean).map((id) => soulEntry(id, starSouls[id] ?? 0));

/** Puts all that a general wears back into the bag, and returns the changed entries. */
export function takeOffAll(account: Account, general: Adorned): StarSoulData[] {
  const worn = general.souls?.flat().filter(Boolean) ?? [];
  for (const id of worn) putIn(account, id);
  delete general.souls;
  return entriesOf(account, worn);
}
