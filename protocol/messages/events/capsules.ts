/** The capsule machine. */
import { eventWindow, purchases, rankCall, taskProgress } from '../../eventKit.ts';
import { int, json, signal } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** The event's record. `GachaCoin` is the lucky coins held. `freeDrawToday` is 0, since there are no free draws. */
export const Capsules = json(101901, {
  reply: {
    ...eventWindow,
    taskProcesses: taskProgress,
    payBox: purchases,
    GachaCoin: int,
    drawTimes: int,
    freeDrawToday: int,
  },
  push: signal,
});
/** `times` is 1 or 10; the reply's `GachaCoin` is the coins spent. */
export const TurnCapsules = json(101902, {
  request: { times: int },
  reply: { GachaCoin: int, award: CommonAward },
});
export const CapsuleRank = rankCall(101904);
