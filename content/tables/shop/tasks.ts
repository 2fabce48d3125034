import { type AwardPair, itemType } from '#rules/items';
import type { EmblemName } from '../../art/icons/index.ts';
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
  /** The deed that the server counts: what a feature gives to `context.bump`. */
  action: string;
  emblem: EmblemName;
}

/** A chest that opens at `integral` activity points. */
export interface ActivityChestRow {
  id: number;
  integral: number;
  brisk: AwardPair;
}

const dailyTasks: [
  action: string,
  words: string,
  target: number,
  points: number,
  jump: number,
  emblem: EmblemName,
][] = [
  ['share', '分享#次游戏', 1, 10, 0, 'share'],
  ['login', '登录#次游戏', 1, 5, 0, 'calendar'],
  ['goldExchange', '进行#次点金', 3, 10, 10501, 'coins'],
  ['friendGift', '赠送好友#次金币', 3, 15, 10401, 'gift'],
  ['recruit', '进行#次招募', 2, 15, 10101, 'recruit'],
  ['kill', '击杀#只妖鸡', 100, 10, 10000, 'demonEgg'],
  ['marketPurchase', '黑市购买#次物品', 1, 10, 10601, 'coinBag'],
  ['luckyDraw', '幸运抽奖#次', 1, 10, 11601, 'dieRandom'],
  ['arenaFight', '进行#场竞技场战斗', 2, 15, 10301, 'duelTicket'],
  ['floorCollected', '领取#次聚宝塔收益', 1, 10, 10201, 'boxGold'],
];

export const Mission = dailyTasks.map((
  [action, words, jdNum, points, UIForm, emblem],
  index,
): DailyTaskRow => ({
  id: index + 1,
  name: '每日任务',
  jdNum,
  Content: words.replace('#', String(jdNum)),
  Number: points,
  UIForm,
  action,
  emblem,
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
