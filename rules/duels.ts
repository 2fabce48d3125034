/** The vocabulary of a combat log, on which the simulator, the skills' texts and the replays agree. */

/** The numbers of the buffs, which are the `touchId` of "add_buff" and of `boutEnd.buff`. */
export const buffKind = {
  stunned: 1,
  hastened: 2,
  frozen: 3,
  chilled: 4,
  armourBroken: 5,
  crushed: 6,
  strengthened: 7,
  immune: 8,
  shielded: 9,
  openingStrength: 10,
  openingHaste: 11,
  warded: 12,
  frostbitten: 13,
  burning: 14,
  cowed: 16,
  missed: 17,
} as const;
export type BuffName = keyof typeof buffKind;

/** The rows of `zqskill` whose "touch_passive" a replay shows. */
export const passiveKind = { counter: 600002, spikes: 600006, frostTouch: 601401, thorns: 601801 } as const;

/** The passive skills that give their buffs as an action starts, and not with its blow; and those buffs. */
export const openingPassives: readonly number[] = [600003, 600004, 600009];
export const openingBuffs: readonly number[] = [buffKind.openingStrength, buffKind.openingHaste];

/** The buffs that a replay takes off as soon as a bout's end names them, whatever is left of them. */
export const endedWhenNamed: readonly number[] = [...openingBuffs, buffKind.warded];

/** The most bouts that a replay shows. */
export const mostBouts = { duel: 98, team: 1199 } as const;

/** What a burning fighter loses in each of his turns, in percent of his full health. */
export const BURN_PERCENT = 3;

/** A passive that waits for danger acts once, below this share of health. */
export const DANGER_PERCENT = 50;
