/** The activity kit. `client/shared/activity/README.md` says how to use it. */
import type { ActivityName } from '#rules/activities';
import { type Feature, refuse, type Seller } from '../../core/index.ts';
import { Activity, type ActivityRules } from './Activity.ts';
import { claimTask } from './tasks.ts';

export { drawPrizes } from './draws.ts';
export { mailLeftovers } from './leftovers.ts';
export { claimPass, duePassRewards, freshPass, seniorSeller } from './pass.ts';
export { ranking, rankPrize } from './ranks.ts';
export { rotation } from './rotation.ts';
export { type Bought, exchange, packSeller } from './sales.ts';
export { claimTask, countTasks, type TaskProgress } from './tasks.ts';
export type { Activity };

/**
 * Filled as the features load and shared by every server in the process, so it holds rules only;
 * what a player has done is kept in his account.
 */
const activities: Activity<unknown>[] = [];
/**
 * `activityKit.sells` is this same object. It must be filled in place, since a new object would
 * not reach the kit.
 */
const sells: Record<number, Seller> = {};

/** A feature calls this once, as it loads. From then on the kit counts, resets, sells and pushes for it. */
export function defineActivity<Own>(name: ActivityName, rules: ActivityRules<Own>): Activity<Own> {
  const activity = new Activity(name, rules);
  const sellers = activity.sellers();
  // The check comes before both lists change, so a definition that throws leaves nothing half
  // registered.
  const taken = Object.keys(sellers).find((goodsType) => goodsType in sells);
  if (taken) throw new Error(`Two activities sell the goods type ${taken}`);
  activities.push(activity);
  Object.assign(sells, sellers);
  return activity;
}

export const activityKit: Feature = {
  start: () => ({ activities: {} }),
  sells,

  onAction(context, action, times) {
    for (const activity of activities) activity.onAction(context, action, times);
  },

  newDay(context, { newWeek }) {
    for (const activity of activities) activity.newDay(context, newWeek);
  },

  settle(context) {
    for (const activity of activities) activity.settle(context);
  },

  handlers: {
    ClaimActivityTask(context, { taskId }) {
      for (const activity of activities) {
        // The message carries the id as text, hence `String(id)`. The first activity with a
        // matching task answers, which is why ids must be unique across activities; `claimTask`
        // then refuses a task that is unfinished or already claimed.
        const task = activity.tasks.find(({ id }) => String(id) === taskId);
        if (task) return { award: claimTask(context, activity.change(context).taskProcesses, task) };
      }
      return refuse('任务不存在');
    },
  },
};
