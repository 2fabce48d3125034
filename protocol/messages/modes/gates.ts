/** The camp gates. */
import { bool, int, json, list, map, message } from '../../schema.ts';

export const CampGates = json(101301, {
  reply: {
    data: map(message({ type: int, level: int, startTime: int, endTime: int })),
    score: int,
    seniorBuy: bool,
    seniorReward: list(int),
    simpleReward: list(int),
    qinLong: int,
    baiHu: int,
    zhuQue: int,
    xuanWu: int,
  },
});
