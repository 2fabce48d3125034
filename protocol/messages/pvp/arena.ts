/** The arena and its pass. */
import { int, list, message, text, type Value } from '../../schema.ts';
import { ReplyZgCombat } from '../combatLog.ts';
import { CommonAward } from '../common.ts';

export const ApplyMatching = message({});
/**
 * The same object as `ReplyZgCombat` and not a copy, so a change to the combat log's schema
 * changes this reply too. The fight lies at the top level here, while `ReplyGetZgPkHistoryVideo`
 * wraps it in `history`.
 */
export const ReplyMatching = ReplyZgCombat;

/** In the arena's own list a row has `name`, `headIcon`, `score` and `power`; in the ranking all but `power`. */
export const ZgTopData = message({
  name: text,
  nikeName: text,
  headIcon: text,
  score: int,
  power: int,
  skinId: int,
  horseId: int,
  wing: int,
  relicId: int,
});
export type ZgTopData = Value<typeof ZgTopData>;

export const ApplyGetZgPkData = message({});
/**
 * `topData` holds the same row type as the ranking's reply, but the two fill different columns. A
 * reader of this list can't count on the columns that only the ranking fills.
 */
export const ReplyGetZgPkData = message({
  score: int,
  myRank: int,
  topData: list(ZgTopData),
  playCount: int,
  buyPlayNum: int,
  maxBuyNum: int,
  dailyWinNum: int,
  dailyAward: list(int),
  rankAward: list(int),
  endTime: int,
});

export const ApplyGetZgPkRanking = message({ id: int });
export const ReplyGetZgPkRanking = message({ topData: list(ZgTopData) });

export const ZgPkHistoryUserData = message({
  id: int,
  userName: text,
  userIcon: text,
  userScore: int,
  userChangeScore: int,
});
export type ZgPkHistoryUserData = Value<typeof ZgPkHistoryUserData>;

export const ZgPkHistory = message({
  id: int,
  winUser: int,
  createTime: int,
  userList: list(ZgPkHistoryUserData),
});
export type ZgPkHistory = Value<typeof ZgPkHistory>;

export const ApplyGetZgPkHistory = message({});
export const ReplyGetZgPkHistory = message({ history: list(ZgPkHistory) });

export const ApplyGetZgPkHistoryVideo = message({ id: int });
export const ReplyGetZgPkHistoryVideo = message({ history: ReplyZgCombat });

export const ApplyBuyPkCoin = message({ num: int });
export const ReplyBuyPkCoin = message({ yxCoin: int, pkCoin: int });

export const ApplyGetDailyAward = message({ id: int });
export const ReplyGetDailyAward = message({ award: CommonAward });

export const ApplyGetSeasonAward = message({ id: int });
export const ReplyGetSeasonAward = message({ award: CommonAward });

export const PushBattlePassUp = message({
  battlePassOne: list(int),
  battlePassTwo: list(int),
  battlePassLv: int,
  battlePassExp: int,
});
export type PushBattlePassUp = Value<typeof PushBattlePassUp>;

export const ApplyGetBattlePassInfo = message({});
/**
 * Adds `endTime` to the four fields of the push. The spread makes a new object, so the push itself
 * stays without it, and a client that replaces its state with a later push would lose the end
 * time.
 */
export const ReplyGetBattlePassInfo = message({ ...PushBattlePassUp.fields, endTime: int });

export const ApplyGetBattlePassAward = message({ id: int, lv: int });
/**
 * Holds the two lists as well as the award, but no level or experience, so those have to be kept
 * from an earlier push or info reply.
 */
export const ReplyGetBattlePassAward = message({
  battlePassOne: list(int),
  battlePassTwo: list(int),
  award: CommonAward,
});
