/** Daily tasks, the activity points that they give, and the chests that these open. */
import { type ActivityChestRow, integral, Mission, today } from '#content/tables/shop/tasks';
import type { ReplyOf } from '#protocol/calls';
import { SHARE_TASK, taskState } from '#rules/tasks';
import { type Account, type Action, type Context, type Handlers, refuse } from '../../core/index.ts';

export interface Activity {
  points: number;
  /** The ids of the chests that were opened. */
  opened: number[];
}

export interface Day extends Activity {
  progress: number[];
  claimed: number[];
}

export const freshWeek = (): Activity => ({ points: 0, opened: [] });

/** A new day's tasks. The login task is done already, also for a player who stayed through midnight. */
export const freshDay = (): Day => ({
  ...freshWeek(),
  progress: Mission.map(({ action }) => Number(action === 'login')),
  claimed: [],
});

/** Counts a deed for its daily tasks. They stop counting at their targets, so a claimed one is never pushed again. */
export function countDaily(context: Context, deed: Action, times: number): void {
  const { progress } = context.account.tasks.day;
  for (const { id, jdNum, action } of Mission) {
    if (action !== deed) continue;
    // An account from before a task was added has no count for it until the next day.
    const before = progress[id - 1] ?? 0;
    const num = Math.min(times, jdNum - before);
    if (num <= 0) continue;
    progress[id - 1] = before + num;
    if (id !== SHARE_TASK) context.push('DailyTaskChange', { id, num, finish: progress[id - 1] >= jdNum });
  }
}

const chestStates = (chests: ActivityChestRow[], { opened }: Activity) =>
  chests.map(({ id }) => opened.includes(id) ? taskState.claimed : taskState.open);

export function dailyRecord({ tasks: { day, week } }: Account): ReplyOf<'GetCurTaskData'> {
  return {
    jfNum: week.points,
    jfDayNum: day.points,
    mrTaskArr: day.progress,
    mrTaskStata: Mission.map(({ id, jdNum }) => {
      const unclaimed = day.progress[id - 1] >= jdNum ? taskState.finished : taskState.open;
      return { key: id, value: day.claimed.includes(id) ? taskState.claimed : unclaimed };
    }),
    jflqArr: chestStates(integral, week),
    jfDaylqArr: chestStates(today, day),
  };
}

function openChest(context: Context, chests: ActivityChestRow[], activity: Activity, id: number) {
  const chest = chests[id - 1] ?? refuse('宝箱不存在');
  if (activity.opened.includes(id)) refuse('奖励已经领取过了');
  if (activity.points < chest.integral) refuse('活跃值不足');
  activity.opened.push(id);
  return context.grant([chest.brisk]);
}

export const dailyHandlers: Handlers = {
  GetCurTaskData: ({ account }) => dailyRecord(account),

  GetDailyTaskAward({ account }, { id }) {
    const task = Mission[id - 1] ?? refuse('任务不存在');
    const { day, week } = account.tasks;
    if (day.claimed.includes(id)) refuse('奖励已经领取过了');
    if (day.progress[id - 1] < task.jdNum) refuse('任务未完成');
    day.claimed.push(id);
    day.points += task.Number;
    week.points += task.Number;
    return dailyRecord(account);
  },

  GetDayActiveAward(context, { id }) {
    const { day } = context.account.tasks;
    const award = openChest(context, today, day, id);
    return { award, jfDaylqArr: chestStates(today, day) };
  },

  GetActiveAward(context, { id }) {
    const { week } = context.account.tasks;
    const award = openChest(context, integral, week, id);
    return { award, jflqArr: chestStates(integral, week) };
  },
};
