/** The recruiting contest. Its record comes with the login; the server then pushes only the score and the tasks. */
import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { isRunning } from '#core/util/clock';
import { session } from '#core/session';
import { X } from '#core/X';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh, request } from '#net/request';
import { onPurchase, purchase } from '#platform/purchase';
import { RecruitScore } from '#protocol/messages/generals/contest';
import { globalIdOf } from '#rules/globalIds';
import { CONTEST_DAYS, CONTEST_PACKS } from '#rules/recruiting';
import {
  isTaskReady,
  showReplyAward,
  type TaskFacts,
  tasksAtMidnight,
  tasksOf,
} from '#shared/activity/index';
import { isOwnId } from '#shared/duels/index';
import type { Ranking } from '#shared/ranks/index';

declare module '#core/PDA' {
  interface Features {
    Zhaomu: Data_Zhaomu;
  }
}

declare module '#core/events' {
  interface GameEvents {
    score_change: void;
    taskProcesses_change: void;
    hasReceiveToday_change: void;
    recruitPacks_change: void;
  }
}

const TASK_GROUP = 3;
const CONTEST_SECONDS = CONTEST_DAYS * 24 * 3600;

/** The event that announces each part of the record. */
const changeEvents = [
  ['score', 'score_change'],
  ['taskProcesses', 'taskProcesses_change'],
  ['hasReceiveToday', 'hasReceiveToday_change'],
  ['payBox', 'recruitPacks_change'],
] as const;

/** Whether an entry of the ranking is the player's. One without a server is of the player's own server. */
const isOwn = ({ id, serverIndex }: { id: number; serverIndex: number }): boolean =>
  isOwnId(globalIdOf({ id, serverIndex: serverIndex || session.gameServerId }));

class Data_Zhaomu {
  record = RecruitScore.create();

  get isRunning(): boolean {
    const { startTime } = this.record;
    return isRunning({ startTime, endTime: startTime + CONTEST_SECONDS }) && X.isUnlockModel('Activity');
  }

  get tasks(): TaskFacts[] {
    return tasksOf(TASK_GROUP, this.record.taskProcesses);
  }

  /** Writes into the record, and announces the parts that have changed. */
  update(change: Partial<RecruitScore>): void {
    const before = this.record;
    const record = this.record = { ...before, ...change };
    for (const [part, event] of changeEvents)
      if (JSON.stringify(before[part]) !== JSON.stringify(record[part])) G.event.emit(event);
  }

  startDay(): void {
    this.update({
      score: this.isRunning ? this.record.score : 0,
      hasReceiveToday: false,
      taskProcesses: tasksAtMidnight(TASK_GROUP, {}),
      payBox: [],
    });
  }

  /**
   * Fetches a ranking, which stands in the server's order. Only if the player's own entry has another score than he
   * sees on the page, it takes that, and the place that goes with it.
   */
  recruitScoreRank(id: number, done: (ranking: Ranking) => void): void {
    refresh('RecruitContestRank', { id }, (reply) => {
      const { score } = this.record;
      const rank = reply.rank.map((entry) => ({
        ...entry,
        score: isOwn(entry) ? score : entry.recruitScore,
      }));
      if (rank.some((entry) => isOwn(entry) && entry.recruitScore !== score))
        rank.sort((one, other) => other.score - one.score);
      done({ rank, userRank: rank.findIndex(isOwn) + 1 });
    });
  }

  /** Claims the day's gift of jade. */
  recruitScoreYxCoin(): void {
    request('ClaimContestGift', {}, showReplyAward);
  }

  /** How often a pack was bought today. */
  boughtToday(id: number): number {
    return this.record.payBox[id - 1] ?? 0;
  }

  buyGiftPack(id: number): void {
    purchase(CONTEST_PACKS, id, showReplyAward);
  }

  checkTaskRed(): boolean {
    return this.isRunning && this.tasks.some(isTaskReady);
  }

  checkDailyRed(): boolean {
    return this.isRunning && !this.record.hasReceiveToday;
  }
}

export const Zhaomu = defineFeature('Zhaomu', () => new Data_Zhaomu());

// Only a login tells of the next contest. So the client can't know whether the day's login counts for task 17: the
// server counts it once the contest has begun.
clientOnly(Zhaomu, 'record.startTime', 'record.endTime', 'record.taskProcesses.17');
onLogin(({ recruitScore }) => Zhaomu.record = recruitScore);
G_onMessage.on('DailyUpdate', () => Zhaomu.startDay());

G_onMessage.on('RecruitContest', (push) => Zhaomu.update(push));
G_onMessage.on('ClaimContestGift', () => Zhaomu.update({ hasReceiveToday: true }));
G_onMessage.on('ClaimActivityTask', (_reply, { taskId }) => {
  const { taskProcesses } = Zhaomu.record;
  const id = Number(taskId);
  if (!G.gc.activityTask[TASK_GROUP]?.[id]) return;
  Zhaomu.update({ taskProcesses: { ...taskProcesses, [id]: { ...taskProcesses[id], hasTaken: true } } });
});
onPurchase(CONTEST_PACKS, ({ goodsId }) => {
  Zhaomu.update({
    payBox: Object.values(G.gc.recruitPacks).map(({ id }) => Zhaomu.boughtToday(id) + Number(id === goodsId)),
  });
});
