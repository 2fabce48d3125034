/** The recruiting contest: every other week, each recruited card scores a point against the whole group of servers. */
import { ckday, cklist, contestGift, recruitPacks } from '#content/tables/generals/contest';
import type { RankReward } from '#content/tables/rows';
import type { RecruitScore } from '#protocol/messages/generals/contest';
import { localIdOf } from '#rules/globalIds';
import { CONTEST_DAYS, CONTEST_PACKS } from '#rules/recruiting';
import { type Context, daily, type Feature, refuse, windows } from '../../core/index.ts';
import { type Bought, defineActivity, packSeller, ranking } from '../../shared/activity/index.ts';
import { Board, effortUpTo, type Prize, rewardFor } from '../../shared/boards.ts';

/** The contest begins in a server's second week, since the first belongs to the journey. */
const schedule = windows({ firstDay: 8, days: CONTEST_DAYS, every: 2 * CONTEST_DAYS });

const prize = (rows: readonly RankReward[], list: string): Prize => ({
  reward: ({ rank }) => rewardFor(rows, rank)?.reward,
  letter: ({ rank }) => ({
    title: `招募排行${list}奖励`,
    content: `主公求贤若渴，在招募排行${list}中名列第${rank}，奖励请收好。`,
  }),
});

const board = new Board({
  name: 'recruitContest',
  scope: 'group',
  schedule,
  most: 10_000_000,
  computerScore: effortUpTo(900),
  prizes: [{ ...prize(ckday, '每日榜'), schedule: daily }, prize(cklist, '总榜')],
});

const today = (): { hasReceiveToday: boolean; payBox: Bought } => ({ hasReceiveToday: false, payBox: {} });

const event = defineActivity('recruitContest', {
  title: '招募排行',
  schedule,
  fresh: () => ({ score: 0, ...today() }),
  push(context): void {
    const { taskProcesses, own: { score } } = event.read(context);
    context.push('RecruitContest', { score, taskProcesses });
  },
});

function recordOf(context: Context): RecruitScore {
  const { startTime, endTime, taskProcesses } = event.record(context);
  const { own } = event.read(context);
  return {
    startTime,
    endTime,
    taskProcesses,
    ...own,
    payBox: recruitPacks.map(({ id }) => own.payBox[id] ?? 0),
  };
}

const packs = recruitPacks.map(({ id, discount, des, conday, reward, number }) => ({
  id,
  price: Math.round(100 * discount),
  describe: des,
  limit: conday,
  reward: [[reward, number]],
}));

export const contest: Feature = {
  login: (context) => ({ recruitScore: recordOf(context) }),
  periods: board.payouts,
  sells: { [CONTEST_PACKS]: packSeller(packs, (context) => event.change(context).own.payBox) },

  newDay(context) {
    Object.assign(event.read(context).own, today());
  },

  onAction(context, action, times) {
    if (action !== 'recruit' || !event.isOpen(context)) return;
    event.change(context).own.score += times;
    board.add(context, times);
  },

  handlers: {
    // Both boards rank the running score; they differ in when and what they pay.
    RecruitContestRank: (context) => ({
      rank: ranking(context, board).rank.map(({ score, id, ...player }) => ({
        ...player,
        id: localIdOf(id),
        recruitScore: score,
      })),
    }),

    ClaimContestGift(context) {
      const { own } = event.change(context);
      if (own.hasReceiveToday) refuse('今日已领取');
      own.hasReceiveToday = true;
      return { award: context.grant([contestGift.number]) };
    },
  },
};
