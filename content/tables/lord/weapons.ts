import type { AwardPair } from '#rules/items';
import { type Growth, numbered } from '../rows.ts';

/** One rank of a divine weapon. */
export interface WeaponRow {
  id: number;
  name: string;
  quality: number;
  /** The number of its picture. */
  base: number;
  /** The skin that the slot "wuqi" of the lord's figure takes. */
  skin: string;
  /** The number of its clips in a duel: "attack5", "skill5". */
  action: [number];
  atk: Growth;
  crit: number;
  critdmg: number;
  aspd: number;
  armor: number;
  penetrate: number;
  /** Shards for the next rank; empty at the last. */
  classcost: AwardPair | [];
  star: number;
  nextclass: number;
}

type Bonus = 'crit' | 'critdmg' | 'aspd' | 'armor' | 'penetrate';

const entries: [name: string, quality: number, atk: Growth, bonus?: [Bonus, number]][] = [
  ['乌木剑', 3, [100, 10]],
  ['战争之矛', 4, [250, 18], ['penetrate', 5]],
  ['黄金长弓', 4, [250, 18], ['aspd', 5]],
  ['冰心法杖', 5, [500, 28], ['critdmg', 15]],
  ['圣光战锤', 5, [500, 28], ['armor', 100]],
  ['屠龙刀', 6, [850, 40], ['critdmg', 30]],
  ['黄金圣枪', 6, [850, 40], ['crit', 15]],
  ['雷神之握', 6, [850, 40], ['aspd', 15]],
  ['天神之杖', 7, [1400, 60], ['crit', 20]],
  ['霜之哀伤', 7, [1400, 60], ['penetrate', 20]],
  ['灰烬之刃', 7, [1400, 60], ['critdmg', 50]],
  ['轩辕圣剑', 8, [2200, 90], ['crit', 25]],
];

const ranks = 8;
/** A weapon's bonus at each rank, in fifteenths of the first. */
const bonusShares = [15, 16, 17, 18, 19, 21, 23, 25];

function gainAt(rank: number, quality: number, first: number): number {
  if (quality > 4) return first + 5 * (rank - 1);
  return first + 2 * (rank - 1) + (rank === ranks ? 1 : 0);
}

export const heroEquip = entries.flatMap(([name, quality, [base, gain], bonus], index) => {
  const prime = 301101 + 100 * index;
  return numbered(ranks, (rank): WeaponRow => ({
    id: prime + rank - 1,
    name,
    quality,
    base: index + 1,
    skin: `t${index + 2}`,
    action: [index + 2],
    atk: [base, gainAt(rank, quality, gain)],
    crit: 0,
    critdmg: 0,
    aspd: 0,
    armor: 0,
    penetrate: 0,
    ...bonus && { [bonus[0]]: Math.round(bonus[1] * bonusShares[rank - 1] / 15) },
    classcost: rank === ranks ? [] : [prime, Math.max(1, 8 - quality) * rank],
    star: rank - 1,
    nextclass: rank === ranks ? 0 : prime + rank,
  }));
});

/** Every weapon as it is shown while the player lacks it. */
export const zgEquipList = heroEquip
  .filter((row) => row.star === 0)
  .map((row) => ({ ...row, WeaponryId: row.id, JjLevel: 0, Level: 0, ChipNum: 0, GetType: 1 }));

/** What a shard is worth in diamonds (`dhnum`). */
export const weaponry = heroEquip.map(({ id, name, quality }) => ({
  id,
  name,
  quality,
  dhnum: id === 301908 ? 230 : [1, 5, 25, 75, 225, 225][quality - 3],
}));

export interface WeaponLevelRow {
  id: number;
  /** An amount of 0 marks a level at which the weapon must rank up. */
  levelcost: AwardPair;
  lock: number;
}

const levelsOf = (quality: number) =>
  numbered(40 * ranks, (id): WeaponLevelRow => ({
    id,
    levelcost: [11, id % 40 === 0 ? 0 : 50 + (id - 1) * 5 * (quality - 1)],
    lock: id,
  }));

export const weaponLevels = {
  bepromotedA: levelsOf(3),
  bepromotedB: levelsOf(4),
  bepromotedC: levelsOf(5),
  bepromotedD: levelsOf(6),
  bepromotedE: levelsOf(7),
  bepromotedF: levelsOf(8),
};
