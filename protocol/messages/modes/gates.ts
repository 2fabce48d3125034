/** The camp gates. */
import { bool, int, json, list, map, message, text } from '../../schema.ts';
import { LevelConfig } from '../battle/stages.ts';
import { CommonAward } from '../common.ts';

/** `data` has each gate by its `type`, with its running or next window and the levels cleared in it. */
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

export const StartGate = json(101302, {
  request: { type: int, level: int },
  reply: { type: int, level: int, conf: LevelConfig },
});

export const GateResult = json(101303, {
  request: { type: int, level: int, killNum: int, maxHarm: int, check: text },
  reply: { type: int, level: int, award: CommonAward },
});

/** Claims all that waits in the pass. */
export const ClaimGatePass = json(101305, {
  reply: { seniorReward: list(int), simpleReward: list(int), award: CommonAward },
});
