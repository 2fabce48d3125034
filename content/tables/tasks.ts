import type { AwardPair } from '#rules/items';
import { xsTask } from './noviceTasks.ts';
import { noRows, rowList } from './rows.ts';

export interface TaskRow {
  id: number;
  name: string;
  /** The count to reach. */
  jdNum: number;
  Content: string;
}

export interface DailyTaskRow extends TaskRow {
  /** Activity points that it gives. */
  Number: number;
  /** The jump of its "go" button; 0 for none. */
  UIForm: number;
}

/** A chest that opens at `integral` activity points. */
export interface ActivityChestRow {
  id: number;
  integral: number;
  brisk: AwardPair;
}

export const taskTables = {
  Mission: noRows<DailyTaskRow>(),
  /** The kinds of achievement; the levels of a kind follow the id `cjtask` in the document "Task". */
  cjtasklist: noRows<{ id: number; name: string; cjtask: number; Content: string }>(),
  xsTask,
  today: noRows<ActivityChestRow>(),
  integral: noRows<ActivityChestRow>(),
};

export const taskDocuments = { Task: rowList<TaskRow & { Reward: AwardPair }>() };
