/** The first-charge box. It moves on to its next day only after a claim, so an absent player loses nothing. */
import { novice } from '#content/tables/shop/firstCharge';
import {
  afterClaim,
  afterPurchase,
  BOX_DAYS,
  type BoxRecord,
  dayOfBox,
  FIRST_BOX,
  isBoxDue,
  NO_BOX,
  tierOf,
} from '#rules/firstCharge';
import { goodsTypes } from '#rules/goods';
import { checkUnlocked, type Feature, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    firstCharge: BoxRecord;
  }
}

const rowOf = (tier: number, day: number) => novice.ListConfigModel[BOX_DAYS * (tier - 1) + day - 1];

export const firstCharge: Feature = {
  start: () => ({ firstCharge: { newbieBox: FIRST_BOX, getNewbieAward: false } }),
  // `xsflNum` above 0 lets the box offer itself after the login.
  login: ({ account }) => ({ privilegeCard: { ...account.firstCharge }, signData: { xsflNum: 1 } }),
  newDay({ account: { firstCharge: box } }) {
    if (box.getNewbieAward) box.newbieBox++;
    box.getNewbieAward = false;
  },
  dailyPush: ({ account }) => account.firstCharge,

  sells: {
    [goodsTypes.firstCharge]: {
      offer({ account }, tier) {
        const code = account.firstCharge.newbieBox;
        checkUnlocked(account, 'FirstCharge');
        if (code === NO_BOX || tier !== tierOf(code) || dayOfBox(code) > 0) refuse('该档首充暂不可购买');
        return { price: rowOf(tier, 1).price, name: '首充福利' };
      },
      deliver({ account }) {
        account.firstCharge = afterPurchase(account.firstCharge);
        return {};
      },
    },
  },

  handlers: {
    GetNewbieBox(context) {
      const box = context.account.firstCharge;
      if (!isBoxDue(box)) refuse(box.getNewbieAward ? '今日已领取，明天再来' : '没有可领取的奖励');
      context.account.firstCharge = afterClaim(box);
      return { award: context.grant(rowOf(tierOf(box.newbieBox), dayOfBox(box.newbieBox)).lvArr1) };
    },
  },
};
