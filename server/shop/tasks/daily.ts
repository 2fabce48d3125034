/** Daily tasks, the activity points that they give, and the chests that these open. */
import { type ActivityChestRow, integral, Mission, today } from '#content/tables/shop/tasks';
import type { ReplyOf } from '#protocol/calls';
import { SHARE_TASK, taskState } from '#rules/tasks';
import { type Account, type Action, type Context, type Handlers, refuse, zeros } from '../../core/index.ts';

/** What each task counts, in the order of their ids. */
const counted: Action[] = [
  'share',
  'login',
  'goldExchange',
  'friendGift',
  'recruit',
  'kill',
  'marketPurchase',
  'luckyDraw',
  'arenaFight',
  'floorCollected',
];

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
  progress: zeros(Mission.length).with(counted.indexOf('login'), 1),
  claimed: [],
});

/** Counts an action for its daily task. That stops counting at its target, so a claimed one is never pushed again. */
export function countDaily(context: Context, action: Action, times: number): void {
  const index = counted.indexOf(action);
  const { progress } = context.account.tasks.day;
  if (index < 0) return;
  const { id, jdNum } = Mission[index];
  const num = Math.min(times, jdNum - progress[index]);
  if (num <= 0) return;
  progress[index] += num;
  if (id !== SHARE_TASK) context.push('DailyTaskChange', { id, num, finish: progress[index] >= jdNum });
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
