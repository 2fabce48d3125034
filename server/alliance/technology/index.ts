/** Technology. Its levels are the player's own and outlast his alliance, but they count only while he is in one. */
import { lmlv, lmskill } from '#content/tables/alliance/technology';
import { isLocked, keysOf, OPENING_LEVEL, resetPrice } from '#rules/alliance/technology';
import { type Context, type Feature, itemType, refuse, sum, zeros } from '../../core/index.ts';
import { rowOf } from '../../generals/roster/roster.ts';
import { ownAlliance } from '../membership/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /**
     * The levels of each job's technologies, and how often each job was reset. In both lists a job's place is its
     * number minus 1.
     */
    technology: { levels: number[][]; resets: number[] };
  }
}

/** What it costs to raise a technology from the level `from` to the level `to`. */
const costOf = (from: number, to: number) =>
  lmlv.slice(from, to).flatMap(({ levelcost, breakcost }) => [levelcost, breakcost]);

/**
 * Returns the account's own array, not a copy, so what the handlers write into it changes the
 * account. A job of 0 looks up place -1 and is refused like one past the end.
 */
function levelsOf(context: Context, job: number): number[] {
  ownAlliance(context);
  return context.account.technology.levels[job - 1] ?? refuse('没有这个职业');
}

export const technology: Feature = {
  start: () => ({
    technology: { levels: lmskill.map((row) => zeros(keysOf(row).length)), resets: zeros(lmskill.length) },
  }),

  // Fills each job's technologies in order: one gets up to OPENING_LEVEL levels before the next
  // gets any. If that constant were 10, stage 1875 would give 25 levels, shared out as 10, 10, 5
  // and 0. An account that has no alliance yet keeps its levels as they are.
  prepare({ account }, stage) {
    if (!account.alliance.id) return;
    const raised = Math.floor(stage / 75);
    account.technology.levels = account.technology.levels.map((levels) =>
      levels.map((_, index) => Math.max(0, Math.min(OPENING_LEVEL, raised - OPENING_LEVEL * index)))
    );
  },

  login: ({ account }) => ({
    leagueData: { technology: account.technology.levels.map((value) => ({ value })) },
  }),

  // Each seated general adds the summed levels of his job times its fightA: levels 10 and 5 with a
  // fightA of 20 add 300.
  power: ({ alliance, generals, technology: { levels } }) =>
    alliance.id && sum(generals.seats.map(({ id }) => {
      const index = rowOf(id).job - 1;
      return sum(levels[index]) * lmskill[index].fightA;
    })),

  handlers: {
    GetLeagueTechnologyData: ({ account: { technology: { levels, resets } } }) => ({
      technology: levels,
      techResetNum: resets,
    }),

    UpTechnologyData(context, { type, id, isMax }) {
      const levels = levelsOf(context, type);
      const index = id - 1;
      const before = context.counters('coin', 'leagueCoin');
      if (levels[index] === undefined) refuse('没有这项科技');
      if (isLocked(levels, index)) refuse('上个技能达到10级解锁');
      if (levels[index] >= lmlv.length) refuse('已满级');
      const nextCost = () => costOf(levels[index], levels[index] + 1);
      // The cap has to be tested first. There costOf returns an empty list, for which `every` is
      // true, and the loop below would never end.
      const canGoOn = () =>
        levels[index] < lmlv.length && nextCost().every(([item, count]) => context.count(item) >= count);
      do {
        // Paid before the raise, because nextCost reads the current level and would otherwise
        // charge for the one after.
        context.spend(nextCost());
        levels[index]++;
      } while (isMax && canGoOn());
      return {
        technology: context.account.technology.levels,
        coin: before.coin - context.count(itemType.coin),
        leagueCoin: before.leagueCoin - context.count(itemType.leagueCoin),
      };
    },

    ResetTechnologyData(context, { type }) {
      const levels = levelsOf(context, type);
      const { resets } = context.account.technology;
      if (sum(levels) === 0) refuse('技能均为最低等级，无法重置');
      const yxCoin = resetPrice(resets[type - 1]++);
      context.spend([[itemType.yxCoin, yxCoin]]);
      // A level of 3 gives back the first three rows of costs. This has to come before the fill,
      // which wipes the levels it counts.
      const award = context.grant(levels.flatMap((level) => costOf(0, level)));
      levels.fill(0);
      return { technology: context.account.technology.levels, techResetNum: resets, yxCoin, award };
    },
  },
};
