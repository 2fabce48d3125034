/** The cycle of the limited packs: six families, by pack type 1 to 6, are on sale three days each; then one day is idle. */

export const CYCLE_DAYS = 19;
export const WINDOW_DAYS = 3;
export const packTypes = { legends: 1, resources: 2, mounts: 3, weapons: 4, beasts: 5, myths: 6 } as const;
export type PackType = typeof packTypes[keyof typeof packTypes];

/** The cycle to which a day of the account belongs. `day` counts from 1, here and below. */
export const cycleOf = (day: number): number => Math.floor((day - 1) / CYCLE_DAYS);

export const firstDayOf = (type: PackType): number => WINDOW_DAYS * (type - 1) + 1;

/** Days since the family's window opened: -1 on its eve. */
export const daysInto = (type: PackType, day: number): number => day % CYCLE_DAYS - firstDayOf(type);

export const isOnSale = (type: PackType, day: number): boolean =>
  daysInto(type, day) >= 0 && daysInto(type, day) < WINDOW_DAYS;

export const familyOnSale = (day: number): PackType | undefined =>
  Object.values(packTypes).find((type) => isOnSale(type, day));
