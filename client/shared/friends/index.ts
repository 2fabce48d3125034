/** The friend list, from which other features pick. */
import { clientOnly, defineFeature } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { request } from '#net/request';
import type { FriendUserData } from '#protocol/messages/alliance/friends';

declare module '#core/PDA' {
  interface Features {
    Friend: FriendRecord;
  }
}

class FriendRecord {
  friendList: FriendUserData[] = [];

  getFriendList(done?: () => void): void {
    request('FriendList', {}, done);
  }
}

export const friends = defineFeature('Friend', () => new FriendRecord());

clientOnly(friends, 'friendList');
G_onMessage.on('FriendList', ({ friendList }) => friends.friendList = friendList);
