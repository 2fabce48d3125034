/** Claiming the rewards of a pass and buying its senior ones, for any table of rewards and any record of claims. */
import type { CommonAward } from '#protocol/messages/common';
import { type PassClaims, type PassLane, unclaimed } from '#rules/activities';
import { type Context, type Items, refuse, type Seller } from '../../core/index.ts';

export const freshPass = (): PassClaims => ({ simpleReward: [], seniorReward: [], seniorBuy: false });

type PassRewards = readonly Record<PassLane, Items>[];

/** All rewards that wait to be claimed, up to the grade `reached`. `rewards` begin at grade 1. */
export const duePassRewards = (claims: PassClaims, rewards: PassRewards, reached: number): Items =>
  unclaimed(claims, Math.min(reached, rewards.length)).flatMap(({ grade, lane }) => rewards[grade - 1][lane]);

/** Gives all rewards that wait up to the grade `reached`, or with `only` that one alone. `rewards` begin at grade 1. */
export function claimPass(
  context: Context,
  claims: PassClaims,
  rewards: PassRewards,
  reached: number,
  only?: { grade: number; lane: PassLane },
): CommonAward {
  const due = unclaimed(claims, Math.min(reached, rewards.length))
    .filter(({ grade, lane }) => !only || (grade === only.grade && lane === only.lane));
  if (due.length === 0) refuse('没有可领取的奖励');
  for (const { grade, lane } of due) claims[lane].push(grade);
  return context.grant(due.flatMap(({ grade, lane }) => rewards[grade - 1][lane]));
}

/** For a feature's `sells`: the senior rewards, for a price in fen. `claimsOf` may refuse while there is no pass. */
export const seniorSeller = (
  price: number,
  name: string,
  claimsOf: (context: Context) => PassClaims,
): Seller => ({
  offer: (context) => claimsOf(context).seniorBuy ? refuse('高级奖励已解锁') : { price, name },
  deliver(context) {
    claimsOf(context).seniorBuy = true;
    return {};
  },
});
