/** What both sides of the dice board agree on. */
import { itemType } from './items.ts';

export const ROAD_CELLS = 24;
export const START_CELL = 1;
export const DIE_FACES = 6;

export const dieKinds = { random: 1, fixed: 2 } as const;
/** The item that a throw of this kind uses up. */
export const dieItem = (kind: number): number =>
  kind === dieKinds.random ? itemType.randomDice : itemType.dice;

/** A cell's `latticeType`. */
export const cellKinds = { reward: 1, event: 2 } as const;

/** The groups of `activityTask` that belong to the dice board. */
export const diceTasks = { daily: 4, laps: 5 } as const;
/** The first lap task. Its progress goes on beyond its target, and so is the count of laps. */
export const LAP_COUNTER = 32;

export const cellAfter = (cell: number, steps = 1): number => (cell - 1 + steps) % ROAD_CELLS + 1;
