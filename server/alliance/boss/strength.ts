/** How much a boss can take, and what a computer player's fight takes from it. Both rest on played battles. */
import { unionboss } from '#content/tables/alliance/boss';
import { valueAt } from '#rules/stages';

/** The damage of one fight against the first boss, by the stage of the prepared account that fought it. */
const harms = [
  [30, 59e3],
  [150, 380e3],
  [300, 980e3],
  [600, 2.4e6],
  [1000, 12e6],
  [2000, 61e6],
  [8600, 7.2e9],
] as const;

/** The share of that damage which passes through any armour: by stage 1000, a team has generals with such blows. */
const unhinderedShares = [[600, 0.07], [1000, 0.34], [2000, 0.25], [8600, 0.6]] as const;

export function usualHarm(stage: number, bossId: number): number {
  const unhindered = Math.min(0.6, valueAt(unhinderedShares, stage));
  const softness = unionboss[0].lv / unionboss[bossId - 1].lv;
  return valueAt(harms, stage) * (unhindered + (1 - unhindered) * softness);
}

/**
 * The bosses' health. The first boss falls to four fights at the stage that opens alliances; the last takes fifteen at
 * stage 8600. Each between them lasts an alliance about a day, if it meets one a day.
 */
const healths = [
  [1, 1.2e6],
  [5, 4e6],
  [13, 30e6],
  [20, 80e6],
  [50, 290e6],
  [90, 2.1e9],
  [180, 65e9],
] as const;

export const healthOf = (bossId: number): number => Math.round(valueAt(healths, bossId));
