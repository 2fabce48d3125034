import type { AwardPair } from '#rules/items';
import { noRows, type RankReward } from '../rows.ts';

/** Inspiring a camp costs `species` gold (A) or `diamond` jade (B), `order` times, for `attack` percent each. */
const encourage = [
  { id: 1, orderA: 30, species: 10_000_000, attackA: 2, orderB: 25, diamond: 200, attackB: 6, challenge: 3 },
];

/** The reward of the war's star player. */
const overlord: { id: number; reward: AwardPair[] }[] = [{ id: 1, reward: [[2, 1888], [7, 20], [12, 500]] }];

export const sanguoTables = {
  encourage,
  overlord,
  /** Rewards in the first, the second and the third camp. */
  rewarddA: noRows<RankReward & { name: string }>(),
  rewarddB: noRows<RankReward & { name: string }>(),
  rewarddC: noRows<RankReward & { name: string }>(),
};
