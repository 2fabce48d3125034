/** The skewer draw. */
import { type AwardPair, itemType } from '#rules/items';
import { skewerGrandPrizes } from '#rules/skewers';
import { drawPacks, type KitRows, rankRows } from './kitRows.ts';
import { wing } from './prizes.ts';

const { coin, yxCoin: jade, jjCoin: soulCoin, zbCoin: gearStone, skinCoin, zmCoin: recruitToken } = itemType;
const { relicCoin: meteorIron, wxStone: elementStone, coupon, voucher } = itemType;

/** What hangs on a skewer. The weights add up to 1000. */
export const skewerPrizes: { weight: number; prize: AwardPair }[] = [
  { weight: 8, prize: skewerGrandPrizes[0] },
  { weight: 2, prize: skewerGrandPrizes[1] },
  { weight: 5, prize: [wing.bat, 1] },
  { weight: 15, prize: [wing.white, 1] },
  { weight: 50, prize: [recruitToken, 1] },
  { weight: 100, prize: [jade, 30] },
  { weight: 100, prize: [skinCoin, 20] },
  { weight: 100, prize: [elementStone, 10] },
  { weight: 120, prize: [meteorIron, 10] },
  { weight: 150, prize: [gearStone, 60] },
  { weight: 150, prize: [soulCoin, 500] },
  { weight: 200, prize: [coin, 30_000] },
];

/**
 * The coupons that each player is sent as the event begins: for three handfuls, and a single skewer. Nothing else
 * gives coupons for free.
 */
export const welcomeCoupons = 31;

export const skewerRows: KitRows = {
  packs: drawPacks(5, 27, '啵啵鸡礼包', coupon, [
    [68, 10, 5],
    [128, 10, 10],
    [328, 20, 28],
    [648, 20, 58],
    [998, 50, 92],
    [1998, 50, 190],
    [2998, 99, 300],
  ]),
  rankRewards: rankRows(7, 41, [
    [[1], [[jade, 3000], [recruitToken, 30], [voucher, 648]]],
    [[2], [[jade, 2000], [recruitToken, 25], [voucher, 328]]],
    [[3], [[jade, 1500], [recruitToken, 20], [voucher, 198]]],
    [[4, 10], [[jade, 1000], [recruitToken, 10], [voucher, 68]]],
    [[11, 30], [[jade, 500], [recruitToken, 5], [voucher, 30]]],
    [[31, 100], [[jade, 200], [recruitToken, 2], [voucher, 6]]],
  ]),
};
