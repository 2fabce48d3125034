/** The skewer draw. */
import { eventWindow, purchases, rankRow } from '../../eventKit.ts';
import { int, json, list, message } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** The event's record, which is never pushed. `bunches` counts the skewers eaten, `coupon` the coupons held. */
export const Skewers = json(101601, {
  reply: { ...eventWindow, payBox: purchases, bunches: int, coupon: int },
});
/** `times` is 1 or 10; the reply's `coupon` is the coupons spent. */
export const EatSkewers = json(101602, {
  request: { times: int },
  reply: { coupon: int, award: CommonAward },
});
export const SkewerRank = json(101603, { reply: { rank: list(message(rankRow)), userRank: int } });
