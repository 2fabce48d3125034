import { type Feature, itemType } from '../../core/index.ts';
import { privilegeCards } from './cards.ts';
import { funds } from './funds.ts';
import { patrons } from './patrons.ts';
import { sprees } from './sprees.ts';
import { firstPayAtStart, topUps } from './topUp.ts';
import { cumulativePay, vip } from './vip.ts';

/** The top-up, and the festival packs that the player holds. */
const topUp: Feature = {
  start: () => ({ shop: { firstPay: firstPayAtStart() } }),
  sells: topUps,

  login: (context) => {
    const { festivalPack1, festivalPack2, festivalPack3 } = context.counters(
      'festivalPack1',
      'festivalPack2',
      'festivalPack3',
    );
    return {
      offBuy: 1,
      otherPackage: {
        [itemType.festivalPack1]: { num: festivalPack1 },
        [itemType.festivalPack2]: { num: festivalPack2 },
        [itemType.festivalPack3]: { num: festivalPack3 },
      },
      otherData: { firstPay: context.account.shop.firstPay },
    };
  },
};

export const storeFeatures = [topUp, privilegeCards, vip, cumulativePay, funds, sprees, patrons];
