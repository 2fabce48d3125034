import type { AwardPair } from '#rules/items';
import { numbered, priced } from '../rows.ts';

/** A floor of the tower. The columns that end in 1 hold while a floor of the type `neighbors` lies next to it. */
export interface FloorRow {
  id: number;
  type: number;
  name: string;
  /** The seconds of production that the floor can store. */
  time: number;
  /** The floor makes `output` of the item type `Item` every `Seconds`. */
  Seconds: number;
  Item: number;
  output: number;
  neighbors: number;
  time_1: number;
  Second1: number;
  output_1: number;
  speekArr: string;
  Stone: AwardPair;
}

/** A level of a floor's box. */
export interface BoxLevelRow {
  id: number;
  lv: number;
  /** Seconds of storage that the level adds. */
  ceiling: number;
  /** The cost of the next level. */
  lumber: AwardPair;
}

const [STONE, WOOD] = [3, 4];
const STORED_SECONDS = 10_800;

/** The kinds of floor, in the order of their types. */
const workshops = [
  { name: '铸金室', Item: 1, neighbors: 3 },
  { name: '铸造室', Item: 11, neighbors: 4 },
  { name: '觉醒室', Item: 5, neighbors: 0 },
  { name: '锻造室', Item: 9, neighbors: 1 },
  { name: '历练室', Item: 6, neighbors: 2 },
];

const buildingOrder = [0, 4, 2, 1, 3];

// dprint-ignore
const storeys: [seconds: number, output: number, stone: number][] = [
  [12,  80,      50], [30, 3,     300], [20, 3,     600], [40, 3,   1_200], [14, 3,   2_400],
  [12,  90,   3_600], [30, 4,   4_800], [20, 3,   6_000], [40, 3,   8_000], [14, 4,  10_000],
  [14, 100,  15_000], [32, 5,  20_000], [30, 3,  25_000], [44, 3,  30_000], [16, 5,  35_000],
  [14, 110,  40_000], [32, 6,  45_000], [30, 4,  50_000], [46, 4,  60_000], [16, 6,  70_000],
  [18, 120,  80_000], [36, 7, 100_000], [42, 4, 120_000], [52, 4, 140_000], [20, 7, 180_000],
  [18, 130, 220_000], [36, 8, 260_000], [42, 4, 300_000], [52, 4, 340_000], [20, 8, 380_000],
];

export const operationA = storeys.map(([Seconds, output, stone], index): FloorRow => {
  const type = buildingOrder[index % buildingOrder.length];
  const workshop = workshops[type];
  return {
    id: index + 1,
    type,
    ...workshop,
    time: STORED_SECONDS,
    Seconds,
    output,
    time_1: STORED_SECONDS,
    Second1: Seconds / 2,
    output_1: output,
    speekArr: `双倍产出：相邻层有${workshops[workshop.neighbors].name}`,
    Stone: [STONE, stone],
  };
});

const firstWoodCosts = [800, 1500, 2300, 4100, 7400, 13_400, 24_000, 43_400];

export const czLevelArr = numbered(20, (lv): BoxLevelRow => ({
  id: lv,
  lv,
  ceiling: 1200 * (lv - 1),
  lumber: [WOOD, firstWoodCosts[lv - 1] ?? 43_400 + 34_600 * (lv - firstWoodCosts.length)],
}));

/**
 * What a won main stage adds for the tower: stone and wood, each every fifth stage. Stage 3, which opens the
 * tower, pays for its first floor; the fifth floor comes near stage 35 and the last near 2200.
 */
export function materialsOf(stage: number): AwardPair[] {
  const amount = 10 * Math.round(9 * stage ** 0.6);
  if (stage % 5 === 3) return [[STONE, amount]];
  return stage % 5 === 1 && stage > 1 ? [[WOOD, 2 * amount]] : [];
}

/** Paid blessings, each in place of the one before; `production` is in percent. */
export const addclock = [[1, 10], [6, 20], [12, 40], [25, 60], [30, 80]].map(([fen, production], index) => {
  const row = priced(index + 1, fen);
  return { ...row, name: `${row.PriceShows}提升`, quota: 1, production };
});

export const floorTables = { operationA, addclock };

export const floorLists = { czLevelArr };
