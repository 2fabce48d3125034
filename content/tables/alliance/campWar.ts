import { type AwardPair, itemType } from '#rules/items';
import type { Places, RankReward } from '../rows.ts';

/** Inspiring a camp costs `species` gold (A) or `diamond` jade (B), `order` times, for `attack` percent each. */
const encourage = [
  { id: 1, orderA: 30, species: 10_000_000, attackA: 2, orderB: 25, diamond: 200, attackB: 6, challenge: 3 },
];

/** The reward of the war's star player. */
const overlord: { id: number; reward: AwardPair[] }[] = [{ id: 1, reward: [[2, 1888], [7, 20], [12, 500]] }];

const GOLD_BAG = 19;
const prizeItems = [itemType.yxCoin, GOLD_BAG, itemType.jjCoin, itemType.zbCoin];

/** The counts of the `prizeItems`, in the first, the second and the third camp. */
const prizes: [Places, ...counts: number[][]][] = [
  [[1], [2100, 14, 21000, 35000], [600, 4, 6000, 10000], [300, 2, 3000, 5000]],
  [[2], [1800, 8, 15000, 25000], [400, 2, 4000, 8000], [180, 1, 2000, 3000]],
  [[3, 10], [1200, 6, 12000, 20000], [300, 1, 3000, 6000], [120, 1, 1200, 2000]],
  [[11, 20], [800, 4, 8000, 15000], [200, 1, 2000, 4000], [80, 1, 800, 1000]],
  [[21, 30], [500, 3, 5000, 10000], [100, 1, 1000, 2000], [50, 1, 500, 600]],
  [[31, 100], [300, 2, 3000, 5000], [80, 1, 800, 1000], [30, 1, 300, 300]],
  [[101, 9999], [120, 1, 1000, 3000], [60, 1, 500, 500], [10, 1, 100, 100]],
];

const [rewarddA, rewarddB, rewarddC] = ['冠军阵营', '亚军阵营', '季军阵营'].map((name, place) =>
  prizes.map(([ranking, ...counts], index): RankReward & { name: string } => ({
    id: index + 1,
    name,
    ranking,
    reward: prizeItems.map((type, at) => [type, counts[place][at]]),
  }))
);

export const sanguoTables = { encourage, overlord, rewarddA, rewarddB, rewarddC };
