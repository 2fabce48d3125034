/** The egg smash. */
import { eventKit } from '../../eventKit.ts';
import { int, json, list, message, type Value } from '../../schema.ts';

export const LuckyEgg = message({ luckyEggCoin: int, medalEgg: int, startTime: int, endTime: int });
export type LuckyEgg = Value<typeof LuckyEgg>;

export const SmashEggs = json(101501, {
  reply: {
    ...eventKit,
    drawTimes: int,
    targetPoint: int,
    targetBonusTaken: list(int),
    luckyEggCoin: int,
    medal: int,
  },
});
