/** The treasure boxes. */
import { taskProgress } from '../../eventKit.ts';
import { bool, int, json, list, message, signal, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const BonusPreview = message({ id: int, received: bool });
export type BonusPreview = Value<typeof BonusPreview>;

export const YaoJiTreasure = message({
  treasureCoin: int,
  bonusPreview: list(BonusPreview),
  refreshTimes: int,
  sign: list(int),
  startTime: int,
  endTime: int,
  taskProcesses: taskProgress,
});
export type YaoJiTreasure = Value<typeof YaoJiTreasure>;

/** For each box the `flop` row that it held; 0 while it is closed. */
const openList = list(int);
const bonusPreview = list(BonusPreview);

/** The record, but for the event's end, which only the login has. `payBox` counts today's packs, from pack 1 on. */
export const TreasureBoxes = json(101001, {
  reply: {
    startTime: int,
    taskProcesses: taskProgress,
    payBox: list(int),
    openList,
    bonusPreview,
    refreshTimes: int,
    sign: list(int),
  },
  push: signal,
});

/** `yxCoin` is the jade spent. */
export const RefreshBoxes = json(101002, {
  reply: { openList, replyYaoJiTreasureData: message({ bonusPreview, refreshTimes: int }), yxCoin: int },
});

/** `id` lists boxes, counted from 0; `treasureCoin` is the keys spent. */
export const OpenBoxes = json(101003, {
  request: { id: list(int) },
  reply: { openList, bonusPreview, treasureCoin: int, award: CommonAward },
});

/** Claims the earliest day that waits. */
export const BoxSignIn = json(101004, { reply: { sign: list(int), award: CommonAward } });
