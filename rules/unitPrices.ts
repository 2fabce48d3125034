import { itemType } from './items.ts';

/** What one piece costs in jade, where the quantity dialog sells it. */
export const unitPrices: Readonly<Record<number, number>> = {
  [itemType.zmCoin]: 240,
  [itemType.ropeNum]: 60,
  [itemType.leatherRopeNum]: 120,
  [itemType.goldRopeNum]: 240,
  [itemType.astrologyCoin]: 400,
  [itemType.ascensionCoin]: 50,
  [itemType.kingCoin]: 100,
};
