import type { AwardPair } from '#rules/items';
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

export interface NoviceTaskRow {
  id: number;
  name: string;
  jdNum: number;
  content: string;
  type: number;
  order: number;
  types: number;
  reward: AwardPair;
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
  xsTask: noRows<NoviceTaskRow>(),
  today: noRows<ActivityChestRow>(),
  integral: noRows<ActivityChestRow>(),
};

export const taskDocuments = { Task: rowList<TaskRow & { Reward: AwardPair }>() };
