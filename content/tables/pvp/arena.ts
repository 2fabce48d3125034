/** The arena's tiers and rewards. */
import type { AwardPair } from '#rules/items';
import { noRows, numbered, type PassRow, type Places } from '../rows.ts';

export interface ArenaTierRow {
  id: number;
  name: string;
  /** The tier's number, 1 to 6. */
  beas: number;
  /** The lowest score that belongs to it. */
  integral: number;
}

const tiers: [name: string, lowest: number, pointsPerStar: number][] = [
  ['新兵', 0, 100],
  ['老兵', 401, 100],
  ['校尉', 801, 100],
  ['督尉', 1201, 100],
  ['将军', 1601, 150],
  ['统帅', 2201, 200],
];

const gradeList = tiers.map(([name, integral], index): ArenaTierRow => ({
  id: 20001 + 100 * index,
  name,
  beas: index + 1,
  integral,
}));

const pkGrading = gradeList.flatMap((tier, index) =>
  numbered(4, (star): ArenaTierRow & { star: number } => ({
    id: tier.id + star - 1,
    name: `${tier.name}${star}阶`,
    beas: tier.beas,
    star,
    integral: star === 1 ? tier.integral : Math.max(1, tier.integral) + (star - 1) * tiers[index][2],
  }))
);

export const grading = { gradeList, pkGrading };

/** One reward for each tier, from A for the first to F for the sixth. */
export type TierRewards = { id: number } & Record<`reward${'A' | 'B' | 'C' | 'D' | 'E' | 'F'}`, AwardPair[]>;

/** The boxes for a day's wins. */
const dailyResult = [3, 5, 10].map((victory, index): { id: number; victory: number; prize: AwardPair[] } => ({
  id: index + 1,
  victory,
  prize: [[10, index + 1], [14, 100 * (index + 1)]],
}));

export const pkaward = {
  everydayAward: noRows<TierRewards & { ranking: Places }>(),
  seasonAward: noRows<TierRewards & { ranking: Places }>(),
  /** For reaching a tier. */
  dwAward: noRows<TierRewards>(),
  dailyResult,
  /** The levels of the pass. */
  tzlAward: noRows<PassRow>(),
};
