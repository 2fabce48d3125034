/** The recruiting contest. */
import { bool, int, map, message, type Value } from '../../schema.ts';
import { TaskProcess } from '../common.ts';

export const RecruitScore = message({
  startTime: int,
  endTime: int,
  score: int,
  hasReceiveToday: bool,
  taskProcesses: map(TaskProcess),
  payBox: map(int),
});
export type RecruitScore = Value<typeof RecruitScore>;
