/** What the divine weapons give and cost. */
import type { WeaponLevelRow, WeaponRow } from '#content/tables/lord/weapons';
import { partRefund } from '../refund.ts';
import type { LordSheet } from './sheet.ts';

/** The weapon that the player gets from the stage that opens the weapons. */
export const FIRST_WEAPON = 301101;
export const LEVELS_A_RANK = 40;
export const WEAPON_RANKS = 8;

/** The name of the table of levels for a quality from 3 to 8. */
export const levelTableOf = (quality: number) =>
  `bepromoted${(['A', 'B', 'C', 'D', 'E', 'F'] as const)[quality - 3]}` as const;

/** A weapon's stats at a level. `rank` is the row of its present rank. */
export function weaponStats(rank: WeaponRow, level: number): Omit<LordSheet, 'hp'> {
  const { atk: [first, gain], crit, critdmg, aspd, armor, penetrate } = rank;
  return { atk: first && first + gain * (level - 1), crit, critdmg, aspd, armor, penetrate };
}

/** What a reset returns: most of the iron of the levels, and all shards of the `earlierRanks`. */
export function weaponRefund(
  steps: readonly WeaponLevelRow[],
  earlierRanks: readonly WeaponRow[],
  level: number,
) {
  return {
    iron: partRefund(steps.slice(0, level - 1).reduce((sum, { levelcost }) => sum + levelcost[1], 0)),
    shards: earlierRanks.reduce((sum, { classcost }) => sum + (classcost[1] ?? 0), 0),
  };
}

const EVENT_QUALITY = 8;

/** Where a weapon is to be had, as its card says it. */
export const weaponSource = ({ quality }: { quality: number }): string =>
  quality === EVENT_QUALITY ? '限时活动获得' : '黑市购买获得';
