/** What the floors of the tower make. The windows foretell it with these formulas, and the server pays by them. */
import type { BoxLevelRow, FloorRow } from '#content/tables/modes/floors';
import { INVITE_PERCENT } from './welfare.ts';

/** By how many percent the production bonus and the VIP level raise what the floors make. */
export interface YieldBonuses {
  production: number;
  vip: number;
}

/** A floor's box at one moment. */
export interface Box {
  /** Whether the floor works at the double rate. */
  doubled: boolean;
  /** How many seconds of production the box can hold, and in `stored` how many it does hold. */
  capacity: number;
  stored: number;
  /** The items that the stored seconds have made, before bonuses and with the fraction. */
  raw: number;
}

/** Whether a floor of the needed type lies directly below or above. `seats` begins with the lowest floor. */
function isXianglin(seats: readonly FloorRow[], id: number, type: number): boolean {
  const seat = seats.findIndex((floor) => floor.id === id);
  return seat >= 0 && [seats[seat - 1], seats[seat + 1]].some((floor) => floor?.type === type);
}

export function boxOf(seats: readonly FloorRow[], floor: FloorRow, level: BoxLevelRow, seconds: number): Box {
  const doubled = isXianglin(seats, floor.id, floor.neighbors);
  const [time, period, output] = doubled
    ? [floor.time_1, floor.Second1, floor.output_1]
    : [floor.time, floor.Seconds, floor.output];
  const capacity = time + level.ceiling;
  const stored = Math.min(seconds, capacity);
  return { doubled, capacity, stored, raw: stored * output / period };
}

/** The items that a full box holds at the plain rate. */
export const itemCapacity = (floor: FloorRow, level: BoxLevelRow): number =>
  Math.floor((floor.time + level.ceiling) * floor.output / floor.Seconds);

/** The bonus of a blessing, if one was bought, and of the players invited since the last collection. */
export const productionPercent = (blessing: { production: number } | undefined, invited: number): number =>
  (blessing?.production ?? 0) + INVITE_PERCENT * invited;

const raised = (amount: number, percent: number) => Math.floor(amount + amount * percent / 100);

/** What a floor pays when it is collected by itself: one bonus comes on top of the other. */
export const yieldOf = ({ raw }: Box, { production, vip }: YieldBonuses): number =>
  raised(production > 0 ? raised(raw, production) : raw, vip);

export interface Shares {
  item: number;
  base: number;
  vip: number;
  production: number;
}

/**
 * What all floors pay when they are collected at once: each bonus is a share of the base. Each item has one entry, in
 * the order of the floors from below.
 */
export function sharesOf(boxes: readonly (readonly [FloorRow, Box])[], bonuses: YieldBonuses): Shares[] {
  const sums = new Map<number, Shares>();
  for (const [{ Item: item }, { raw }] of boxes) {
    const sum = sums.get(item) ?? { item, base: 0, vip: 0, production: 0 };
    const base = Math.floor(raw);
    sum.base += base;
    sum.vip += Math.floor(base * bonuses.vip / 100);
    sum.production += Math.floor(base * bonuses.production / 100);
    sums.set(item, sum);
  }
  return [...sums.values()];
}
