import type { CommonAward } from '#protocol/messages/common';
import { itemType } from '#rules/items';

/** Pairs of item type and count, as the tables write awards and prices. */
export type Items = readonly (readonly number[])[];

export { itemType };

/** The counters that an award names by a field of their own. All others travel under `goods`. */
const namedCounters = [
  'coin',
  'yxCoin',
  'ztCoin',
  'mcCoin',
  'jjCoin',
  'expNum',
  'zmCoin',
  'zbCoin',
  'pkCoin',
  'relicCoin',
  'skinCoin',
  'adamaCoin',
  'battleExp',
  'ropeNum',
  'leatherRopeNum',
  'goldRopeNum',
  'copperHorseBrand',
  'silverHorseBrand',
  'goldHorseBrand',
  'horseSoul',
  'astrologyCoin',
  'starSoulCoin',
  'animalEssenceCoin',
  'leagueCoin',
  'voucher',
] as const;

const nameOfType = new Map(namedCounters.map((name) => [itemType[name], name]));

export function listCounter(award: CommonAward, type: number, count: number): void {
  const name = nameOfType.get(type);
  if (name) award[name] = (award[name] ?? 0) + count;
  else award.goods = { ...award.goods, [type]: (award.goods?.[type] ?? 0) + count };
}

/** Sums up the counts of each item type, without those of 0. A negative or broken count is a fault of the caller. */
export function totals(items: Items): Map<number, number> {
  const sums = new Map<number, number>();
  for (const [type, count = 0] of items) {
    if (!Number.isSafeInteger(count) || count < 0) throw new RangeError(`${count} of the item ${type}`);
    if (count > 0) sums.set(type, (sums.get(type) ?? 0) + count);
  }
  return sums;
}
