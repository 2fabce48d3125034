/** The king's road. */
import { bool, int, json, list, map } from '../../schema.ts';
import { TaskProcess } from '../common.ts';

export const KingRoad = json(102501, {
  reply: {
    dailyTask: map(TaskProcess),
    startTime: int,
    endTime: int,
    exp: int,
    freeToday: int,
    kingCoin: int,
    score: int,
    seniorBuy: bool,
    seniorReward: list(int),
    simpleReward: list(int),
  },
});
