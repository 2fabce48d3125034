/** The golden dragon's three windows from the activity kit. */
import { heldOf } from '#kit';
import { refresh } from '#net/request';
import { nextMidnight, packWindow, taskWindow } from '#shared/activity/index';
import { rankWindow } from '#shared/ranks/index';
import { FIRECRACKER, golden, PEARL } from './record.ts';

/**
 * Shared by the task and pack windows, whose facts both come from the record that this change
 * announces.
 */
const events = [golden.change] as const;

export const UI_FirecrackerCarnival = taskWindow({
  path: 'prefab/ui/goldenDragon/UIFirecrackerCarnival',
  title: '爆竹任务',
  poster: { colour: 'red', general: 6, title: '爆竹狂欢', words: '这点响声，还没俺嗓门大。' },
  purse: [FIRECRACKER],
  countdown: { until: nextMidnight, text: '重置倒计时: <color=#76eaff>{1}</color>' },
  facts: () => golden.tasks(),
  events,
});

export const UI_GoldenCeremony = packWindow({
  path: 'prefab/ui/goldenDragon/UIGoldenCeremony',
  title: '新年狂欢礼包',
  poster: { colour: 'amber', general: 13, title: '公瑾火货', words: '万事俱备，\n只欠一根引线。' },
  purse: [FIRECRACKER],
  facts: () => golden.packs(),
  events,
});

export const UI_GoldenRank = rankWindow({
  path: 'prefab/ui/goldenDragon/UIGoldenRank',
  title: '龙珠排行',
  colour: 'red',
  unit: '龙珠',
  note: '排行榜奖励在活动结束后通过邮件发放',
  // The ranking window reads a score from each row, but the reply has it as LongZhu, so each row
  // is copied with the score added. The player's own rank passes through as it came.
  fetch: (done) =>
    refresh(
      'LanternRank',
      {},
      ({ rank, userRank }) => done({ rank: rank.map((row) => ({ ...row, score: row.LongZhu })), userRank }),
    ),
  // The player's own score is the pearls he holds now, not a figure from the ranking's reply.
  ownScore: () => heldOf(PEARL),
  rewards: () => golden.rankRewards(),
});
