/** The skewer draw. */
import { eventKit, rankCall } from '../../eventKit.ts';
import { int, json } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** The record, which is never pushed. `bunches` counts the skewers eaten, `coupon` the coupons held. */
export const Skewers = json(101601, { reply: { ...eventKit, bunches: int, coupon: int } });
/** `times` is 1 or 10; the reply's `coupon` is the coupons spent. */
export const EatSkewers = json(101602, {
  request: { times: int },
  reply: { coupon: int, award: CommonAward },
});
export const SkewerRank = rankCall(101603);
