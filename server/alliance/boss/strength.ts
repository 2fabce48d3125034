/** How much a boss can take, and what a computer player's fight takes from it. Both rest on played battles. */
import { unionboss } from '#content/tables/alliance/boss';
import { valueAt } from '#rules/stages';

/** The damage of one fight against the first boss, by the stage of the prepared account that fought it. */
const harms = [
  [30, 90e3],
  [150, 710e3],
  [300, 1.85e6],
  [600, 4.9e6],
  [1000, 24e6],
  [2000, 112e6],
  [8600, 6.4e9],
] as const;

/** From about stage 1000 on, a team has generals whose blows pass through any armour. */
const unhinderedShare = (stage: number) => Math.min(0.6, stage / 1700);

export function usualHarm(stage: number, bossId: number): number {
  const unhindered = unhinderedShare(stage);
  const softness = (unionboss[0].lv / unionboss[bossId - 1].lv) ** 0.4;
  return valueAt(harms, stage) * (unhindered + (1 - unhindered) * softness);
}

/**
 * The bosses' health. The first boss falls to four fights at the stage that opens alliances; the last takes fifteen at
 * stage 8600. Each between them lasts an alliance about a day, if it meets one a day.
 */
const healths = [[1, 2e6], [5, 10e6], [13, 80e6], [20, 220e6], [50, 900e6], [90, 5e9], [180, 90e9]] as const;

export const healthOf = (bossId: number): number => Math.round(valueAt(healths, bossId));
