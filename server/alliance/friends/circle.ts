/** Who is whose friend. Both accounts hold a friendship, and the functions here change them together. */
import { friendStatus } from '#rules/alliance/friends';
import { type Account, type Context, refuse } from '../../core/index.ts';
import { namedPlayer, type Player, playerOf } from '../../shared/index.ts';
import { privilegesOf } from '../../shop/store/privileges.ts';
import { presenceOf } from '../membership/shifts.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** All lists hold global ids of the own server. */
    friends: {
      ids: number[];
      /** Who asks to be a friend, and in `gifts` whose gift waits. */
      requests: number[];
      gifts: number[];
      /** Who was given gold today. It outlasts a friendship, so that making it anew gives no second gift. */
      given: number[];
      recommended: number[];
      refreshes: number;
    };
  }
  interface Actions {
    friendGift: true;
  }
}

const MOST_FRIENDS = 30;

export const limitOf = (account: Readonly<Account>): number => MOST_FRIENDS + privilegesOf(account).friends;

/** The players with these ids. Deleted accounts drop out. */
export const playersWith = (context: Context, ids: readonly number[]): Player[] =>
  ids.flatMap((id) => playerOf(context, id) ?? []);

export const friendsOf = (context: Context): Player[] => playersWith(context, context.account.friends.ids);

export const including = (ids: number[], id: number): number[] => ids.includes(id) ? ids : [...ids, id];
export const without = (ids: number[], id: number): number[] => ids.filter((other) => other !== id);

export function statusOf(context: Context, other: Player): number {
  if (context.account.friends.ids.includes(other.globalId)) return friendStatus.friend;
  const hasAsked = other.account?.friends.requests.includes(context.globalId);
  return hasAsked ? friendStatus.asked : friendStatus.stranger;
}

export function namedFriend(context: Context, id: number): Player {
  const player = namedPlayer(context, id);
  return statusOf(context, player) === friendStatus.friend ? player : refuse('对方不是您的好友');
}

/** Why the two can't become friends, if that is so. */
export function obstacleOf(context: Context, other: Player): string | undefined {
  const isFull = (account?: Readonly<Account>) =>
    account && playersWith(context, account.friends.ids).length >= limitOf(account);
  if (isFull(context.account)) return '您的好友已达上限';
  return isFull(other.account) ? '对方的好友已达上限' : undefined;
}

function onBothSides(context: Context, other: Player, change: (own: Account['friends'], id: number) => void) {
  change(context.account.friends, other.globalId);
  const theirs = context.other(other.globalId)?.account.friends;
  if (theirs) change(theirs, context.globalId);
}

export const befriend = (context: Context, other: Player): void =>
  onBothSides(context, other, (own, id) => {
    own.ids = including(own.ids, id);
    own.requests = without(own.requests, id);
  });

export const unfriend = (context: Context, other: Player): void =>
  onBothSides(context, other, (own, id) => {
    own.ids = without(own.ids, id);
    own.gifts = without(own.gifts, id);
  });

/** What all lists tell of a player. The recommendations add the `status`, and the list of friends the `lv`. */
export const entryOf = (context: Context, player: Player) => ({
  id: player.id,
  nikeName: player.name,
  power: player.power,
  headIcon: player.headIcon,
  online: isOnline(context, player),
  status: 0,
  lv: 0,
});

const isOnline = (context: Context, { computer, globalId }: Player): boolean =>
  computer ? presenceOf(computer, context.now).isOnline : context.isOnline(globalId);
