/** The arena's tiers and rewards. */
import type { AwardPair } from '#rules/items';
import { numbered, type PassRow, type Places } from '../rows.ts';

export interface ArenaTierRow {
  id: number;
  name: string;
  /** The tier's number, 1 to 6. */
  beas: number;
  /** The lowest score that belongs to the tier. */
  integral: number;
}

export interface ArenaGradeRow extends ArenaTierRow {
  star: number;
  /** The next grade's id; 0 at the top. */
  nextclass: number;
  /** The points that a win brings and a loss costs. */
  victory: number;
  fail: number;
}

/** `lastPaid` is the last place that the rank rewards reach. */
const tiers = [
  { name: '新兵', grades: [0, 100, 200, 300], victory: 40, fail: 10, lastPaid: 3000 },
  { name: '老兵', grades: [401, 500, 600, 700], victory: 35, fail: 12, lastPaid: 1000 },
  { name: '校尉', grades: [801, 900, 1000, 1100], victory: 30, fail: 15, lastPaid: 500 },
  { name: '督尉', grades: [1201, 1300, 1400, 1500], victory: 25, fail: 15, lastPaid: 300 },
  { name: '将军', grades: [1601, 1700, 1800, 2000], victory: 22, fail: 18, lastPaid: 100 },
  { name: '统帅', grades: [2201, 2400, 2600, 2800], victory: 20, fail: 20, lastPaid: 50 },
];

const gradeList = tiers.map(({ name, grades }, index): ArenaTierRow => ({
  id: 20001 + 100 * index,
  name,
  beas: index + 1,
  integral: grades[0],
}));

const pkGrading = gradeList.flatMap(({ id, name, beas }) => {
  const { grades, victory, fail } = tiers[beas - 1];
  return numbered(grades.length, (star): ArenaGradeRow => ({
    id: id + star - 1,
    name: `${name}${star}阶`,
    beas,
    star,
    integral: grades[star - 1],
    nextclass: star < grades.length ? id + star : gradeList.at(beas)?.id ?? 0,
    victory,
    fail,
  }));
});

export const grading = { gradeList, pkGrading };

/** One reward for each tier, from A for the first to F for the sixth. */
export type TierRewards = { id: number } & Record<`reward${'A' | 'B' | 'C' | 'D' | 'E' | 'F'}`, AwardPair[]>;

const byTier = (id: number, reward: (tier: number) => AwardPair[]): TierRewards => ({
  id,
  rewardA: reward(1),
  rewardB: reward(2),
  rewardC: reward(3),
  rewardD: reward(4),
  rewardE: reward(5),
  rewardF: reward(6),
});

// dprint-ignore
const brackets: Places[] = [
  [1], [2], [3], [4], [5], [6, 10], [11, 30], [31, 50], [51, 100], [101, 300], [301, 500], [501, 1000], [1001, 3000],
];

/** `worth` is 1 for the first place of the first tier. It falls gently, so that climbing a tier is seldom a loss. */
const rankRewards = (reward: (worth: number, tier: number) => AwardPair[]) =>
  brackets.map((ranking, index) => ({
    ranking,
    ...byTier(index + 1, (tier) =>
      ranking[0] > tiers[tier - 1].lastPaid
        ? []
        : reward((1 - index * 0.06) * (1 + (tier - 1) * 0.4), tier).map(([type, count]): AwardPair => [
          type,
          count > 50 ? Math.round(count / 5) * 5 : Math.max(1, Math.round(count)),
        ])),
  }));

const seasonWeapons = [301301, 301401, 301501, 301601, 301701, 301801];

/** The boxes for a day's wins. */
const dailyResult = [3, 5, 10].map((victory, index): { id: number; victory: number; prize: AwardPair[] } => ({
  id: index + 1,
  victory,
  prize: [[10, index + 1], [14, 100 * (index + 1)]],
}));

const PASS_LEVELS = 99;
const expByTens = [200, 300, 400, 400, 500, 600, 700, 800, 900, 1000];
/** The weapons of every tenth level and of the last: the free lane's, and the paid one's. */
const passWeapons = [
  [301301, 301501],
  [301201, 301401],
  [301301, 301601],
  [301401, 301701],
  [301501, 301801],
  [301401, 301601],
  [301501, 301701],
  [301401, 301801],
  [301501, 302001],
  [301601, 301901],
];

const tzlAward = numbered(PASS_LEVELS, (id): PassRow => {
  const tens = Math.ceil(id / 10);
  const ex = expByTens[tens - 1];
  if (id % 10 > 0 && id < PASS_LEVELS) {
    const [type, count] = [[12, 10 + 2 * tens], [7, 1], [11, 40 + 10 * tens]][id % 3];
    return { id, ex, Normal: [type, count], Luxury: [[type, 2 * count]] };
  }
  const [free, paid] = passWeapons[tens - 1];
  const isLast = id === PASS_LEVELS;
  const shards = isLast ? 2 : 1;
  const coins = isLast ? 1200 : 100 + 100 * tens;
  return { id, ex, Normal: [free, shards], Luxury: [[paid, shards], [12, coins], [11, coins + 100]] };
});

export const pkaward = {
  everydayAward: rankRewards((worth) => [[12, 60 * worth], [11, 280 * worth], [7, 3 * worth]]),
  seasonAward: rankRewards((worth, tier) => [
    [2, 1000 * worth],
    [7, 30 * worth],
    [seasonWeapons[tier - 1], 3 * worth / (1 + (tier - 1) * 0.4)],
  ]),
  /** The rewards for reaching a tier. */
  dwAward: [byTier(1, (tier) => [
    [13, 5 * 2 ** tier],
    [2, [200, 300, 500, 600, 800, 1000][tier - 1]],
    [14, Math.max(600, 1000 * (tier - 1))],
  ])],
  dailyResult,
  /** The levels of the pass. */
  tzlAward,
};
