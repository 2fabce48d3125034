/** The egg smash. */
import { eventWindow, exchangeCall, purchases, rankCall, taskProgress } from '../../eventKit.ts';
import { int, json, list, message, signal, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const LuckyEgg = message({ luckyEggCoin: int, medalEgg: int, startTime: int, endTime: int });
export type LuckyEgg = Value<typeof LuckyEgg>;

export const SmashEggs = json(101501, {
  reply: {
    ...eventWindow,
    taskProcesses: taskProgress,
    payBox: purchases,
    shop: purchases,
    /** Smashes in this window, and the points that they gave. */
    drawTimes: int,
    targetPoint: int,
    /** The ids of the points rewards that were claimed. */
    targetBonusTaken: list(int),
    /** Hammers and gold stars held. */
    luckyEggCoin: int,
    medal: int,
  },
  push: signal,
});

/** `times` is 1 or 10; the reply's `luckyEggCoin` is the hammers spent. */
export const HitEgg = json(101502, {
  request: { times: int },
  reply: { luckyEggCoin: int, award: CommonAward },
});
export const EggExchange = exchangeCall(101503);
export const EggRank = rankCall(101504);
export const EggPointsReward = json(101506, { request: { id: int }, reply: { award: CommonAward } });
