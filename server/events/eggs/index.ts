/** The egg smash: a hammer breaks an egg, which gives a prize and a point. */
import { eggPrizes, starReward, welcomeHammers } from '#content/tables/events/eggs';
import type { ReplyOf } from '#protocol/calls';
import { type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { defineActivity, drawPrizes, ranking, rankPrize, rotation } from '../../shared/activity/index.ts';
import { Board, effortUpTo } from '../../shared/index.ts';

declare module '../../core/account.ts' {
  interface Actions {
    eggSmashed: true;
  }
}

const { luckyEggCoin: hammer, medalEgg: goldStar } = itemType;

const event = defineActivity('eggs', {
  title: '砸金蛋',
  schedule: rotation.eggs,
  // A function, so that each fresh record gets an array of its own and claims are not shared
  // between players.
  fresh: () => ({ smashes: 0, rewardsTaken: new Array<number>() }),
  cleared: [goldStar],
  // Finds the points rewards that were reached but not taken, by the same two conditions that
  // `EggPointsReward` checks.
  unclaimed: ({ own: { smashes, rewardsTaken } }) =>
    starReward.filter(({ id, expValue }) => smashes >= expValue && !rewardsTaken.includes(id))
      .map(({ reward }) => reward),
  welcome: {
    title: '砸金蛋开张了',
    content: '庙会上摆出了金蛋，限时七天。锤子已经备好，主公只管用力。',
    items: [[hammer, welcomeHammers]],
  },
  push: (context) => context.push('SmashEggs', {}),
});

/**
 * Uses the same schedule as the event, so points are ranked within the window in which they were
 * made.
 */
const board = new Board({
  name: 'eggs',
  scope: 'group',
  schedule: rotation.eggs,
  most: 1_000_000,
  computerScore: effortUpTo(320),
  prizes: [rankPrize(event.plan.rankRewards, event.title)],
});

function record(context: Context): ReplyOf<'SmashEggs'> {
  const { smashes, rewardsTaken } = event.read(context).own;
  return {
    ...event.record(context),
    drawTimes: smashes,
    targetPoint: smashes,
    targetBonusTaken: rewardsTaken,
    luckyEggCoin: context.count(hammer),
    medal: context.count(goldStar),
  };
}

export const eggs: Feature = {
  periods: board.payouts,

  handlers: {
    SmashEggs: record,
    EggExchange: (context, order) => event.exchange(context, order),
    EggRank: (context) => ranking(context, board),

    HitEgg(context, { times }) {
      // Any other number is refused before it reaches the sums: -1 would take back a point and ask
      // for a negative payment.
      if (times !== 1 && times !== 10) refuse('只能砸一次或十次');
      // The point is added before the hammers are paid. When the payment is refused, the whole
      // request fails and this count does not stay.
      event.change(context).own.smashes += times;
      context.spend([[hammer, times]]);
      context.bump('eggSmashed', times);
      board.add(context, times);
      // Here `luckyEggCoin` is the number of hammers used, whereas in the record the same name
      // holds the number still owned.
      return { luckyEggCoin: times, award: drawPrizes(context, eggPrizes, times) };
    },

    EggPointsReward(context, { id }) {
      const { smashes, rewardsTaken } = event.change(context).own;
      const { expValue, reward } = starReward.find((row) => row.id === id) ?? refuse('奖励不存在');
      if (rewardsTaken.includes(id)) refuse('奖励已领取');
      // The points are compared, not spent, so one total can open each reward whose `expValue` it
      // reaches. The id is noted before the grant to bar a second claim.
      if (smashes < expValue) refuse('积分不足');
      rewardsTaken.push(id);
      return { award: context.grant([reward]) };
    },
  },
};
