/** What a battle runs on. */

/** The server wraps each list of numbers in a record. */
export type Wave = readonly (readonly number[] | { value: readonly number[] })[];

export interface LevelData {
  id: number;
  /** The waves in order: `lvArr1`, `lvArr2` … */
  [wave: `lvArr${number}`]: Wave | undefined;
  /** When not 0, the level of every enemy. */
  lv?: number;
  /** Health of every fence; 10 when absent. */
  roadhp?: number;
  /** Picks the background. */
  chapter?: number | string;
  /** The terrain. */
  maptype?: number;
  /** What winning the battle gives: item types with their counts. */
  reward?: readonly (readonly [type: number, count: number])[];
  /** A trial's tier. */
  name?: string;
  /** A trial's seconds. */
  timi?: number;
  /** An invading boss's background. */
  map?: string;
}

export interface TerrainRow {
  id: number;
  type: number;
  /** Eleven rows of seven cell codes: 0 path, 1 wall, 5 seat, 6 fence, 7 barrier. */
  mapArr: number[][];
}

/** The armour that halves a hit in the main stages, by the number of stages cleared. */
export interface FormulaRow {
  id: number;
  formula: number;
  level: [from: number, to: number];
}
