/** Tasks that count an action, for any table of tasks and any record of progress. */
import type { CommonAward, TaskProcess } from '#protocol/messages/common';
import { type Context, type Items, refuse } from '../../core/index.ts';

export interface Task {
  id: number;
  action: string;
  /** How often the action must be done. */
  jdNum: number;
  reward: Items;
}

/** The progress of each task, by the task's id. */
export type TaskProgress = Record<number, TaskProcess>;

/** Counts an action for the tasks that ask for it, up to their targets, and returns whether any has moved. */
export function countTasks(
  progress: TaskProgress,
  tasks: readonly Task[],
  action: string,
  times: number,
): boolean {
  const moved = tasks.filter((task) => task.action === action && (progress[task.id]?.num ?? 0) < task.jdNum);
  for (const { id, jdNum } of moved)
    progress[id] = { num: Math.min(jdNum, (progress[id]?.num ?? 0) + times), hasTaken: false };
  return moved.length > 0;
}

/** Whether the task is done and its reward not claimed. */
export function isDue(progress: TaskProgress, { id, jdNum }: Task): boolean {
  const { num = 0, hasTaken = false } = progress[id] ?? {};
  return !hasTaken && num >= jdNum;
}

export function claimTask(
  context: Context,
  progress: TaskProgress,
  { id, jdNum, reward }: Task,
): CommonAward {
  const { num = 0, hasTaken = false } = progress[id] ?? {};
  if (hasTaken) refuse('奖励已领取');
  if (num < jdNum) refuse('任务尚未完成');
  progress[id] = { num, hasTaken: true };
  return context.grant(reward);
}
