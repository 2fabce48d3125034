/** The capsule machine. */
import { eventKit, rankCall } from '../../eventKit.ts';
import { int, json } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** The record, asked for or pushed. `GachaCoin` is the lucky coins held. There are no free draws. */
export const Capsules = json(101901, {
  reply: { ...eventKit, GachaCoin: int, drawTimes: int, freeDrawToday: int },
});
/** `times` is 1 or 10; the reply's `GachaCoin` is the coins spent. */
export const TurnCapsules = json(101902, {
  request: { times: int },
  reply: { GachaCoin: int, award: CommonAward },
});
export const CapsuleRank = rankCall(101904);
