/** What the messages of the activities have in common. Each activity has codes of its own. */
import { CommonAward, TaskProcess } from './messages/common.ts';
import { bool, int, json, list, map, message, text, type Value } from './schema.ts';

/** When an event runs, in seconds since 1970. */
export const eventWindow = { startTime: int, endTime: int };

/** For the field `taskProcesses`: the progress of each task, by its id. */
export const taskProgress = map(TaskProcess);

/** For the fields `payBox` and `shop`: the purchases of each row, by its id. */
export const purchases = map(int);

/** The grades whose rewards were claimed. */
const passClaims = { simpleReward: list(int), seniorReward: list(int) };

/** The fields that an activity with a pass has besides. */
export const passFields = { seniorBuy: bool, ...passClaims };

/** A row of a ranking that shows names and heads. */
export const rankRow = { nikeName: text, headIcon: text, serverIndex: int, score: int };

/** A row of a ranking whose first three stand on a podium, and whose players' cards can be opened. */
export const RankEntry = message({
  ...rankRow,
  id: int,
  skinId: int,
  weaponryId: int,
  horseId: int,
  wing: int,
});
export type RankEntry = Value<typeof RankEntry>;

/** Buys `num` times the row `id` of the exchange shop. */
export const exchangeCall = (code: number) =>
  json(code, { request: { id: int, num: int }, reply: { num: int, award: CommonAward } });

/** Asks for an activity's ranking. `userRank` is the player's own place, or 0. */
export const rankCall = (code: number) => json(code, { reply: { rank: list(RankEntry), userRank: int } });

/** Claims all that waits in the pass. */
export const passCall = (code: number) => json(code, { reply: { award: CommonAward, ...passClaims } });
