/** The manor's fish pond. */
import { eventKit } from '../../eventKit.ts';
import { int, json, list, map } from '../../schema.ts';
import { TaskProcess } from '../common.ts';

export const FishPond = json(102701, {
  reply: {
    ...eventKit,
    coin: int,
    score: int,
    baitMap: map(int),
    fishMap: map(int),
    simpleReward: list(int),
    dailyTask: map(TaskProcess),
  },
});
