/** The golden-dragon lanterns. */
import { int, list, map, message, type Value } from '../../schema.ts';
import { TaskProcess } from '../common.ts';

export const JinLong = message({
  longZhu: int,
  firecrackers: int,
  startTime: int,
  endTime: int,
  payBox: map(int),
  opened: list(int),
  taskProcesses: map(TaskProcess),
});
export type JinLong = Value<typeof JinLong>;
