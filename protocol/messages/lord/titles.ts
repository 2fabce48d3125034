/** The lord's titles. */
import { int, json, list, map } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/**
 * `titleIng` is the worn title, or 0; `titleOwn` has the second at which each owned title ends, 0 for never, or less
 * for one that is not owned; `titleProcess` has the progress towards each goal.
 */
export const Titles = json(100201, {
  reply: { titleIng: int, titleOwn: map(int), titleProcess: map(int), titleRewardTaken: list(int) },
});

/** The id 0 takes the title off. */
export const WearTitle = json(100203, { request: { id: int }, reply: { id: int } });

export const ClaimTitleReward = json(100204, {
  request: { id: int },
  reply: { id: int, award: CommonAward },
});
