/** The manor's relic dig. */
import { exchangeCall, purchases, taskProgress } from '../../eventKit.ts';
import { bool, int, json, list, map, message, signal, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/**
 * One tile of the floor, which tells nothing of a box until that is dug up or marked. The first of `reward` is the
 * box's item type.
 */
export const RelicTile = message({
  id: int,
  status: int,
  isBox: bool,
  quality: int,
  hp: int,
  reward: list(int),
});
export type RelicTile = Value<typeof RelicTile>;

const dailyTasks = list(message({ id: int, num: int, finish: bool }));

export const RelicDig = json(102401, {
  reply: {
    taskProcesses: taskProgress,
    payBox: purchases,
    shop: purchases,
    /** Old coins held. */
    coin: int,
    floor: int,
    level: int,
    boxNum: int,
    /** Compasses held. */
    rule: int,
    relicTreasures: list(RelicTile),
    /** The pickaxes held, by item type: how many, with the one in use, and the strokes that this one has left. */
    Hoe: map(message({ Num: int, Durable: int })),
    dailyTask: dailyTasks,
  },
  push: signal,
});

/** One stroke at the tile `position` with the pickaxe `goodsId`. */
export const DigTile = json(102402, {
  request: { position: int, goodsId: int },
  reply: { award: CommonAward, isBox: bool, isBoxFirstTime: bool },
});
export const NextRelicFloor = json(102403, { reply: { success: bool } });
export const UseCompass = json(102404, { reply: { relicTreasures: list(RelicTile) } });
export const RelicExchange = exchangeCall(102405);
/** `horseTask` is the whole new list of daily tasks. */
export const ClaimRelicTask = json(102406, {
  request: { id: int },
  reply: { award: CommonAward, horseTask: dailyTasks },
});
