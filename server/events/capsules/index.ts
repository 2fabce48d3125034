/** The capsule machine: a lucky coin turns out a prize, and counts for tasks and ranking. */
import { capsulePrizes, welcomeLuckyCoins } from '#content/tables/events/capsules';
import type { ReplyOf } from '#protocol/calls';
import { type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { defineActivity, drawPrizes, ranking, rankPrize, rotation } from '../../shared/activity/index.ts';
import { Board, effortUpTo } from '../../shared/index.ts';

declare module '../../core/account.ts' {
  interface Actions {
    capsuleTurned: true;
  }
}

/**
 * The item table spells the key luckCion, so it is renamed here.
 */
const { luckCion: luckyCoin } = itemType;

const event = defineActivity('capsules', {
  title: '幸运扭蛋',
  schedule: rotation.capsules,
  fresh: () => ({ drawTimes: 0 }),
  welcome: {
    title: '扭蛋机造好了',
    content: '军师造了一只会下蛋的机关鸡，限时五天。幸运币随信奉上，请主公试扭。',
    items: [[luckyCoin, welcomeLuckyCoins]],
  },
  push: (context) => context.push('Capsules', {}),
});

/**
 * Shares the event's schedule, and takes its prizes from the event's plan and title, so the event
 * must be defined first. World runs the payouts through the feature's periods.
 */
const board = new Board({
  name: 'capsules',
  scope: 'group',
  schedule: rotation.capsules,
  most: 1_000_000,
  computerScore: effortUpTo(400),
  prizes: [rankPrize(event.plan.rankRewards, event.title)],
});

/**
 * Later spreads win: the player's own fields, such as drawTimes, override those of event.record,
 * and GachaCoin and freeDrawToday override both.
 */
function record(context: Context): ReplyOf<'Capsules'> {
  return {
    ...event.record(context),
    ...event.read(context).own,
    GachaCoin: context.count(luckyCoin),
    freeDrawToday: 0,
  };
}

export const capsules: Feature = {
  periods: board.payouts,

  handlers: {
    Capsules: record,
    CapsuleRank: (context) => ranking(context, board),

    TurnCapsules(context, { times }) {
      // Runs before anything is changed, and keeps zero, negative and fractional counts away from
      // the sums below.
      if (times !== 1 && times !== 10) refuse('只能扭一次或十次');
      event.change(context).own.drawTimes += times;
      // One coin pays for one turn, and each turn is also one point on the board: ten turns cost
      // 10 coins and add 10 points.
      context.spend([[luckyCoin, times]]);
      context.bump('capsuleTurned', times);
      board.add(context, times);
      // Here GachaCoin is the number of coins this request spent, whereas record fills the same
      // field from the player's count.
      return { GachaCoin: times, award: drawPrizes(context, capsulePrizes, times) };
    },
  },
};
