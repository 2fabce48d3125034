/** Which rows of the activity tables, which goods types and which items belong to each activity. */
import { type CounterKey, itemType } from './items.ts';
import { secondsADay } from './time.ts';
import type { UnlockKey } from './unlocks.ts';

/** How long progress and purchases count before they start again. */
export type Span = 'window' | 'day' | 'week';

export interface ActivityPlan {
  unlock?: UnlockKey;
  /** The activity's tasks, which are groups of `activityTask`. */
  tasks?: readonly { group: number; per: Span }[];
  /** The activity's packs, which are a group of `activityPacks`. */
  packs?: { group: number; goodsType: number; per: Span };
  /** The activity's exchange shop: a type of `exchangeMall`, and the item that pays there. */
  shop?: { type: number; currency: number; per: Span };
  /** `points` is the item that raises the grade; the goods type sells the senior rewards. */
  pass?: { table: 'yjBattle' | 'unchartedBattle'; points: number; goodsType: number };
  /** The rewards of the activity's ranking, which are a group of `activityList`. */
  rankRewards?: number;
}

const tasks = (group: number, per: Span) => ({ group, per });
const packs = (group: number, goodsType: number, per: Span = 'window') => ({ group, goodsType, per });
const shop = (type: number, currency: CounterKey, per: Span = 'window') => ({
  type,
  currency: itemType[currency],
  per,
});

// dprint-ignore
const plans = {
  lanterns: { unlock: 'Golden', tasks: [tasks(1, 'day')], packs: packs(1, 16), rankRewards: 1 },
  treasureBoxes: { unlock: 'Precious', tasks: [tasks(6, 'window')] },
  journey: { unlock: 'Journey' },
  sevenRank: { unlock: 'Journey', packs: packs(4, 23) },
  dice: { unlock: 'Zillionaire', tasks: [tasks(4, 'day'), tasks(5, 'window')], packs: packs(3, 20), shop: shop(1, 'yaojiMedal'),
    pass: { table: 'yjBattle', points: itemType.diceScore, goodsType: 21 } },
  skewers: { unlock: 'FirstCharge', packs: packs(5, 25), rankRewards: 7 },
  capsules: { unlock: 'Zillionaire', tasks: [tasks(7, 'window')], packs: packs(6, 27), rankRewards: 10 },
  eggs: { unlock: 'Zillionaire', tasks: [tasks(2, 'day')], packs: packs(2, 24), shop: shop(2, 'medalEgg'), rankRewards: 2 },
  pavilion: { unlock: 'Zillionaire', tasks: [tasks(8, 'window')], packs: packs(7, 28), shop: shop(4, 'cbOrder') },
  secretArea: { unlock: 'Zillionaire', tasks: [tasks(12, 'day')], packs: packs(10, 32), shop: shop(7, 'wishCoin'),
    pass: { table: 'unchartedBattle', points: itemType.wishExp, goodsType: 33 } },

  dig: { unlock: 'relic', tasks: [tasks(9, 'week')], packs: packs(8, 29, 'day'), shop: shop(5, 'oldCoin', 'week') },
  pond: { unlock: 'fishpond', tasks: [tasks(11, 'day')], packs: packs(9, 31, 'day'), shop: shop(6, 'fishCoin', 'week') },
  recruitContest: { unlock: 'Activity', tasks: [tasks(3, 'day')] },
  kingRoad: { tasks: [tasks(10, 'day')], rankRewards: 11 },
  dragonTreasure: { shop: shop(3, 'dragonCoin'), rankRewards: 9 },
} satisfies Record<string, ActivityPlan>;

export type ActivityName = keyof typeof plans;
export const activityPlans: Readonly<Record<ActivityName, ActivityPlan>> = plans;

/** The grades of a pass whose free and senior rewards were claimed, and whether the senior rewards were bought. */
export interface PassClaims {
  simpleReward: number[];
  seniorReward: number[];
  seniorBuy: boolean;
}

export type PassLane = 'simpleReward' | 'seniorReward';

/** The rewards that wait for a player who has reached `grade`. */
export function unclaimed(claims: PassClaims, grade: number): { lane: PassLane; grade: number }[] {
  const lanes: PassLane[] = claims.seniorBuy ? ['simpleReward', 'seniorReward'] : ['simpleReward'];
  return Array.from({ length: grade }, (_, index) => index + 1).flatMap((grade) =>
    lanes.filter((lane) => !claims[lane].includes(grade)).map((lane) => ({ lane, grade }))
  );
}

export const gradeAt = (thresholds: readonly number[], points: number): number =>
  thresholds.filter((threshold) => points >= threshold).length;

/** An event's pass has thresholds for windows of 3, 5 and 7 days; any other length takes the first. */
export function passThresholds(
  rows: readonly { yjExp: readonly (readonly number[])[] }[],
  { startTime, endTime }: { startTime: number; endTime: number },
): number[] {
  const column = Math.max(0, [3, 5, 7].indexOf((endTime - startTime) / secondsADay));
  return rows.map(({ yjExp }) => yjExp[column][1]);
}
