/** The daily welfare: each tab sells its seven tiers in order, once a day. */
import { dailytv } from '#content/tables/shop/dailyWelfare';
import { goodsTypes } from '#rules/goods';
import { welfareSlots } from '#rules/welfare';
import { checkUnlocked, type Feature, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The welfare slots that were bought today, each with a 1. */
    dailyWelfare: Record<number, number>;
  }
}

export const dailyWelfare: Feature = {
  start: () => ({ dailyWelfare: {} }),
  login: ({ account }) => ({ commonManageData: { dailyWelfare: account.dailyWelfare } }),
  newDay({ account }) {
    account.dailyWelfare = {};
  },
  dailyPush: ({ account }) => ({ dailyWelfare: account.dailyWelfare }),

  sells: {
    [goodsTypes.dailyWelfare]: {
      offer({ account }, id) {
        checkUnlocked(account, 'DailyWelfare');
        const { type, name, price } = dailytv[id - 1] ?? refuse('礼包不存在');
        if (account.dailyWelfare[id]) refuse('今日已购买');
        if (id !== welfareSlots(type).find((slot) => !account.dailyWelfare[slot])) refuse('请按顺序购买');
        return { price, name: `每日福利${name}` };
      },
      deliver(context, id) {
        const bought = context.account.dailyWelfare;
        bought[id] = 1;
        return { valueMap: bought, award: context.grant(dailytv[id - 1].reward) };
      },
    },
  },
};
