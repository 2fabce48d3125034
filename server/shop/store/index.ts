import { type Feature, zeros } from '../../core/index.ts';
import { firstPayAtStart, topUps } from './topUp.ts';

const purchases = { freeCard: 1, paySpree: zeros(4).map(() => ({ value: [] })) };

/** The top-up; and cards, funds and packs as they stand before anything was bought or claimed. */
export const store: Feature = {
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
        1001: { num: festivalPack1 },
        1002: { num: festivalPack2 },
        1003: { num: festivalPack3 },
      },
      otherData: { ...purchases, firstPay: context.account.shop.firstPay },
      privilegeCard: { jjCoinFund: zeros(10), relicCoinFund: zeros(10), zbCoinFund: zeros(10) },
    };
  },
  dailyPush: () => purchases,
};
