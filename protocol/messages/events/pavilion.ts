/** The treasure pavilion. */
import { eventWindow, exchangeCall, purchases, taskProgress } from '../../eventKit.ts';
import { int, json, list, message, signal } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** The cells of a floor. `id` is the row of `treasury` that an opened one held. */
const treasure = list(message({ id: int, status: int }));

export const Pavilion = json(102201, {
  reply: {
    ...eventWindow,
    taskProcesses: taskProgress,
    payBox: purchases,
    shop: purchases,
    floor: int,
    /** The item type of the chosen ultimate treasure, or 0. */
    finalTreasure: int,
    treasure,
    /** Tokens and keys held. */
    cbOrder: int,
    key: int,
    /** The gauge, the rulers held, and 1 once one was used on this floor. */
    rulerProcess: int,
    ruler: int,
    rulerUsed: int,
  },
  push: signal,
});

/** The reply's `finalTreasure` is 0 unless the cell held the ultimate treasure. */
export const OpenPavilionCell = json(102202, {
  request: { position: int },
  reply: { award: CommonAward, finalTreasure: int },
});
export const UseRuler = json(102203, { reply: { treasure } });
export const ChooseUltimate = json(102204, { request: { rewardId: int }, reply: { rewardId: int } });
export const PavilionExchange = exchangeCall(102205);
