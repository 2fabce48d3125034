/** Daily tasks and achievements. */
import type { Feature } from '../../core/index.ts';
import {
  achievementHandlers,
  achievementRecord,
  freshStandings,
  noteProgress,
  passReached,
  type Standing,
} from './achievements.ts';
import {
  type Activity,
  countDaily,
  dailyHandlers,
  dailyRecord,
  type Day,
  freshDay,
  freshWeek,
} from './daily.ts';

declare module '../../core/account.ts' {
  interface Account {
    /**
     * `standings` is matched by position with `cjtasklist`: the entry at index 3 belongs to the
     * kind with id 4.
     */
    tasks: { day: Day; week: Activity; standings: Standing[] };
  }
}

export const tasks: Feature = {
  start: () => ({ tasks: { day: freshDay(), week: freshWeek(), standings: freshStandings() } }),
  prepared: ({ account }) => passReached(account),
  login: ({ account }) => ({
    taskData: { ...dailyRecord(account), ...achievementRecord(account) },
  }),

  newDay({ account }, { newWeek }) {
    // The whole object is replaced, so points, opened chests, progress and claims go together, and
    // a finished task that wasn't claimed is lost.
    account.tasks.day = freshDay();
    if (newWeek) account.tasks.week = freshWeek();
  },
  dailyPush: ({ account }) => dailyRecord(account),

  onAction: countDaily,
  settle: noteProgress,
  handlers: { ...dailyHandlers, ...achievementHandlers },
};
