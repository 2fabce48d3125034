/** The fields that the records of all timed events share. */
import { TaskProcess } from './messages/common.ts';
import { int, map } from './schema.ts';

export const eventKit = {
  startTime: int,
  endTime: int,
  taskProcesses: map(TaskProcess),
  payBox: map(int),
  shop: map(int),
};
