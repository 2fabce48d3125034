/** The friend list, from which other features pick. `alliance/friends` writes the rest of the record. */
import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { refresh } from '#net/request';
import type { FriendUserData } from '#protocol/messages/alliance/friends';

declare module '#core/PDA' {
  interface Features {
    Friend: FriendRecord;
  }
}

declare module '#core/events' {
  interface GameEvents {
    FriendChange: void;
  }
}

class FriendRecord {
  friendList: FriendUserData[] = [];
  maxNum = 0;
  /** The ids of friends who were given gold today. */
  sendGoldList: number[] = [];
  /** The ids of friends whose gift of gold waits. */
  recvGoldList: number[] = [];
  recommendList: FriendUserData[] = [];
  /** How often the recommendations were renewed today. */
  updateNum = 0;
  /** The players who ask to be friends, once their entries were fetched; until then, `replyList` has their ids. */
  beAddFriendList: FriendUserData[] | undefined = undefined;
  /** The ids of the players who ask to be friends, from the login. */
  replyList: number[] = [];

  /** Fetches the friends, and calls `done` also if they don't come. */
  getFriendList(done?: () => void): void {
    refresh('FriendList', {}, done, done);
  }

  take(fields: Partial<FriendRecord>): void {
    Object.assign(this, fields);
    G.event.emit('FriendChange');
  }
}

export const friends = defineFeature('Friend', () => new FriendRecord());

// Other players change the lists unannounced, so each page fetches its own.
clientOnly(friends, 'friendList', 'maxNum', 'sendGoldList', 'recvGoldList');
clientOnly(friends, 'recommendList', 'beAddFriendList', 'replyList');

G_onMessage.on('FriendList', (reply) => friends.take(reply));
