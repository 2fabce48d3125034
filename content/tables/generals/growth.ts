/** How generals grow: their stats rank by rank, and what each level costs. */
import { TOP_RANK } from '#rules/generals/growth';
import { generalNpc, tempers } from './cast.ts';
import type { GeneralRow, GeneralSxRow, LevelLimitRow, Quality } from './types.ts';

export const TOP_LEVEL = 100 + 100 * TOP_RANK;

const COIN = 1;
const SOUL_COIN = 5;

/** Attack gained with each level; a fresh general has ten times as much. */
const ATTACK_A_LEVEL: Record<Quality, number> = { 3: 6, 4: 8, 5: 11, 6: 15, 7: 20 };
const ATTACK_BONUS_A_RANK = 5;
/** Power grows in a straight line with the level, while ranks multiply the attack: twice the power is far more. */
const POWER_A_LEVEL: Record<Quality, number> = { 3: 30, 4: 36, 5: 44, 6: 52, 7: 60 };

export interface RankGift {
  rank: number;
  stat: 'atkB' | 'crit' | 'critdmg' | 'aspd' | 'penetrate' | 'range';
  value: number;
  /** From this quality on, the rank brings a skill instead. */
  below?: Quality;
}

/** What some ranks add to the stat rows. */
const rankGifts: RankGift[] = [
  { rank: 1, stat: 'atkB', value: 10, below: 4 },
  { rank: 3, stat: 'atkB', value: 10, below: 5 },
  { rank: 5, stat: 'atkB', value: 10, below: 5 },
  { rank: 7, stat: 'atkB', value: 10, below: 6 },
  { rank: 10, stat: 'crit', value: 5 },
  { rank: 13, stat: 'aspd', value: 10 },
  { rank: 16, stat: 'critdmg', value: 20 },
  { rank: 19, stat: 'penetrate', value: 5 },
  { rank: 22, stat: 'range', value: 10 },
  { rank: 25, stat: 'aspd', value: 10 },
];

export const giftsOf = (quality: Quality) => rankGifts.filter(({ below }) => !below || quality < below);

/** After so many ranks, each takes one card more. Rarer cards come far more slowly, so their price rises later. */
const RANKS_A_CARD: Record<Quality, number> = { 3: 2, 4: 4, 5: 12, 6: 30, 7: 40 };
const cardsForRank = (quality: Quality, rank: number) => 1 + Math.floor(rank / RANKS_A_CARD[quality]);

function statRow(general: GeneralRow, rank: number): GeneralSxRow {
  const { id, name, job, nation, quality, jsArr } = general;
  const perLevel = ATTACK_A_LEVEL[quality];
  const base = perLevel * 10 * (1 + rank);
  const stats = { ...tempers[id - 1], atkB: ATTACK_BONUS_A_RANK * rank, crit: 5, critdmg: 150, penetrate: 0 };
  for (const gift of giftsOf(quality)) if (rank >= gift.rank) stats[gift.stat] += gift.value;
  return {
    id: jsArr + rank,
    name,
    job,
    nation,
    atk: [base, perLevel],
    atkA: 0,
    ...stats,
    fight: POWER_A_LEVEL[quality] * 10 * (1 + rank),
    fightA: POWER_A_LEVEL[quality],
    classcost: rank < TOP_RANK ? [100 + id, cardsForRank(quality, rank)] : [],
  };
}

export const sxList = generalNpc.flatMap((general) =>
  Array.from({ length: TOP_RANK + 1 }, (_, rank) => statRow(general, rank))
);

function levelRow(level: number): LevelLimitRow {
  const isBreak = level < 100 && level % 20 === 0;
  return {
    id: 10_000 + level,
    levelcost: isBreak || level === TOP_LEVEL ? [] : [COIN, 10 + 10 * level],
    breakcost: isBreak ? [SOUL_COIN, 5 * level] : [],
    class: Math.floor(level / 100),
    isbreak: isBreak ? 1 : 0,
  };
}

export const levelLimit = Array.from({ length: TOP_LEVEL }, (_, index) => levelRow(index + 1));
