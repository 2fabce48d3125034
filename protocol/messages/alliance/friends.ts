/** Friends and the profile of another player. */
import { bool, int, list, message, text, type Value } from '../../schema.ts';

export const FriendData = message({ updateNum: int, recvGoldList: list(int), replyList: list(int) });
export type FriendData = Value<typeof FriendData>;

export const FriendUserData = message({
  id: int,
  nikeName: text,
  power: int,
  online: bool,
  headIcon: text,
  /** Of a recommended player: whether he was asked already. */
  status: int,
  /** Of a friend: his lord's level. */
  lv: int,
});
export type FriendUserData = Value<typeof FriendUserData>;

export const ApplyFriendList = message({});
export const ReplyFriendList = message({
  friendList: list(FriendUserData),
  sendGoldList: list(int),
  recvGoldList: list(int),
  maxNum: int,
});

export const ApplyGetFriendRecommendList = message({});
export const ReplyGetFriendRecommendList = message({ recommendList: list(FriendUserData) });

export const ApplyFriendFindRecommend = message({});
/** `updateNum` counts the refreshes before this one. */
export const ReplyFriendFindRecommend = message({ updateNum: int, recommendList: list(FriendUserData) });

export const ApplyFriendPk = message({ id: int });

export const ApplyAddFriend = message({ id: int });
export const ReplyAddFriend = message({});

/** Somebody asks to be a friend. The list of requests is fetched when its page opens. */
export const PushAddFriend = message({});

export const ApplyBeAddFriendList = message({});
export const ReplyBeAddFriendList = message({ friendList: list(FriendUserData) });

export const ApplyAcceptAddFriend = message({ id: int });
export const ReplyAcceptAddFriend = message({});

export const ApplyRefuseAddFriend = message({ id: int });
export const ReplyRefuseAddFriend = message({});

export const ApplyAcceptAllAddFriend = message({});
/** `replyList` has those who are still waiting. */
export const ReplyAcceptAllAddFriend = message({ replyList: list(int) });

export const ApplyRefuseAllAddFriend = message({});
export const ReplyRefuseAllAddFriend = message({});

export const ApplySendFriendGold = message({ id: int });
export const ReplySendFriendGold = message({});

export const ApplyGetFriendGold = message({ id: int });
export const ReplyGetFriendGold = message({ coin: int });

export const ApplyGetAllFriendGold = message({});
export const ReplyGetAllFriendGold = message({ coin: int });

export const ApplyDelFriend = message({ id: int });
export const ReplyDelFriend = message({});

export const ApplyCheckUserInfo = message({ id: int, serverIndex: int });
export const ReplyCheckUserInfo = message({
  id: int,
  nikeName: text,
  Power: int,
  gkNum: int,
  level: int,
  headIcon: text,
  generalList: list(message({ wjId: int, level: int, jjLevel: int, curSkinId: int })),
  status: int,
});
