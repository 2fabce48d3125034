/** Writes the friends' record from the replies, and reads the red dots off it. */
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { friendStatus, refreshPrice } from '#rules/alliance/friends';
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
G_onMessage.on('DailyUpdate', ({ maxNum, updateNum }) => friends.take({ maxNum, updateNum }));

book(['GetFriendGold', 'GetAllFriendGold'], ({ coin }) => ({ gain: { coin } }));
// The replies don't repeat whom the request named, so that is taken from the request.
G_onMessage.on(
  'SendFriendGold',
  (_reply, { id }) => friends.take({ sendGoldList: [...friends.sendGoldList, id] }),
);
G_onMessage.on('GetFriendGold', (_reply, { id }) => friends.take({ recvGoldList: giftsBut(id) }));
G_onMessage.on(
  'GetAllFriendGold',
  () => friends.take({ sendGoldList: friends.friendList.map(({ id }) => id), recvGoldList: [] }),
);

book('FriendFindRecommend', ({ updateNum }) => ({ cost: { yxCoin: refreshPrice(updateNum) } }));
G_onMessage.on('GetFriendRecommendList', (reply) => friends.take(reply));
G_onMessage.on('FriendFindRecommend', (reply) => friends.take({ ...reply, updateNum: reply.updateNum + 1 }));

G_onMessage.on('BeAddFriendList', ({ friendList }) => friends.take({ beAddFriendList: friendList }));
G_onMessage.on('AcceptAddFriend', (_reply, { id }) => keepRequests((other) => other !== id));
G_onMessage.on('RefuseAddFriend', (_reply, { id }) => keepRequests((other) => other !== id));
G_onMessage.on('AcceptAllAddFriend', ({ replyList }) => keepRequests((id) => replyList.includes(id)));
G_onMessage.on('RefuseAllAddFriend', () => keepRequests(() => false));

G_onMessage.on('AddFriend', (_reply, asked) => {
  const recommendList = friends.recommendList.map((entry) =>
    entry.id === asked.id ? { ...entry, status: friendStatus.asked } : entry
  );
  friends.take({ recommendList });
});
G_onMessage.on('DelFriend', (_reply, { id: gone }) => {
  friends.take({
    friendList: friends.friendList.filter(({ id }) => id !== gone),
    recvGoldList: giftsBut(gone),
  });
});
