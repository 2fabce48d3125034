/** What client and server both know of the arena. */
import type { TierRewards } from '#content/tables/pvp/arena';
import type { AwardPair } from './items.ts';

export const FREE_FIGHTS = 5;

/** The tickets that may be bought on one day; privileges add to them. */
export const ARENA_TICKETS_A_DAY = 5;

/** The `id` of a claim on the pass. */
export const passLane = { free: 1, paid: 2 } as const;

export const arenaPass = { goodsType: 8, goodsId: 1, price: 998, giftExp: 3000 } as const;

/** The grade or the tier that holds these points. */
export const gradeOf = <Row extends { integral: number }>(rows: readonly Row[], points: number): Row =>
  rows.findLast(({ integral }) => integral <= points) ?? rows[0];

const tierColumns = ['rewardA', 'rewardB', 'rewardC', 'rewardD', 'rewardE', 'rewardF'] as const;

/** A row's reward for a tier, 1 to 6. */
export const rewardOfTier = (row: TierRewards, tier: number): AwardPair[] => row[tierColumns[tier - 1]];

/** The pass's experience for each of a day's first fights. */
export const fightExp = { fightsADay: 10, lost: 50, won: 100 } as const;
