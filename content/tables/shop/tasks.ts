import { type AwardPair, itemType } from '#rules/items';
import { xsTask } from '../battle/noviceTasks.ts';
import { achievementLevels, cjtasklist } from './achievements.ts';
import { rowList } from '../rows.ts';

export interface TaskRow {
  id: number;
  name: string;
  /** The count to reach. */
  jdNum: number;
  Content: string;
}

export interface DailyTaskRow extends TaskRow {
  /** The activity points that the task gives. */
  Number: number;
  /** The jump of the task's "go" button; 0 for none. */
  UIForm: number;
}

/** A chest that opens at `integral` activity points. */
export interface ActivityChestRow {
  id: number;
  integral: number;
  brisk: AwardPair;
}

const dailyTasks: [words: string, target: number, points: number, jump: number][] = [
  ['分享#次游戏', 1, 10, 0],
  ['登录#次游戏', 1, 5, 0],
  ['进行#次点金', 3, 10, 10501],
  ['赠送好友#次金币', 3, 15, 10401],
  ['进行#次招募', 2, 15, 10101],
  ['击杀#只妖鸡', 100, 10, 10000],
  ['黑市购买#次物品', 1, 10, 10601],
  ['幸运抽奖#次', 1, 10, 11601],
  ['进行#场竞技场战斗', 2, 15, 10301],
  ['领取#次聚宝塔收益', 1, 10, 10201],
];

export const Mission = dailyTasks.map(([words, jdNum, points, UIForm], index): DailyTaskRow => ({
  id: index + 1,
  name: '每日任务',
  jdNum,
  Content: words.replace('#', String(jdNum)),
  Number: points,
  UIForm,
}));

const { yxCoin: jade, zmCoin: recruits } = itemType;

const chestsEvery = (points: number, ...awards: AwardPair[]) =>
  awards.map((brisk, index): ActivityChestRow => ({ id: index + 1, integral: points * (index + 1), brisk }));

/** The chests stay the same from the first day to the last, so they hold only what keeps its worth. */
export const today = chestsEvery(20, [jade, 30], [recruits, 2], [jade, 50], [recruits, 2], [jade, 100]);
export const integral = chestsEvery(
  100,
  [jade, 150],
  [recruits, 5],
  [jade, 300],
  [recruits, 10],
  [jade, 500],
);

export const taskTables = {
  Mission,
  cjtasklist,
  xsTask,
  today,
  integral,
};

export const taskDocuments = { Task: rowList(achievementLevels) };
