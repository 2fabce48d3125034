import { itemType } from './items.ts';

/** What one piece costs in jade, where a player chooses the quantity. */
export const unitPrices: Readonly<Record<number, number>> = {
  [itemType.zmCoin]: 240,
  [itemType.pkCoin]: 50,
  [itemType.slCoin]: 20,
  [itemType.ropeNum]: 60,
  [itemType.leatherRopeNum]: 120,
  [itemType.goldRopeNum]: 240,
  [itemType.astrologyCoin]: 400,
  [itemType.ascensionCoin]: 50,
  [itemType.kingCoin]: 100,
};
