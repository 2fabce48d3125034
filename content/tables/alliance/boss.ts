/** The alliance's bosses, in the order in which they are met, and what the places of their ranking pay. */
import { type AwardPair, itemType } from '#rules/items';
import { valueAt } from '#rules/stages';
import type { LevelData } from '../battle/types.ts';
import { bigBosses } from '../enemies/bigBosses.ts';
import { midBosses } from '../enemies/midBosses.ts';
import { numbered, type Places, type RankReward } from '../rows.ts';

export interface AllianceBossRow extends LevelData {
  id: number;
  name: string;
  /** The level of the unit, which multiplies its armour. */
  lv: number;
  /** Read by nobody: the server chooses the health. */
  hp: number;
  /** What each fight gives the alliance. */
  exp: number;
  maptype: number;
  /** The one spawn entry: monster, delay, lane. */
  lvArr1: number[][];
  reward: AwardPair[];
}

/**
 * The monsters who heal, most of them more than a member's fight takes from them. In their places stand others, who
 * don't.
 */
const standIns: Record<number, number> = {
  111: 136,
  117: 137,
  118: 138,
  121: 142,
  530: 139,
  533: 140,
  534: 141,
};

/** Twenty-five chickens and twenty fallen generals, who come round four times. */
const monsters = [...midBosses.filter(({ id }) => id < 125), ...bigBosses.filter(({ id }) => id >= 520)]
  .map((monster) => midBosses.find(({ id }) => id === standIns[monster.id]) ?? monster);

const levels = [
  [1, 300_000],
  [20, 600_000],
  [45, 2_000_000],
  [90, 30_000_000],
  [180, 3_550_000_000],
] as const;
const healths = [[1, 48_000_000], [180, 3_053_000_018_800]] as const;

const prize = (medals: number, gold: number): AwardPair[] => [
  [itemType.leagueCoin, medals],
  [itemType.coin, gold],
];

export const unionboss = numbered(180, (id): AllianceBossRow => {
  const monster = monsters[(id - 1) % monsters.length];
  const isOdd = id % 100 === 28;
  return {
    id,
    name: `魔化·${monster.name.split(':').at(-1)}`,
    lv: Math.round(valueAt(levels, id)),
    hp: Math.round(valueAt(healths, id)),
    exp: 100,
    maptype: 1,
    lvArr1: [[monster.id, 1, 0]],
    reward: prize((isOdd ? 50 : 40) + 10 * id, (isOdd ? 50_000 : 40_000) + 10_000 * id),
  };
});

const places: [Places, medals: number, thousandsOfGold: number][] = [
  [[1], 3000, 500],
  [[2], 2700, 470],
  [[3], 2400, 440],
  [[4], 2250, 410],
  [[5], 2100, 380],
  [[6], 1950, 350],
  [[7], 1800, 320],
  [[8], 1500, 290],
  [[9], 1350, 260],
  [[10], 1200, 230],
  [[11, 15], 1050, 230],
  [[16, 20], 900, 200],
  [[21, 30], 750, 170],
];

export const unionking = places.map(([ranking, medals, gold], index): RankReward => ({
  id: index + 1,
  ranking,
  reward: prize(medals, 1000 * gold),
}));
