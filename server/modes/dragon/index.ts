/** The dragon treasure: a player and two friends raid guarded treasures for coins and a weekly score. */
import type { ReplyOf } from '#protocol/calls';
import { FRIEND_IS_RESTING, MOST_RAID_FRIENDS, renewal } from '#rules/dragon';
import { unlocks } from '#rules/unlocks';
import { friendsOf } from '../../alliance/friends/index.ts';
import { checkUnlocked, type Context, type Feature, itemType, refuse, windows } from '../../core/index.ts';
import { defineActivity, ranking, rankPrize } from '../../shared/activity/index.ts';
import { fightTeams } from '../../shared/duels/index.ts';
import { Board, effortUpTo, ownPlayer, type Player } from '../../shared/index.ts';
import { drawTreasures, guardsOf, recommendedPower, rowOf, type Treasure } from './treasures.ts';

interface Day {
  day: number;
  treasures: Treasure[];
  /** The friends who have raided today, by their ids on the player's server. */
  usedFriends: number[];
  renewals: number;
}

declare module '../../core/account.ts' {
  interface Actions {
    treasureRaided: true;
  }
}

const { dragonCoin, dragonScore, yxCoin } = itemType;
const cycles = windows({ firstDay: 1, days: 7, every: 7 });

const hoard = defineActivity('dragonTreasure', {
  title: '真龙宝藏',
  schedule: cycles,
  fresh: (): Day => ({ day: 0, treasures: [], usedFriends: [], renewals: 0 }),
  cleared: [dragonScore],
});

const board = new Board({
  name: 'dragon',
  scope: 'group',
  schedule: cycles,
  most: 1_000_000,
  // As on the king's road, computer players join early to keep the first raiders company.
  admits: ({ account, stage }) => account !== undefined || stage >= unlocks.dragonTreasure.gkNum / 2,
  computerScore: effortUpTo(1100),
  prizes: [rankPrize(hoard.plan.rankRewards, hoard.title)],
});

function today(context: Context): Day {
  const { own } = hoard.read(context);
  const { day } = context.calendar;
  if (own.day === day) return own;
  return Object.assign(own, { day, treasures: drawTreasures(context, 0), usedFriends: [], renewals: 0 });
}

function enter(context: Context): Day {
  checkUnlocked(context.account, 'dragonTreasure');
  hoard.change(context);
  return today(context);
}

function record(context: Context): ReplyOf<'DragonTreasure'> {
  const { treasures, usedFriends, renewals } = today(context);
  const { shop, endTime } = hoard.record(context);
  const raider = ownPlayer(context);
  return {
    treasure: treasures.map((treasure) => {
      const guards = guardsOf(treasure, raider);
      return {
        cfgId: treasure.cfgId,
        hasDefeated: treasure.hasDefeated,
        guard: guards.map(({ lord }) => ({ skinId: [lord.look.skinId, lord.level] })),
        power: recommendedPower(guards, raider),
      };
    }),
    usedFriend: usedFriends,
    refreshToday: renewals,
    shop,
    endTime,
    coin: context.count(dragonCoin),
    score: context.count(dragonScore),
  };
}

/** The friends whom the request names. Whoever joins a raid rests for the day, however it ends. */
function callFriends(context: Context, { usedFriends }: Day, ids: readonly number[]): Player[] {
  if (ids.length > MOST_RAID_FRIENDS) refuse('最多邀请两位好友');
  return ids.map((id) => {
    if (usedFriends.includes(id)) refuse(FRIEND_IS_RESTING);
    usedFriends.push(id);
    return friendsOf(context).find((friend) => friend.id === id) ?? refuse('对方不是你的好友');
  });
}

export const dragon: Feature = {
  periods: board.payouts,
  newDay: (context) => context.push('DragonTreasure', {}),

  prepare(context, stage) {
    const stagesRaided = stage - unlocks.dragonTreasure.gkNum;
    if (stagesRaided > 0) context.grant([[dragonCoin, Math.min(800, Math.ceil(stagesRaided / 2))]]);
  },

  handlers: {
    DragonTreasure: record,
    DragonRank: (context) => ranking(context, board),
    DragonExchange: (context, order) => hoard.exchange(context, order),

    RenewTreasures(context) {
      const day = enter(context);
      if (++day.renewals > renewal.timesADay) refuse('今日刷新次数已用完');
      context.spend([[yxCoin, renewal.price]]);
      day.treasures = drawTreasures(context, day.renewals);
      context.push('DragonTreasure', {});
      return {};
    },

    RaidTreasure(context, { id, friendIds }) {
      const day = enter(context);
      const treasure = day.treasures.find(({ cfgId }) => cfgId === id) ?? refuse('宝藏已刷新');
      if (treasure.hasDefeated) refuse('该宝藏已被夺取');
      // The player is the captain of his team, and stands in its middle.
      const [first, second] = callFriends(context, day, friendIds);
      const raider = ownPlayer(context);
      const { replyZgCombat, winUser } = fightTeams(
        context,
        { teams: [[first, raider, second]], winUser: context.globalId },
        { teams: [guardsOf(treasure, raider)], winUser: 0 },
      );
      if (!winUser) return { replyZgCombat, winUser };

      const { fixedDrop, mayDrop, dropOdds } = rowOf(treasure);
      const award = context.grant(context.chance.percent(dropOdds) ? [...fixedDrop, mayDrop] : fixedDrop);
      treasure.hasDefeated = true;
      board.raise(context, context.count(dragonScore));
      context.bump('treasureRaided');
      return { replyZgCombat, winUser, award };
    },
  },
};
