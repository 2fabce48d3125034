import type { AwardPair } from '#rules/items';
import { noRows, numbered, type Places, type RankReward } from './rows.ts';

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

/** One reward for each tier, from A for the first to F for the sixth. */
export type TierRewards = { id: number } & Record<`reward${'A' | 'B' | 'C' | 'D' | 'E' | 'F'}`, AwardPair[]>;

/** A level of a pass, with its free and its paid side. */
export interface PassRow {
  id: number;
  ex: number;
  Normal: AwardPair | [];
  Luxury: AwardPair[];
}

export interface KingPassRow {
  id: number;
  price: number;
  kingExp: AwardPair;
  kingAward: AwardPair;
  seniorAward: AwardPair[];
}

interface LadderOffer {
  id: number;
  name: string;
  propType: number;
  buyNum: number;
  price: number;
}

/** The cross-server ladder: its rewards of the day and of the season, and its two shops. */
export const pvpTables = {
  kfdaily: noRows<RankReward>(),
  kfrankin: noRows<RankReward>(),
  kfshop: noRows<LadderOffer & { quota: number }>(),
  spshop: noRows<LadderOffer & { isLimit: number }>(),
};

/** The boxes for a day's wins. */
const dailyResult = [3, 5, 10].map((victory, index): { id: number; victory: number; prize: AwardPair[] } => ({
  id: index + 1,
  victory,
  prize: [[10, index + 1], [14, 100 * (index + 1)]],
}));

export const pvpLists = { kingBattle: noRows<KingPassRow>() };

export const pvpDocuments = {
  grading: { gradeList, pkGrading },
  pkaward: {
    everydayAward: noRows<TierRewards & { ranking: Places }>(),
    seasonAward: noRows<TierRewards & { ranking: Places }>(),
    /** For reaching a tier. */
    dwAward: noRows<TierRewards>(),
    dailyResult,
    /** The passes of the arena and of the bosses. */
    tzlAward: noRows<PassRow>(),
    xslAward: noRows<PassRow>(),
  },
};
