/** The caverns. */
import { cavernKinds, cavernRowIndex } from '#rules/caverns';
import { type AwardPair, itemType } from '#rules/items';

export interface CavernRow {
  id: number;
  /** The cavern's name, which is also the ending of its map picture. */
  chapter: string;
  roadhp: number;
  /** The cavern's terrain. */
  mapArr: number;
  difficulty: number;
  /** Tries a day. */
  order: number;
  /** The main stages that open the cavern. */
  lock: number;
  boss: number;
  lvArr1: number[][];
  reward: AwardPair[];
}

type Difficulty = [lock: number, level: number, boss: number, amount: number];

interface Cavern {
  terrain: number;
  item: number;
  dwellers: [number, number];
  difficulties: Difficulty[];
}

const caverns: Cavern[] = [
  {
    terrain: 9,
    item: itemType.zbCoin,
    dwellers: [17, 18],
    difficulties: [[200, 1600, 116, 2000], [600, 4800, 117, 5000], [2000, 8000, 118, 28_000]],
  },
  {
    terrain: 8,
    item: itemType.coin,
    dwellers: [27, 28],
    difficulties: [[100, 500, 119, 80_000], [300, 2400, 120, 500_000], [1000, 7000, 121, 3_000_000]],
  },
  {
    terrain: 10,
    item: itemType.expNum,
    dwellers: [29, 30],
    difficulties: [[300, 1600, 122, 1500], [1000, 4500, 123, 5500], [3000, 13_000, 124, 27_500]],
  },
];

const GROUP = 4;
const BOSS_LANE = 1;
/** The boss's place among those who come: the fifth, but for these rows. */
const bossPlaces: Record<number, number | undefined> = { 3: 28, 5: 3, 6: 28 };
/** One chick has strayed into the first cavern that a player meets, and comes last. */
const stray = { row: 4, enemy: 2 };

export const fbleve = caverns.flatMap(({ terrain, item, dwellers, difficulties }, cavern) =>
  difficulties.map(([lock, level, boss, amount], step): CavernRow => {
    const difficulty = step + 1;
    const id = cavernRowIndex(cavern + 1, difficulty) + 1;
    const count = difficulty < 3 ? 24 : 28;
    const lvArr1 = Array.from({ length: count }, (_, index) => {
      const delay = 1 + Math.floor(index / GROUP);
      if (index + 1 === (bossPlaces[id] ?? 5)) return [boss, level, delay, BOSS_LANE];
      const isStray = id === stray.row && index + 1 === count;
      return [isStray ? stray.enemy : dwellers[Math.floor(index / 2) % 2], level, delay, (index + 1) % 2];
    });
    return {
      id,
      chapter: `${cavernKinds[cavern]}_${difficulty}`,
      roadhp: 14,
      mapArr: terrain,
      difficulty,
      order: 2,
      lock,
      boss,
      lvArr1,
      reward: [[item, amount]],
    };
  })
);
