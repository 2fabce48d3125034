/** Writes the friends' record from the replies, and reads the red dots off it. */
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { friendStatus, refreshPrice } from '#rules/alliance/friends';
import { localIdOf } from '#rules/globalIds';
import { friends } from '#shared/friends/index';

export const checkGetGoldRed = (): boolean => friends.recvGoldList.length > 0;
export const checkFreeRefreshRed = (): boolean => friends.updateNum === 0;
export const checkFriendRequestRed = (): boolean => (friends.beAddFriendList ?? friends.replyList).length > 0;

export function giftStateOf(id: number): 'collect' | 'give' | 'done' {
  if (friends.recvGoldList.includes(id)) return 'collect';
  return friends.sendGoldList.includes(id) ? 'done' : 'give';
}

function keepRequests(stays: (id: number) => boolean): void {
  friends.take({
    replyList: friends.replyList.filter(stays),
    beAddFriendList: friends.beAddFriendList?.filter(({ id }) => stays(id)),
  });
}

const giftsBut = (giver: number) => friends.recvGoldList.filter((id) => id !== giver);

onLogin(({ friendData }) => friends.take({ ...friendData, recommendList: [], beAddFriendList: undefined }));
G_onMessage.on(
  'DailyUpdate',
  ({ maxNum, updateNum }) => friends.take({ maxNum, updateNum, sendGoldList: [] }),
);

book(['GetFriendGold', 'GetAllFriendGold'], ({ coin }) => ({ gain: { coin } }));
G_onMessage.on('SendFriendGold', ({ id }) => friends.take({ sendGoldList: [...friends.sendGoldList, id] }));
G_onMessage.on('GetFriendGold', ({ id }) => friends.take({ recvGoldList: giftsBut(id) }));
G_onMessage.on(
  'GetAllFriendGold',
  () => friends.take({ sendGoldList: friends.friendList.map(({ id }) => id), recvGoldList: [] }),
);

book('FriendFindRecommend', ({ updateNum }) => ({ cost: { yxCoin: refreshPrice(updateNum) } }));
G_onMessage.on('GetFriendRecommendList', (reply) => friends.take(reply));
G_onMessage.on('FriendFindRecommend', (reply) => friends.take({ ...reply, updateNum: reply.updateNum + 1 }));

G_onMessage.on('BeAddFriendList', ({ friendList }) => friends.take({ beAddFriendList: friendList }));
G_onMessage.on('AcceptAddFriend', ({ id }) => keepRequests((other) => other !== id));
G_onMessage.on('RefuseAddFriend', ({ id }) => keepRequests((other) => other !== id));
G_onMessage.on('AcceptAllAddFriend', ({ replyList }) => keepRequests((id) => replyList.includes(id)));
G_onMessage.on('RefuseAllAddFriend', () => keepRequests(() => false));

// A player card that was opened from a ranking names its player by his global id.
G_onMessage.on('AddFriend', ({ id }) => {
  const recommendList = friends.recommendList.map((entry) =>
    entry.id === localIdOf(id) ? { ...entry, status: friendStatus.asked } : entry
  );
  friends.take({ recommendList });
});
G_onMessage.on('DelFriend', (reply) => {
  const gone = localIdOf(reply.id);
  friends.take({
    friendList: friends.friendList.filter(({ id }) => id !== gone),
    recvGoldList: giftsBut(gone),
  });
});
