/** Duels and their combat logs, the arena with its pass, and the rankings. */
import { bool, float, int, json, list, map, message, text, type Value } from '../schema.ts';
import { CommonAward, TaskProcess } from './common.ts';

/**
 * `value` is a float, unlike the whole numbers in the fighter's record below, so fractions fit.
 * `key` is plain text, so the schema itself doesn't limit which keys may appear.
 */
export const ZgUserAttr = message({ key: text, value: float });
export type ZgUserAttr = Value<typeof ZgUserAttr>;

/**
 * One record serves both sides of `ApplyZgCombat` and the fighters listed in `ReplyZgCombat`. It
 * writes `Power` and `wingId` where `ZgTopData` has `power` and `wing`, so a row can't be filled
 * by spreading one into the other: those two need mapping by hand.
 */
export const ZgUserData = message({
  id: int,
  level: int,
  skinId: int,
  skinLv: int,
  weaponryId: int,
  weaponryLv: int,
  weaponryJj: int,
  nikeName: text,
  headIcon: text,
  score: int,
  Power: int,
  lastScore: int,
  rankBefore: int,
  rankAfter: int,
  title: int,
  generalCheer: list(int),
  wingId: int,
  horseId: int,
  team: int,
  leagueId: int,
  position: int,
});
export type ZgUserData = Value<typeof ZgUserData>;

/** A fighter's hit points. */
export const TempAttr = message({ id: int, hp: int });
export type TempAttr = Value<typeof TempAttr>;

/** One effect of a fight; `key` says what happens to the fighter `id`. */
export const EventTouch = message({
  key: text,
  id: int,
  targetId: int,
  touchId: int,
  value: int,
  value2: int,
});
export type EventTouch = Value<typeof EventTouch>;

/**
 * Has no `key`, unlike `EventTouch`, so code that picks an effect by `key` can't take these
 * entries, although both kinds sit side by side in `TempEventTouch`.
 */
export const ZgBuff = message({ touchId: int, value: int, id: int });
export type ZgBuff = Value<typeof ZgBuff>;

export const ActionEvent = message({ actionList: list(EventTouch) });
export type ActionEvent = Value<typeof ActionEvent>;

/**
 * The effects lie two levels deep, and both levels are called `actionList`. With two groups of 2
 * and 1 effects, `actionList[1].actionList[0]` is the third effect, and a loop over the outer list
 * alone sees two groups and no effect.
 */
export const AttackAction = message({ actionList: list(ActionEvent), useSkill: bool });
export type AttackAction = Value<typeof AttackAction>;

/** What follows a turn. */
export const TempEventTouch = message({
  passive: list(EventTouch),
  buff: list(ZgBuff),
  weaponry: list(EventTouch),
});
export type TempEventTouch = Value<typeof TempEventTouch>;

/** One turn. */
export const CombatData = message({ actionUser: int, attack: AttackAction, boutEnd: TempEventTouch });
export type CombatData = Value<typeof CombatData>;

export const KillInfo = message({ id: int, killNum: int });
export type KillInfo = Value<typeof KillInfo>;

export const ApplyZgCombat = message({ atkUser: ZgUserData, defUser: ZgUserData });
/**
 * Carries a whole fight: hit points by fighter at the start, the turns, then hit points at the
 * end. It must stay above `ReplyGetZgPkHistoryVideo`, which reads this constant while the module
 * loads; a `const` read before its declaration throws.
 */
export const ReplyZgCombat = message({
  zgUserData: list(ZgUserData),
  gameStart: list(TempAttr),
  history: list(CombatData),
  gameEnd: list(TempAttr),
  winUser: int,
  award: CommonAward,
});
export type ReplyZgCombat = Value<typeof ReplyZgCombat>;

export const ApplyMatching = message({});

/**
 * A row has no id, so it can't be tied to a player by one, unlike a row of `RankingData`. The same
 * shape fills `topData` both in the arena's own reply and in the ranking.
 */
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

/**
 * `userChangeScore` is kept beside `userScore` as a field of its own, so a reader needn't compare
 * two records to find the change.
 */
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

/**
 * Has the same single field as `ReplyGetZgPkHistory`. TypeScript compares types by structure, so a
 * value of one fits the other until their fields differ.
 */
export const ZgPkHistoryList = message({ history: list(ZgPkHistory) });
export type ZgPkHistoryList = Value<typeof ZgPkHistoryList>;

export const ApplyGetZgPkHistory = message({});
export const ReplyGetZgPkHistory = message({ history: list(ZgPkHistory) });

export const ApplyGetZgPkHistoryVideo = message({ id: int });
/**
 * `history` is one full fight here, but a list of short records in `ReplyGetZgPkHistory`. The
 * turns are therefore at `history.history`.
 */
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
 * Spreads the push's fields, so the reply and the push have the same four and a field added to the
 * push also reaches the reply. The push must be declared first, as its `fields` are read at load.
 */
export const ReplyGetBattlePassInfo = message({ ...PushBattlePassUp.fields });

export const ApplyGetBattlePassAward = message({ id: int, lv: int });
/**
 * Brings both reward lists but neither `battlePassLv` nor `battlePassExp`. Merge it into the
 * pass's state; replacing the state with it would lose those two.
 */
export const ReplyGetBattlePassAward = message({
  battlePassOne: list(int),
  battlePassTwo: list(int),
  award: CommonAward,
});

export const RankingData = message({
  id: int,
  nikeName: text,
  headIcon: text,
  power: int,
  gkNum: int,
  general: int,
  skinId: int,
  horseId: int,
  wing: int,
  weaponryId: int,
  slId: int,
});
export type RankingData = Value<typeof RankingData>;

export const ApplyGetRanking = message({ id: int });
export const ReplyGetRanking = message({ rank: list(RankingData) });

/** The cross-server ladder. */
export const MoreServerPkData = message({
  ascensionCoin: int,
  gloryCoin: int,
  universalFragment: int,
  pkShop: list(int),
  likeNum: int,
});
export type MoreServerPkData = Value<typeof MoreServerPkData>;

/**
 * Request and reply belong to one numbered definition here, not to an `Apply` and `Reply` pair. No
 * `request` is given, and `dailyTask` is a map of tasks, so its entries are reached by key and not
 * by position.
 */
export const KingRoad = json(102501, {
  reply: {
    dailyTask: map(TaskProcess),
    startTime: int,
    endTime: int,
    exp: int,
    freeToday: int,
    kingCoin: int,
    score: int,
    seniorBuy: bool,
    seniorReward: list(int),
    simpleReward: list(int),
  },
});
