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
  /** Who was given gold today, and whose gift waits. */
  sendGoldList: number[] = [];
  recvGoldList: number[] = [];
  recommendList: FriendUserData[] = [];
  /** How often the recommendations were renewed today. */
  updateNum = 0;
  /** Who asks to be a friend: their entries once they were fetched, and until then the ids of the login. */
  beAddFriendList: FriendUserData[] | undefined = undefined;
  replyList: number[] = [];

  getFriendList(done?: () => void): void {
    refresh('FriendList', {}, done);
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
