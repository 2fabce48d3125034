/** The manor's fish pond. */
import { exchangeCall, purchases, taskProgress } from '../../eventKit.ts';
import { bool, int, json, list, map, signal, text } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const FishPond = json(102701, {
  reply: {
    dailyTask: taskProgress,
    payBox: purchases,
    shop: purchases,
    /** Fishing coins held. */
    coin: int,
    /** Codex points. */
    score: int,
    baitMap: map(int),
    /** By the item type of each fish that was ever caught: the catches that wait to be collected for points. */
    fishMap: map(int),
    /** The ids of the milestones that were claimed. */
    simpleReward: list(int),
  },
  push: signal,
});

/** `goodsId` is the bait; `bottleId` is the question of a drift bottle, or 0. */
export const CastLine = json(102702, {
  request: { goodsId: int },
  reply: { award: CommonAward, goodsId: int, bottleId: int },
});
export const FishExchange = exchangeCall(102703);
export const AnswerBottle = json(102705, {
  request: { answer: text },
  reply: { success: bool, award: CommonAward },
});
/** The reply's `score` is what this catch adds. */
export const CollectFish = json(102706, { request: { fishId: int }, reply: { fishId: int, score: int } });
export const ClaimFishMilestones = json(102707, { reply: { award: CommonAward, simpleReward: list(int) } });
