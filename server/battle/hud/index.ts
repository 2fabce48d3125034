/** The chain of novice tasks, and the notices that scroll over the main screen. */
import { noviceGoals, type NoviceTaskRow, xsTask } from '#content/tables/battle/noviceTasks';
import { chapterOf, stagesInChapter } from '#rules/stages';
import type { Account, Action } from '../../core/account.ts';
import { type Context, type Feature, refuse } from '../../core/index.ts';
import { nameInNotice } from '../../shared/notices.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The novice task that is up; one past the last when all are done. */
    hud: { xsTaskNum: number };
  }
}

const taskOf = ({ hud }: Account): NoviceTaskRow | undefined => xsTask[hud.xsTaskNum - 1];
const actionOf = ({ type }: NoviceTaskRow): Action => noviceGoals[type - 1][0];

/** How often an action was done. A prepared account has cleared its stages without winning them one by one. */
const countOf = (account: Account, action: Action) =>
  action === 'stageCleared' ? account.gkNum : account.actions[action] ?? 0;

/** The novice task that is up, and its count, which stops at the target: beyond that nothing is pushed. */
function progress(account: Account) {
  const task = taskOf(account);
  const xsTaskCount = task ? Math.min(task.jdNum, countOf(account, actionOf(task))) : 0;
  return { xsTaskNum: account.hud.xsTaskNum, xsTaskCount };
}

function announceChapter(context: Context): void {
  const { gkNum, name } = context.account;
  if (gkNum % stagesInChapter !== 0) return;
  context.push('GameTopNotice', {
    notice: `捷报！${nameInNotice(name)}打通了第${chapterOf(gkNum)}章，妖鸡连夜搬家。`,
    scene: 2,
  });
}

export const hud: Feature = {
  start: () => ({ hud: { xsTaskNum: 1 } }),

  prepare({ account }, stage) {
    const passed = xsTask.findLast((task) => actionOf(task) === 'stageCleared' && task.jdNum < stage);
    account.hud.xsTaskNum = (passed?.id ?? 0) + 1;
  },

  login: ({ account }) => ({ otherData: progress(account) }),

  onAction(context, action, times) {
    if (action === 'stageCleared') announceChapter(context);
    const task = taskOf(context.account);
    if (!task || actionOf(task) !== action) return;
    const before = countOf(context.account, action) - times;
    if (before < task.jdNum) context.push('NoviceTaskChange', progress(context.account));
  },

  handlers: {
    NoviceTaskAward(context) {
      const { account } = context;
      const task = taskOf(account) ?? refuse('新手任务已全部完成');
      if (progress(account).xsTaskCount < task.jdNum) refuse('任务尚未完成');
      const award = context.grant([task.reward]);
      account.hud.xsTaskNum++;
      return { ...progress(account), award };
    },
  },
};
