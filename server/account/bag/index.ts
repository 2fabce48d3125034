/*
 * Opens gift packs and sells arena and trial tokens for jade. The account's own state here is one
 * counter of arena tokens bought today, which purchases raise, the daily push reports and a new
 * day clears.
 */
import { giftPacks } from '#content/tables/account/bag';
import { ARENA_TICKETS_A_DAY } from '#rules/arena';
import { type Account, type Feature, itemType, refuse } from '../../core/index.ts';
import { buyWithJade } from '../../shared/unitSales.ts';
import { privilegesOf } from '../../shop/store/privileges.ts';
import { itemKinds } from './luckyBags.ts';

declare module '../../core/account.ts' {
  interface Account {
    bag: { arenaTicketsToday: number };
  }
}

export const mostArenaTickets = (account: Account): number =>
  ARENA_TICKETS_A_DAY + privilegesOf(account).arenaTickets;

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
      // Spending comes first: it throws when no pack is held, so the gifts are never granted.
      context.spend([[id, 1]]);
      return { award: context.grant(gifts) };
    },

    BuyPkCoin(context, { num }) {
      const { bag } = context.account;
      // A zero or negative `num` gets past this check; `buyWithJade` refuses it.
      if (bag.arenaTicketsToday + num > mostArenaTickets(context.account)) refuse('今日购买次数不足');
      const { yxCoin } = buyWithJade(context, itemType.pkCoin, num);
      // Counted only after payment, since a refused purchase throws above and must not use up the
      // day's allowance.
      bag.arenaTicketsToday += num;
      return { pkCoin: num, yxCoin };
    },

    BuySlCoin: (context, { num }) => buyWithJade(context, itemType.slCoin, num),
  },
};
