import { type Feature, zeros } from '../../core/index.ts';
import { firstPayAtStart, topUps } from './topUp.ts';

const market = {
  jxBuyStata: zeros(10),
  hsBuyStata: zeros(10),
  shopUpdateNum: 4,
  hsUpdateNum: 4,
  sbUpdateNum: 4,
};
const signIn = { signOneArr: [1, ...zeros(29)], xycjNum: 10, xycjId: 1 };
const purchases = { buyCoin: 13, freeCard: 1, paySpree: zeros(4).map(() => ({ value: [] })) };
const welfare = { dailyVideoNum: 5, newPeoPleBox: 1, sevenDaySign: [1, ...zeros(6)] };

/** The top-up; and shops, cards, funds, sign-in and welfare as they stand before anything was bought or claimed. */
export const shop: Feature = {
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
      signData: {
        ...market,
        ...signIn,
        signDay: 1,
        signWeek: 1,
        signAgainArr: zeros(7),
        flboxNum: 5,
        jblqNum: 10,
        jylqNum: 10,
        xsflNum: 3,
        xslbNum: 2,
        xslbOpenType: 1,
      },
      otherData: { ...purchases, firstPay: context.account.shop.firstPay },
      privilegeCard: { jjCoinFund: zeros(10), relicCoinFund: zeros(10), zbCoinFund: zeros(10) },
      commonManageData: { ...welfare, blindBoxIndex: 1, blindBoxData: zeros(3).map(() => ({ value: [] })) },
    };
  },
  dailyPush: () => ({ ...market, ...signIn, ...purchases, ...welfare }),

  handlers: {
    CustomPacks: () => ({ payBox: {}, weekTaskTaken: {} }),
  },
};
