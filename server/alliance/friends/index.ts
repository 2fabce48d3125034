/** Friends: the list, daily gifts of gold, and friendly duels. */
import { localIdOf } from '#rules/globalIds';
import { type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { fightDuel } from '../../shared/duels/index.ts';
import { ownPlayer, type Player, playersOf } from '../../shared/index.ts';
import {
  entryOf,
  friendsOf,
  including,
  limitOf,
  namedFriend,
  playersWith,
  statusOf,
  unfriend,
  without,
} from './circle.ts';
import { applicantsOf, requestHandlers, strangersOf } from './requests.ts';

export { friendsOf };

/** The gold in one gift, which costs its giver nothing. */
export const GIFT_GOLD = 2000;
/** Computer players ask to be friends from this stage on, one a day, while fewer requests than this wait. */
const COURTED = { stage: 13, waiting: 3 };
/**
 * Accounts prepared at this stage or beyond start with so many computer players as friends.
 */
const PREPARED = { stage: 60, friends: 8 };

/**
 * An id whose account is gone stays in `gifts` but yields no player, so it is neither listed nor
 * paid.
 */
const giversOf = (context: Context) => playersWith(context, context.account.friends.gifts);

/**
 * Callers check `given` first, since nothing here stops a second gift. Where the friend has no
 * account to change, the gift is still noted and counted for `friendGift`.
 */
function give(context: Context, { globalId }: Player): void {
  context.account.friends.given.push(globalId);
  const theirs = context.other(globalId)?.account.friends;
  // A giver waits in the list at most once: if yesterday's gift was not collected, today's adds
  // nothing to it.
  if (theirs) theirs.gifts = including(theirs.gifts, context.globalId);
  context.bump('friendGift');
}

/**
 * Pays for exactly the givers passed in and strikes them from `gifts`, so that none is paid twice.
 * Three givers bring 6000 gold, and an empty list brings 0.
 */
function collect(context: Context, givers: readonly Player[]): number {
  const { friends } = context.account;
  const coin = givers.length * GIFT_GOLD;
  for (const { globalId } of givers) friends.gifts = without(friends.gifts, globalId);
  context.grant([[itemType.coin, coin]]);
  return coin;
}

/** What the computer players do for the player in a day: friends send gifts, and one other may ask to be a friend. */
function receiveVisits(context: Context): void {
  const { friends, gkNum } = context.account;
  for (const { computer, globalId } of friendsOf(context)) {
    // A keenness of 0.5 makes this 70 percent. Friends who are people have no `computer` and are
    // passed over, as their gifts come through `give`.
    if (computer?.chance('gift', context.calendar.day).percent(50 + 40 * computer.keenness))
      friends.gifts = including(friends.gifts, globalId);
  }
  // Stands after the gifts, so friends give at every stage. Requests from people count towards the
  // limit too.
  if (gkNum < COURTED.stage || friends.requests.length >= COURTED.waiting) return;
  // The strangers come nearest in power first, and `find` stops at the first who passes, so one
  // day adds at most one request.
  const suitor = strangersOf(context).find(({ computer, globalId }) =>
    !friends.requests.includes(globalId) && computer?.chance('request', context.calendar.day).percent(20)
  );
  if (suitor) friends.requests.push(suitor.globalId);
}

export const friends: Feature = {
  start: () => ({ friends: { ids: [], requests: [], gifts: [], given: [], recommended: [], refreshes: 0 } }),

  prepare(context, stage) {
    // Below that stage the account keeps the empty lists from `start`.
    if (stage < PREPARED.stage) return;
    const keenest = playersOf(context, 'server').filter(({ computer }) => computer);
    context.account.friends.ids = keenest.slice(0, PREPARED.friends).map(({ globalId }) => globalId);
    // Must follow the line above, since the gifts come from the friends just set.
    receiveVisits(context);
  },

  login: (context) => ({
    friendData: {
      updateNum: context.account.friends.refreshes,
      recvGoldList: giversOf(context).map(({ id }) => id),
      replyList: applicantsOf(context).map(({ id }) => id),
    },
  }),

  newDay(context) {
    // `gifts` and `requests` are left alone, so what was not collected or answered yesterday still
    // waits. The empty `recommended` makes the next recommendation list draw anew.
    Object.assign(context.account.friends, { given: [], recommended: [], refreshes: 0 });
    receiveVisits(context);
  },

  dailyPush: ({ account }) => ({ maxNum: limitOf(account), updateNum: account.friends.refreshes }),

  friendStatus: statusOf,

  handlers: {
    ...requestHandlers,

    // `sendGoldList` is made from the stored ids without looking up the players, so it also names
    // those who were given gold today and are no longer friends.
    FriendList: (context) => ({
      friendList: friendsOf(context).map((player) => ({
        ...entryOf(context, player),
        lv: player.lord.level,
      })),
      sendGoldList: context.account.friends.given.map(localIdOf),
      recvGoldList: giversOf(context).map(({ id }) => id),
      maxNum: limitOf(context.account),
    }),

    DelFriend(context, { id }) {
      unfriend(context, namedFriend(context, id));
      return {};
    },

    SendFriendGold(context, { id }) {
      const friend = namedFriend(context, id);
      if (context.account.friends.given.includes(friend.globalId)) refuse('今天已经赠送过了');
      give(context, friend);
      return {};
    },

    GetFriendGold(context, { id }) {
      // The giver must still be a friend. `unfriend` strikes out his waiting gift as well.
      const friend = namedFriend(context, id);
      if (!context.account.friends.gifts.includes(friend.globalId)) refuse('没有可领取的金币');
      return { coin: collect(context, [friend]) };
    },

    // Gives and collects in one request. With no gift waiting it returns 0 coins, where
    // `GetFriendGold` refuses.
    GetAllFriendGold(context) {
      for (const friend of friendsOf(context))
        if (!context.account.friends.given.includes(friend.globalId)) give(context, friend);
      // Friends already given gold today were skipped above instead of refused, so the collecting
      // is reached in any case.
      return { coin: collect(context, giversOf(context)) };
    },

    FriendPk: (context, { id }) => fightDuel(context, ownPlayer(context), namedFriend(context, id)),
  },
};
