import { unlocks } from '#rules/unlocks';
import type { Context, Feature } from '../../core/index.ts';
import { type Player, playerOf, playersOf } from '../../shared/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** Global ids, all of the own server. */
    friends: { ids: number[] };
  }
}

const mostFriends = 30;
const PREPARED_FRIENDS = 8;

export const friendsOf = (context: Context): Player[] =>
  context.account.friends.ids.flatMap((id) => playerOf(context, id) ?? []);

export const friends: Feature = {
  start: () => ({ friends: { ids: [] } }),

  prepare(context, stage) {
    if (stage < unlocks.dragonTreasure.gkNum) return;
    const keenest = playersOf(context, 'server').filter(({ computer }) => computer).slice(
      0,
      PREPARED_FRIENDS,
    );
    context.account.friends.ids = keenest.map(({ globalId }) => globalId);
  },

  dailyPush: () => ({ maxNum: mostFriends }),

  handlers: {
    FriendList: (context) => ({
      friendList: friendsOf(context).map(({ id, globalId, name, power, headIcon, lord }) => ({
        id,
        nikeName: name,
        power,
        headIcon,
        online: context.isOnline(globalId),
        lv: lord.level,
        status: 0,
      })),
      sendGoldList: [],
      recvGoldList: [],
      maxNum: mostFriends,
    }),
  },
};
