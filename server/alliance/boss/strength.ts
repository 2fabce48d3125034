/** How much a boss can take, and what a computer player's fight takes from it. Both rest on played battles. */
import { unionboss } from '#content/tables/alliance/boss';
import { along } from '#rules/stages';

/** The damage of one fight against the first boss, by the stage of the prepared account that fought it. */
const harms = [
  [30, 37e3],
  [150, 330e3],
  [300, 850e3],
  [600, 1.95e6],
  [1000, 9.7e6],
  [2000, 55e6],
  [8600, 6.6e9],
] as const;

/** From about stage 1000 on, a team has generals whose blows pass through any armour. */
const unhinderedShare = (stage: number) => Math.min(0.6, stage / 1700);

export function usualHarm(stage: number, bossId: number): number {
  const unhindered = unhinderedShare(stage), softness = unionboss[0].lv / unionboss[bossId - 1].lv;
  return along(harms, stage) * (unhindered + (1 - unhindered) * softness);
}

/** The first falls to three fights at the stage that opens alliances; the last takes thirty at stage 8600. */
const healths = [[1, 750e3], [5, 4e6], [10, 14e6], [20, 60e6], [45, 500e6], [90, 5e9], [180, 90e9]] as const;

export const healthOf = (bossId: number): number => Math.round(along(healths, bossId));
