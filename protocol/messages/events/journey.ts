/** The seven-day journey. */
import { int, json, list, map, message, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/**
 * `heart` is the points. By a row's id, `taskMap` has a task's progress, and `takenMap` 1 for a claimed task or the
 * number of packs bought.
 */
export const YaoJiJourney = message({
  heart: int,
  endTime: int,
  taskMap: map(int),
  takenMap: map(int),
  heartTaken: list(int),
});
export type YaoJiJourney = Value<typeof YaoJiJourney>;

const { heart: _inThePurse, ...record } = YaoJiJourney.fields;
/** The journey's record, which is only ever pushed, after every change. */
export const Journey = json(101101, { push: record });
export const JourneyTaskReward = json(101102, { request: { id: int }, reply: { award: CommonAward } });
export const JourneyPointsReward = json(101103, { request: { id: int }, reply: { award: CommonAward } });
/** The reply's `yxCoin` is the jade spent. */
export const JourneyJadePack = json(101104, {
  request: { id: int },
  reply: { yxCoin: int, award: CommonAward },
});
