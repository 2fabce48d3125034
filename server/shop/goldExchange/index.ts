/** Exchanging jade for gold. The first exchanges of a day are free, and each may yield many times the usual amount. */
import { buyGold } from '#content/tables/shop/goldExchange';
import { BATCH, EXCHANGE_PRICE, exchangeRowAt, ExchangeType } from '#rules/goldExchange';
import { type Account, type Feature, itemType, refuse } from '../../core/index.ts';
import { privilegesOf } from '../store/privileges.ts';

declare module '../../core/account.ts' {
  interface Account {
    goldExchange: { today: number };
  }
  interface Actions {
    goldExchange: true;
  }
}

function recordOf(account: Account) {
  const { opportunity, opportunityA } = exchangeRowAt(buyGold, account.gkNum);
  const { today } = account.goldExchange;
  return {
    buyCoin: opportunity + opportunityA + privilegesOf(account).goldExchanges - today,
    buyCoinCount: today,
  };
}

export const goldExchange: Feature = {
  start: () => ({ goldExchange: { today: 0 } }),
  login: ({ account }) => ({ otherData: recordOf(account) }),
  newDay({ account }) {
    account.goldExchange.today = 0;
  },
  dailyPush: ({ account }) => recordOf(account),

  handlers: {
    BuyCoin(context, { bType }) {
      if (bType !== ExchangeType.one && bType !== ExchangeType.ten) refuse('没有这种点金方式');
      const { account, chance } = context;
      const { once, explosion, weights, opportunityA } = exchangeRowAt(buyGold, account.gkNum);
      const count = Math.min(bType === ExchangeType.ten ? BATCH : 1, recordOf(account).buyCoin);
      if (count <= 0) refuse('点金次数不足');
      const isFree = account.goldExchange.today < opportunityA;
      if (isFree && count > 1) refuse('请先用完免费次数');

      const yxCoin = isFree ? 0 : count * EXCHANGE_PRICE;
      context.spend([[itemType.yxCoin, yxCoin]]);
      const draw = () => chance.weighted(explosion, (amount) => weights[explosion.indexOf(amount)]);
      const coin = Array.from({ length: count }, draw);
      const allCoin = coin.reduce((sum, amount) => sum + amount);
      context.grant([[itemType.coin, allCoin]]);
      account.goldExchange.today += count;
      context.bump('goldExchange', count);
      return { coin, double: coin.map((amount) => amount / once), allCoin, yxCoin };
    },
  },
};
