/*
 * Lists the tasks of the game club with their rewards, and exports them beside `zonename`, for
 * which only the shape of a row is given here.
 */
import type { AwardPair } from '#rules/items';
import { unreadTable } from './rows.ts';

export interface ClubTaskRow {
  id: number;
  /** 1 joining the game club, 2 taking part in it. */
  type: number;
  content: string;
  /**
   * The count to reach; `content` repeats it in words, so both change together.
   */
  jdNum: number;
  reward: AwardPair[];
}

const gameCircle: ClubTaskRow[] = [
  { id: 1, type: 1, content: '第1次加入游戏圈', jdNum: 1, reward: [[1, 10000], [2, 66], [12, 188]] },
  { id: 2, type: 2, content: '游戏圈中发表1次帖子', jdNum: 1, reward: [[7, 1]] },
  { id: 3, type: 2, content: '游戏圈中评论1个帖子', jdNum: 1, reward: [[2, 100]] },
  { id: 4, type: 2, content: '游戏圈中点赞3次', jdNum: 3, reward: [[12, 100]] },
];

export const platformTables = { gameCircle, zonename: unreadTable<{ id: number; name: string }>() };
