/** What the messages of the activity kit's users have in common. Each has its own codes. */
import { CommonAward, TaskProcess } from './messages/common.ts';
import { bool, int, json, list, map, message, text, type Value } from './schema.ts';

/** The fields of every activity's record. `payBox` and `shop` count purchases by the id of their row. */
export const eventKit = {
  startTime: int,
  endTime: int,
  taskProcesses: map(TaskProcess),
  payBox: map(int),
  shop: map(int),
};

/** The further fields of an activity with a pass. */
export const passFields = { seniorBuy: bool, simpleReward: list(int), seniorReward: list(int) };

export const RankEntry = message({
  id: int,
  serverIndex: int,
  nikeName: text,
  headIcon: text,
  score: int,
  skinId: int,
  weaponryId: int,
  horseId: int,
  wing: int,
});
export type RankEntry = Value<typeof RankEntry>;

/** Buys `num` times the row `id` of the exchange shop. */
export const exchangeCall = (code: number) =>
  json(code, { request: { id: int, num: int }, reply: { num: int, award: CommonAward } });

/** `userRank` is the player's place, or 0. */
export const rankCall = (code: number) => json(code, { reply: { rank: list(RankEntry), userRank: int } });

/** Claims all that waits in the pass. */
export const passCall = (code: number) => json(code, { reply: { award: CommonAward, ...passFields } });
