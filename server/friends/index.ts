import type { Room } from '../core/index.ts';

const mostFriends = 30;

/** A player who has no friends yet. */
export const friends: Room = {
  dailyPush: () => ({ maxNum: mostFriends }),
};
