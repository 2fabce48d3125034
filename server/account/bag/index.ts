import { giftPacks } from '#content/tables/account/bag';
import { tickets } from '#rules/tickets';
import { type Account, type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { privilegesOf } from '../../shop/store/privileges.ts';
import { itemKinds } from './luckyBags.ts';

declare module '../../core/account.ts' {
  interface Account {
    bag: { arenaTicketsToday: number };
  }
}

export const mostArenaTickets = (account: Account): number =>
  tickets.arena.mostADay + privilegesOf(account).arenaTickets;

/** Sells tickets, and returns the jade that they cost. */
function sell(context: Context, { type, price }: { type: number; price: number }, count: number): number {
  if (count < 1) refuse('购买数量不能为零！');
  if (count * price > context.count(itemType.yxCoin)) refuse('妖鸡玉不足');
  context.spend([[itemType.yxCoin, count * price]]);
  context.grant([[type, count]]);
  return count * price;
}

export const bag: Feature = {
  start: () => ({ bag: { arenaTicketsToday: 0 } }),

  itemKinds,

  prepare(context, stage) {
    if (stage >= 20) context.grant(Object.keys(giftPacks).map((type) => [Number(type), 1]));
  },

  newDay({ account }) {
    account.bag.arenaTicketsToday = 0;
  },

  dailyPush: ({ account }) => ({
    buyPlayNum: account.bag.arenaTicketsToday,
    maxBuyNum: mostArenaTickets(account),
  }),

  handlers: {
    OpenGiftPack(context, { id }) {
      const gifts = giftPacks[id] ?? refuse('该物品无法打开');
      context.spend([[id, 1]]);
      return { award: context.grant(gifts) };
    },

    BuyPkCoin(context, { num }) {
      const { bag } = context.account;
      if (bag.arenaTicketsToday + num > mostArenaTickets(context.account)) refuse('今日购买次数不足');
      const yxCoin = sell(context, tickets.arena, num);
      bag.arenaTicketsToday += num;
      return { pkCoin: num, yxCoin };
    },

    BuySlCoin: (context, { num }) => ({ num, yxCoin: sell(context, tickets.trial, num) }),
  },
};
