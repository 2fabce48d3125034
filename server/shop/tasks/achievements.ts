import { achievementLevels, cjtasklist } from '#content/tables/shop/achievements';
import type { ReplyOf } from '#protocol/calls';
import { type Account, type Action, type Context, type Handlers, refuse } from '../../core/index.ts';

/** Where a player stands in one kind of achievement. */
export interface Standing {
  /** The highest progress that was ever reached: a reset or an empty seat takes nothing away. */
  best: number;
  /** The next level to claim. */
  level: number;
}

export const freshStandings = (): Standing[] => cjtasklist.map(() => ({ best: 0, level: 1 }));

const times = (action: Action) => (account: Account) => account.actions[action] ?? 0;
const generalsOf = ({ generals }: Account) =>
  Object.values(generals.owned).flatMap((general) => general ?? []);

/** What each kind measures, in the order of their ids. */
const measures: ((account: Account) => number)[] = [
  ({ tasks }) => tasks.standings.reduce((claimed, { level }) => claimed + level - 1, 0),
  ({ gkNum }) => gkNum,
  ({ lord }) => lord.level,
  times('recruit'),
  times('cardResolved'),
  times('floorBuilt'),
  times('kill'),
  (account) => generalsOf(account).length,
  (account) => Math.max(0, ...generalsOf(account).map(({ level }) => level + 1)),
  times('login'),
  ({ power }) => power,
  times('goldExchange'),
];

const rows = new Map(achievementLevels.map((row) => [row.id, row]));

function stateOf(account: Account, index: number) {
  const standing = account.tasks.standings[index];
  const id = cjtasklist[index].cjtask + standing.level;
  const row = rows.get(id);
  // Pushes name a level, so the progress of a kind whose levels are all claimed stands still.
  const num = row ? Math.max(standing.best, measures[index](account)) : standing.best;
  return { standing, row, id, num, finish: row !== undefined && num >= row.jdNum };
}

const statesOf = (account: Account) => cjtasklist.map((_, index) => stateOf(account, index));

/** Keeps and pushes all progress that is new. */
export function noteProgress(context: Context): void {
  for (const { standing, row, id, num, finish } of statesOf(context.account)) {
    if (row && num > standing.best) context.push('AchievementChange', { id, num, finish });
    standing.best = num;
  }
}

/** The record of all achievements. It also keeps the progress, since what a record tells needs no push. */
export function achievementRecord(account: Account): ReplyOf<'GetAchievementData'> {
  const states = statesOf(account);
  for (const { standing, num } of states) standing.best = num;
  return {
    cjTaskArr: states.map(({ num }) => num),
    cjTaskLv: states.map(({ standing }, index) => ({ key: index + 1, value: standing.level })),
    cjTaskStata: states.map(({ finish }, index) => ({ key: index + 1, value: Number(finish) })),
  };
}

/**
 * Claims all that a prepared account has reached, without the rewards, for which its savings stand. The achievement
 * that counts the others comes last.
 */
export function passReached(account: Account): void {
  for (const index of [...cjtasklist.keys()].reverse()) {
    while (stateOf(account, index).finish) account.tasks.standings[index].level++;
  }
}

export const achievementHandlers: Handlers = {
  GetAchievementData: ({ account }) => achievementRecord(account),

  GetAchievementAward(context, { id }) {
    if (!cjtasklist[id - 1]) refuse('成就不存在');
    const { standing, row, finish } = stateOf(context.account, id - 1);
    if (!row) return refuse('该成就已全部完成');
    if (!finish) refuse('成就未完成');
    standing.level++;
    return { award: context.grant([row.Reward]), ...achievementRecord(context.account) };
  },
};
