/** The server names a divine weapon by its prime id; the store, by the id of its present rank. */
import type { Knapsack, Weaponry } from '#protocol/messages/common';
import { primeWeaponId } from '#rules/items';
import { LEVELS_A_RANK, WEAPON_RANKS } from '#rules/lord/weapons';
import { store } from './records.ts';

const primeOf = (entry: Weaponry) => entry.WeaponryId - entry.JjLevel + 1;

/**
 * Turns entries from the server's form into the store's, in place. A newer server may know higher ranks and levels than
 * the tables: they count as the last.
 */
export function getGod(entries: Weaponry[]): Weaponry[] {
  for (const entry of entries) {
    entry.JjLevel = Math.min(entry.JjLevel, WEAPON_RANKS);
    entry.Level = Math.min(entry.Level, LEVELS_A_RANK * WEAPON_RANKS);
    entry.WeaponryId += entry.JjLevel - 1;
  }
  return entries;
}

/** The prime id, if one of the entries is that weapon. */
export const getGodRelic = (entries: readonly Weaponry[], primeId: number): number | undefined =>
  entries.some((entry) => primeOf(entry) === primeId) ? primeId : undefined;

export function getPrimeID(entries: readonly Weaponry[], weaponId: number): number | undefined {
  const entry = entries.find(({ WeaponryId }) => WeaponryId === weaponId);
  return entry && primeOf(entry);
}

/** The player's entry of a weapon, by the id of any of its ranks. */
export const ownedWeapon = (weaponId: number): Weaponry | undefined =>
  store.pinfo.weaponry.find((entry) => primeWeaponId(entry.WeaponryId) === primeWeaponId(weaponId));

/** Takes the shard counts of the listed weapons from the server. */
export function setPinfoSbBy(entries: readonly Pick<Weaponry, 'WeaponryId' | 'ChipNum'>[]): void {
  for (const { WeaponryId, ChipNum } of entries) {
    const owned = ownedWeapon(WeaponryId);
    if (owned) owned.ChipNum = ChipNum;
  }
}

/** Puts one piece into the knapsack. */
export function g_getGoodFun(goods: Partial<Knapsack> & { gType?: number }): void {
  const knapsack: (Knapsack & { gType?: number })[] = store.pinfo.knapsack;
  const held = knapsack.find(({ gID, gType = 0 }) => gID === goods.gID && gType === (goods.gType ?? 0));
  if (held) held.gNum++;
  else knapsack.push({ gType: 0, gID: 0, glv: 0, gNum: 0, ...goods });
}
