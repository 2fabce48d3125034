/** The treasure pavilion's floors and cells. */
import type { AwardPair } from './items.ts';

export const CELLS = 25;
export const cellStatus = { closed: 0, marked: 1, opened: 2 };
/** How many opened cells earn a ruler. */
export const RULER_POINTS = 100;
const FLOORS = 100;

/** A floor's number as players see it. After the hundredth floor the count starts again. */
export const shownFloor = (floor: number): number => (floor - 1) % FLOORS + 1;
export const isTenthFloor = (floor: number): boolean => floor % 10 === 0;

/** The row of `treasury` that lists a floor's ultimate treasures. */
export const ultimateRowId = (floor: number): number => isTenthFloor(floor) ? 26 : 25;

export interface Ultimate {
  item: AwardPair;
  /** The floor from which the treasure may be chosen. */
  from: number;
  isOpen: boolean;
}

export const ultimatesOf = (
  { rewardGroup, unlockLayer }: { rewardGroup: readonly AwardPair[]; unlockLayer: readonly number[] },
  floor: number,
): Ultimate[] =>
  rewardGroup.map((item, index) => ({
    item,
    from: unlockLayer[index],
    isOpen: unlockLayer[index] <= shownFloor(floor),
  }));
