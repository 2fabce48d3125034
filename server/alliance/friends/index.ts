import type { Feature } from '../../core/index.ts';

const mostFriends = 30;

/** A player who has no friends yet. */
export const friends: Feature = {
  dailyPush: () => ({ maxNum: mostFriends }),
};
