/** The demon-chicken road: a free reward for each stage that it names, and a chest where the section was bought. */
import { roadSections } from '#content/tables/modes/road';
import type { PassClaims, PassLane } from '#rules/activities';
import { claimState } from '#rules/claims';
import { ROAD_GOODS, roadLane } from '#rules/road';
import { type Context, type Feature, refuse } from '../../core/index.ts';
import { claimPass, freshPass } from '../../shared/activity/pass.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** What the player has bought and claimed in each section of the road. */
    road: PassClaims[];
  }
}

const lanes: Record<number, PassLane | undefined> = {
  [roadLane.free]: 'simpleReward',
  [roadLane.chest]: 'seniorReward',
};

const statesOf = (taken: readonly number[]) =>
  roadSections[0].map(({ id }) => taken.includes(id) ? claimState.taken : 0);
const freeStates = ({ simpleReward }: PassClaims) => statesOf(simpleReward);
const chestStates = ({ seniorBuy, seniorReward }: PassClaims) => seniorBuy ? statesOf(seniorReward) : [];

const claimsOf = ({ account }: Context, section: number) =>
  account.road[section - 1] ?? refuse('没有这个篇章');

const reachedIn = (section: number, stage: number) =>
  roadSections[section - 1].filter(({ levelid }) => levelid <= stage);

/** A prepared account has taken its free rewards but for those of its last stages. */
const STAGES_UNCLAIMED = 60;

export const road: Feature = {
  start: () => ({ road: roadSections.map(freshPass) }),

  prepare({ account }, stage) {
    account.road.forEach((claims, index) => {
      claims.simpleReward = reachedIn(index + 1, stage - STAGES_UNCLAIMED).map(({ id }) => id);
    });
  },

  login: ({ account }) => ({
    signData: {
      yjzlLqMap: account.road.map((claims) => ({ value: freeStates(claims) })),
      yjzlVideoLqMap: account.road.map((claims) => ({ value: chestStates(claims) })),
    },
  }),

  sells: {
    [ROAD_GOODS]: {
      offer(context, section) {
        if (claimsOf(context, section).seniorBuy) refuse('已购买');
        return { price: Math.round(100 * (roadSections[section - 1][0].price ?? 0)), name: '妖鸡之路' };
      },
      deliver(context, section) {
        const claims = claimsOf(context, section);
        claims.seniorBuy = true;
        return { valueFund: chestStates(claims) };
      },
    },
  },

  handlers: {
    YjzlGetAward(context, { page, index, type }) {
      const claims = claimsOf(context, page);
      const lane = lanes[type] ?? refuse('没有可领取的奖励');
      const reached = reachedIn(page, context.account.gkNum);
      const rewards = reached.map(({ Normal, Luxury }) => ({ simpleReward: [Normal], seniorReward: Luxury }));
      const award = claimPass(context, claims, rewards, reached.length, { grade: index, lane });
      return { yjzlLqMap: freeStates(claims), yjzlVideoLqMap: chestStates(claims), award };
    },
  },
};
