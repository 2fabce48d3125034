/** A member's technologies. `type` is the job, and `technology` has the levels of each of the three. */
import { bool, int, json, list, row } from '../../schema.ts';
import { CommonAward } from '../common.ts';

const technology = list(row(int));

export const GetLeagueTechnologyData = json(100076, { reply: { technology, techResetNum: list(int) } });

/**
 * Raises a technology, whose `id` counts from 1 within the job; with `isMax` as far as the purse reaches. The reply's
 * counters are what was paid.
 */
export const UpTechnologyData = json(100097, {
  request: { type: int, id: int, isMax: bool },
  reply: { technology, coin: int, leagueCoin: int },
});

/** `yxCoin` is the price paid, and `award` the refund. */
export const ResetTechnologyData = json(100098, {
  request: { type: int },
  reply: { technology, techResetNum: list(int), yxCoin: int, award: CommonAward },
});
