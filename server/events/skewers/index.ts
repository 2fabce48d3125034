/** The skewer draw: a coupon buys a skewer, which holds a prize and counts for the server's ranking. */
import { skewerPrizes, welcomeCoupons } from '#content/tables/events/skewers';
import { type Feature, itemType, refuse } from '../../core/index.ts';
import { defineActivity, drawPrizes, ranking, rankPrize, rotation } from '../../shared/activity/index.ts';
import { Board, effortUpTo } from '../../shared/index.ts';

const event = defineActivity('skewers', {
  title: '欢乐钵钵鸡',
  schedule: rotation.skewers,
  fresh: () => ({ bunches: 0 }),
  welcome: {
    title: '钵钵鸡出摊了',
    content: '夜市只摆三天，美食券随信奉上。摊主自己也是鸡，请主公吃的时候不要多问。',
    items: [[itemType.coupon, welcomeCoupons]],
  },
});

const board = new Board({
  name: 'skewers',
  scope: 'server',
  schedule: rotation.skewers,
  most: 1_000_000,
  computerScore: effortUpTo(240),
  prizes: [rankPrize(event.plan.rankRewards, event.title)],
});

export const skewers: Feature = {
  periods: board.payouts,

  handlers: {
    Skewers: (context) => ({
      ...event.record(context),
      ...event.read(context).own,
      ...context.counters('coupon'),
    }),
    SkewerRank: (context) => ranking(context, board),

    EatSkewers(context, { times }) {
      if (times !== 1 && times !== 10) refuse('只能吃一串或十串');
      event.change(context).own.bunches += times;
      context.spend([[itemType.coupon, times]]);
      board.add(context, times);
      return { coupon: times, award: drawPrizes(context, skewerPrizes, times) };
    },
  },
};
