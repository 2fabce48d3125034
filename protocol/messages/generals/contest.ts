/** The recruiting contest. */
import { bool, int, json, list, map, message, type Value } from '../../schema.ts';
import { RankEntry } from '../../eventKit.ts';
import { CommonAward, TaskProcess } from '../common.ts';

export const RecruitScore = message({
  startTime: int,
  endTime: int,
  score: int,
  hasReceiveToday: bool,
  taskProcesses: map(TaskProcess),
  /** How often the packs 1 to 3 were bought today. */
  payBox: list(int),
});
export type RecruitScore = Value<typeof RecruitScore>;

const { score: _renamed, ...player } = RankEntry.fields;

/** `id` is the board: 1 pays every day, 2 at the end. A player's own `id` counts only beside his `serverIndex`. */
export const RecruitContestRank = json(100126, {
  request: { id: int },
  reply: { rank: list(message({ ...player, recruitScore: int })) },
});

/** Pushed when the score or the progress of a task has changed. */
export const RecruitContest = json(100127, { push: { score: int, taskProcesses: map(TaskProcess) } });

export const ClaimContestGift = json(100128, { reply: { award: CommonAward } });
