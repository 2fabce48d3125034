/** The daily welfare: three tabs (`type`) of seven tiers. */
import { itemType } from '#rules/items';
import { welfareSlots, welfareTabs } from '#rules/welfare';
import { priced } from '../rows.ts';
import { bags, worth } from './packValue.ts';

const prices = [68, 128, 328, 648, 998, 1998, 2998];
/**
 * Indexed by `type - 1`, so the order here is that of the tabs, counted from 1.
 */
const bagOfTab = [bags.gold, bags.souls, bags.whetstones];

/**
 * Tier n has the same price in each tab; only the bag differs. The final sort orders the rows by
 * id across the tabs.
 */
export const dailytv = welfareTabs.flatMap((type) =>
  welfareSlots(type).map((id, tier) => ({
    id,
    type,
    name: `第${'一二三四五六七'[tier]}档`,
    price: prices[tier],
    showPrice: priced(id, prices[tier]).PriceShows,
    reward: worth(prices[tier], tier, bagOfTab[type - 1], itemType.yxCoin, itemType.zmCoin),
  }))
).sort((one, other) => one.id - other.id);
