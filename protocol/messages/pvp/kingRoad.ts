/** The king's road. */
import { passFields, RankEntry } from '../../eventKit.ts';
import { int, json, list, map, message, text, type Value } from '../../schema.ts';
import { TeamFight } from '../combatLog.ts';
import { CommonAward, TaskProcess } from '../common.ts';

/** The season's record. `freeToday` counts the free matches that were used. */
export const KingRoad = json(102501, {
  reply: {
    dailyTask: map(TaskProcess),
    startTime: int,
    endTime: int,
    exp: int,
    freeToday: int,
    kingCoin: int,
    score: int,
    ...passFields,
  },
});

/** Claims all that waits in the pass. */
export const KingPass = json(102502, {
  reply: { simpleReward: list(int), seniorReward: list(int), award: CommonAward },
});

export const KingMatch = json(102503, { reply: TeamFight.fields });

/** `type` is 0 for this season and 1 for the last. */
export const KingRank = json(102504, {
  request: { type: int },
  reply: { rank: list(RankEntry), userRank: int },
});

/** `timestamp` is in milliseconds and names the fight. Its two players are the teams' captains, by global id. */
const KingFight = message({
  timestamp: int,
  winner: int,
  pKZgData: list(message({
    id: int,
    serverIndex: int,
    headIcon: text,
    rankBefore: int,
    rankAfter: int,
    scoreBefore: int,
    scoreAfter: int,
  })),
});
export type KingFight = Value<typeof KingFight>;

export const KingHistory = json(102505, { reply: { data: list(KingFight) } });
export const KingReplay = json(102506, { request: { timestamp: int }, reply: TeamFight.fields });

/** `yxCoin` is the jade spent. */
export const BuyKingCoins = json(102507, { request: { num: int }, reply: { yxCoin: int, num: int } });
