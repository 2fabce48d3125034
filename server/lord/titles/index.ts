/** The lord's titles: won by reaching goals, worn one at a time, each with a reward that is claimed once. */
import { title, type TitleRow } from '#content/tables/lord/titles';
import { CHAMPION_DAYS, titleGoals, titleStats, titleTarget } from '#rules/lord/titles';
import { type Account, type Context, type Feature, refuse, secondsADay } from '../../core/index.ts';
import { mailLeftovers } from '../../shared/activity/leftovers.ts';
import { lordGear } from '../gear.ts';
import { progressOf, type ReportedGoal } from './goals.ts';

const rowOf = (id: number) => title.find((row) => row.id === id);
const usualTitle = (stage: number) =>
  title.findLast((row) => row.type === titleGoals.stage && titleTarget(row) <= stage);

/**
 * The titles whose progress is told. The client prints it against the goal's numbers, which makes no sense where those
 * are ids.
 */
const countable = title.filter(({ type }) => type !== titleGoals.named && type !== titleGoals.arenaGrade);

function recordOf(account: Account) {
  const { worn, owned, claimed } = account.titles;
  const progress = countable.map((row) => [row.id, Math.min(progressOf(account, row), titleTarget(row))]);
  return {
    titleIng: worn,
    titleOwn: owned,
    titleProcess: Object.fromEntries(progress),
    titleRewardTaken: claimed,
  };
}

/** Takes away the titles that have run out, sends the rewards that wait with them, and hands over those that are won. */
function review(context: Context): void {
  const { account, now } = context;
  const { titles } = account;
  const { owned, claimed } = titles;
  const ended = Object.keys(owned).map(Number).filter((id) => owned[id] > 0 && owned[id] < now);
  for (const id of ended) {
    delete owned[id];
    const row = rowOf(id);
    if (!row || claimed.includes(id)) continue;
    claimed.push(id);
    mailLeftovers(context, row.name, row.Reward, `“${row.name}”任期`);
  }
  if (ended.includes(titles.worn)) titles.worn = 0;

  const nextWon = () =>
    title.find((row) => !(row.id in owned) && progressOf(account, row) >= titleTarget(row));
  // Titles are handed over one at a time, since one of them may complete the collection that wins the next.
  for (let row = nextWon(); row; row = nextWon()) owned[row.id] = 0;
}

function ownedTitle({ account, now }: Context, id: number): TitleRow {
  const row = rowOf(id);
  const end = account.titles.owned[id];
  return row && (end === 0 || end >= now) ? row : refuse('尚未获得该称号');
}

/**
 * How other features tell the titles of a deed that the account doesn't show. A first place is reported as its period
 * ends, to the winner's context (`server.other(globalId)`).
 */
export function reportToTitles(context: Context, goal: ReportedGoal): void {
  const { reported, owned } = context.account.titles;
  reported[goal] = (reported[goal] ?? 0) + 1;
  if (goal === 'worldBossKill') return;
  for (const { id, type } of title)
    if (type === titleGoals[goal]) owned[id] = context.now + CHAMPION_DAYS * secondsADay;
}

export const titles: Feature = {
  start: () => ({ titles: { worn: 0, owned: {}, claimed: [], reported: {} } }),

  ...lordGear<TitleRow | undefined>({
    name: 'title',
    ofAccount: (account) => rowOf(account.titles.worn),
    usual: usualTitle,
    bonus: (row, base) => row && { stats: titleStats(row, base) },
    show: ({ look }, row) => look.title = row?.id ?? 0,
  }),

  prepare({ account }, stage) {
    const row = usualTitle(stage);
    if (row) Object.assign(account.titles, { worn: row.id, owned: { [row.id]: 0 } });
  },

  // Titles are also reviewed before the power is summed, so that one which ran out during an absence no longer counts.
  newDay: review,
  settle: review,

  handlers: {
    Titles(context) {
      review(context);
      return recordOf(context.account);
    },

    WearTitle(context, { id }) {
      context.account.titles.worn = id && ownedTitle(context, id).id;
      return { id };
    },

    ClaimTitleReward(context, { id }) {
      const { Reward } = ownedTitle(context, id);
      const { claimed } = context.account.titles;
      if (claimed.includes(id)) refuse('奖励已经领取过了');
      claimed.push(id);
      return { id, award: context.grant(Reward) };
    },
  },
};
