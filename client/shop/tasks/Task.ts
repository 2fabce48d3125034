/** The mirror of the server's daily tasks, activity points and achievements. It resets nothing by itself. */
import type { AchievementKindRow, AchievementRow } from '#content/tables/shop/achievements';
import type { ActivityChestRow, DailyTaskRow } from '#content/tables/shop/tasks';
import { G } from '#core/G';
import { G_gameEvent } from '#core/G_gameEvent';
import { transformation } from '#core/GameConst';
import { defineFeature } from '#core/PDA';
import { hooks } from '#core/services';
import { vv } from '#core/vv';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh, request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import type { CommonAward } from '#protocol/messages/common';
import type { TaskData } from '#protocol/messages/shop/tasks';
import type { Keyed } from '#rules/tables';
import { SHARE_TASK, taskState } from '#rules/tasks';

declare module '#core/PDA' {
  interface Features {
    Task: Task;
  }
}

declare module '#core/events' {
  interface GameEvents {
    /** A daily task, the activity points or a chest changed. */
    DailyTaskChange: void;
    AchievementChange: void;
  }
}

/** The statuses, in the order in which a list shows them. */
export const statuses = ['claimable', 'open', 'claimed'] as const;
export type Status = typeof statuses[number];

export interface Goal<Row> {
  row: Row;
  /** The progress, but no more than the row's target. */
  progress: number;
  status: Status;
}

export type Period = 'today' | 'week';
type Claimed = (reply: { award: CommonAward }) => void;

const isClaimable = ({ status }: { status: Status }) => status === 'claimable';

const statusOf = (reached: boolean, state: number | undefined): Status =>
  !reached ? 'open' : state === taskState.claimed ? 'claimed' : 'claimable';

class Task {
  /** The progress of the daily tasks at their id - 1, and their states by id. */
  mrTaskArr: number[] = [];
  mrTaskStata: Keyed<number> = {};
  /** Today's activity points and the states of its chests; then the week's. */
  jfDayNum = 0;
  jfDaylqArr: number[] = [];
  jfNum = 0;
  jflqArr: number[] = [];
  /** Of each kind of achievement: its progress at its id - 1; by id, the next level to claim and whether it is reached. */
  cjTaskArr: number[] = [];
  cjTaskLv: Keyed<number> = {};
  cjTaskStata: Keyed<number> = {};
  private hasRecord = false;

  init(record: TaskData): void {
    this.hasRecord = true;
    this.takeDaily(record);
    this.takeAchievements(record);
    this.listenForShares();
  }

  listenForShares(): void {
    G_gameEvent.on('ShareSuccess', () => {
      // The server counts a share without a push, and no further than the target.
      const missing = G.gc.Mission[SHARE_TASK].jdNum - (this.mrTaskArr[SHARE_TASK - 1] ?? 0);
      if (missing <= 0) return;
      if (missing === 1) this.mrTaskStata[SHARE_TASK] ||= taskState.finished;
      this.addProgress(SHARE_TASK, 1);
    });
  }

  // ---- Requests. Those that fetch call back in any case: without an answer, what is held will do.

  getCurTaskData(done: () => void = () => {}): void {
    refresh('GetCurTaskData', {}, done, done);
  }

  getAchievementData(done: () => void): void {
    refresh('GetAchievementData', {}, done, done);
  }

  toGetDailyTaskAward(id: number): void {
    request('GetDailyTaskAward', { id });
  }

  toGetDayActiveAward(id: number, claimed: Claimed): void {
    request('GetDayActiveAward', { id }, claimed);
  }

  toGetWeekActiveAward(id: number, claimed: Claimed): void {
    request('GetActiveAward', { id }, claimed);
  }

  toGetAchievementAward(id: number, claimed: Claimed): void {
    request('GetAchievementAward', { id }, claimed);
  }

  // ---- Replies and pushes

  takeDaily(record: ReplyOf<'GetCurTaskData'>): void {
    const { mrTaskArr, mrTaskStata, jfDayNum, jfDaylqArr, jfNum, jflqArr } = record;
    this.mrTaskStata = transformation(mrTaskStata);
    this.changeDaily({ mrTaskArr: [...mrTaskArr], jfDayNum, jfDaylqArr, jfNum, jflqArr });
  }

  changeDaily(change: Partial<Task>): void {
    Object.assign(this, change);
    G.event.emit('DailyTaskChange');
  }

  takeAchievements({ cjTaskArr, cjTaskLv, cjTaskStata }: ReplyOf<'GetAchievementData'>): void {
    this.cjTaskArr = [...cjTaskArr];
    this.cjTaskLv = transformation(cjTaskLv);
    this.cjTaskStata = transformation(cjTaskStata);
    G.event.emit('AchievementChange');
  }

  /** Follows the push about a daily task, whose `num` is what was added. */
  DailyTaskChange({ id, num, finish }: ReplyOf<'DailyTaskChange'>): void {
    if (!this.hasRecord) return;
    if (finish) vv.configMgr.addTips('每日任务完成!');
    this.mrTaskStata[id] = finish ? taskState.finished : taskState.open;
    this.addProgress(id, num);
  }

  /** Follows the push about an achievement, whose `id` is that of a level, and whose `num` is the total. */
  AchievementChange({ id, num, finish }: ReplyOf<'AchievementChange'>): void {
    if (!this.hasRecord) return;
    const kind = Math.floor(id / 1000);
    this.cjTaskArr[kind - 1] = num;
    this.cjTaskStata[kind] = Number(finish);
    G.event.emit('AchievementChange');
  }

  private addProgress(id: number, count: number): void {
    this.mrTaskArr[id - 1] = (this.mrTaskArr[id - 1] ?? 0) + count;
    G.event.emit('DailyTaskChange');
  }

  // ---- Questions

  dailyTasks(): Goal<DailyTaskRow>[] {
    return Object.values(G.gc.Mission).map((row) => {
      const progress = Math.min(this.mrTaskArr[row.id - 1] ?? 0, row.jdNum);
      return { row, progress, status: statusOf(progress === row.jdNum, this.mrTaskStata[row.id]) };
    });
  }

  activity(period: Period): { points: number; chests: { row: ActivityChestRow; status: Status }[] } {
    const [points, states, rows] = period === 'today'
      ? [this.jfDayNum, this.jfDaylqArr, G.gc.today]
      : [this.jfNum, this.jflqArr, G.gc.integral];
    const chests = Object.values(rows).map((row) => ({
      row,
      status: statusOf(points >= row.integral, states[row.id - 1]),
    }));
    return { points, chests };
  }

  /** Each kind of achievement with its next level, or with its last when all are claimed. */
  achievements(): (Goal<AchievementRow> & { kind: AchievementKindRow })[] {
    return Object.values(G.gc.cjtasklist).flatMap((kind) => {
      const id = kind.cjtask + (this.cjTaskLv[kind.id] ?? 1);
      const { [id]: next, [id - 1]: last } = vv.gameMgr.Task;
      if (!next) return last ? { kind, row: last, progress: last.jdNum, status: 'claimed' } : [];
      const progress = Math.min(this.cjTaskArr[kind.id - 1] ?? 0, next.jdNum);
      return { kind, row: next, progress, status: statusOf(progress === next.jdNum, taskState.open) };
    });
  }

  checkTaskRed(): boolean {
    return [this.dailyTasks(), this.activity('today').chests, this.activity('week').chests].flat().some(
      isClaimable,
    );
  }

  checkAchievementRed(): boolean {
    return this.achievements().some(isClaimable);
  }
}

export const tasks = defineFeature('Task', () => new Task());

onLogin(({ taskData }) => tasks.init(taskData));
hooks.on('sceneBusBound', () => tasks.listenForShares());
hooks.on('dailyUpdate', (push) => tasks.takeDaily(push));

G_onMessage.on('GetCurTaskData', (reply) => tasks.takeDaily(reply));
G_onMessage.on('DailyTaskChange', (push) => tasks.DailyTaskChange(push));
G_onMessage.on('GetDayActiveAward', ({ jfDaylqArr }) => tasks.changeDaily({ jfDaylqArr }));
G_onMessage.on('GetActiveAward', ({ jflqArr }) => tasks.changeDaily({ jflqArr }));
G_onMessage.on('GetDailyTaskAward', (reply) => {
  const gained = reply.jfDayNum - tasks.jfDayNum;
  if (gained) vv.configMgr.addTips(`任务活跃值+${gained}`);
  tasks.takeDaily(reply);
});

G_onMessage.on('GetAchievementData', (reply) => tasks.takeAchievements(reply));
G_onMessage.on('GetAchievementAward', (reply) => tasks.takeAchievements(reply));
G_onMessage.on('AchievementChange', (push) => tasks.AchievementChange(push));
