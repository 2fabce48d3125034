/** The recruiting contest. The server pushes its whole record after every change, and at midnight. */
import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { isRunning } from '#core/util/clock';
import { X } from '#core/X';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { purchase } from '#platform/purchase';
import { RecruitScore } from '#protocol/messages/generals/contest';
import { CONTEST_PACKS } from '#rules/recruiting';
import { isTaskReady, showReplyAward, type TaskFacts, tasksOf } from '#shared/activity/index';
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

/** The event that announces each part of the record. */
const changeEvents = [
  ['score', 'score_change'],
  ['taskProcesses', 'taskProcesses_change'],
  ['hasReceiveToday', 'hasReceiveToday_change'],
  ['payBox', 'recruitPacks_change'],
] as const;

class Data_Zhaomu {
  /**
   * An empty record stands in until login delivers the real one, so the getters can be read before
   * that.
   */
  record = RecruitScore.create();

  get isRunning(): boolean {
    return isRunning(this.record) && X.isUnlockModel('Activity');
  }

  get tasks(): TaskFacts[] {
    return tasksOf(TASK_GROUP, this.record.taskProcesses);
  }

  /**
   * Compares each part of the old and new record as JSON, since a pushed record is a new object
   * even where nothing in it changed. Only parts that differ raise their event. The new record is
   * stored first, so listeners already read the new values.
   */
  take(record: RecruitScore): void {
    const before = this.record;
    this.record = record;
    for (const [part, event] of changeEvents)
      if (JSON.stringify(before[part]) !== JSON.stringify(record[part])) G.event.emit(event);
  }

  /** The player's own entry shows the score that he sees on the page, wherever that puts him. */
  recruitScoreRank(id: number, done: (ranking: Ranking) => void): void {
    // The own entry's score is replaced before sorting, so its place follows the score shown.
    // Places count from 1: index 0 becomes 1, and a player who is not in the list gets -1 + 1 = 0.
    request('RecruitContestRank', { id }, (reply) => {
      const rank = reply.rank
        .map((entry) => ({ ...entry, score: isOwnId(entry.id) ? this.record.score : entry.recruitScore }))
        .sort((one, other) => other.score - one.score);
      done({ rank, userRank: rank.findIndex((entry) => isOwnId(entry.id)) + 1 });
    });
  }

  /** Claims the day's gift of jade. */
  recruitScoreYxCoin(): void {
    request('ClaimContestGift', {}, showReplyAward);
  }

  buyGiftPack(id: number): void {
    purchase(CONTEST_PACKS, id, showReplyAward);
  }

  checkTaskRed(): boolean {
    // Both red marks are tied to `isRunning`, so tasks left ready or a gift left unclaimed stop
    // showing once the contest is over.
    return this.isRunning && this.tasks.some(isTaskReady);
  }

  checkDailyRed(): boolean {
    return this.isRunning && !this.record.hasReceiveToday;
  }
}

export const Zhaomu = defineFeature('Zhaomu', () => new Data_Zhaomu());

// Login sets the record directly and raises no events; only later pushes go through `take` and its
// comparison.
onLogin(({ recruitScore }) => Zhaomu.record = recruitScore);
G_onMessage.on('RecruitContest', (record) => Zhaomu.take(record));
