/** How star souls and their slots are numbered, and the odds of astrology. */
import type { StarSoulRow } from '#content/tables/generals/starSouls';

/** What a general wears: three rows of nine ids, red, green and blue. 0 is an empty slot. */
export type SoulSlots = readonly (readonly number[])[];

/** A slot's key is 1 to 9 in the first row, 11 to 19 in the second and 21 to 29 in the third. */
export const slotKey = (row: number, column: number): number => 10 * row + column + 1;
export const slotPlace = (key: number) => ({ row: Math.floor(key / 10), column: key % 10 - 1 });

/** An entry of the bag or of an award. Colour and level follow from the id. */
export const soulEntry = (sID: number, sNum: number) => ({
  sID,
  sNum,
  sType: Math.floor(sID / 10_000) - 1,
  sLv: (sID - 1) % 5 + 1,
});

export const wornSouls = (slots: SoulSlots, rowOf: (id: number) => StarSoulRow | undefined): StarSoulRow[] =>
  slots.flat().flatMap((id) => rowOf(id) ?? []);

/** As in recruiting, `percent` holds for a draw on which no guarantee falls. */
export const astrologyOdds = [
  { level: 5, percent: 2, within: 30 },
  { level: 4, percent: 8, within: 10 },
  { level: 3, percent: 20 },
  { level: 2, percent: 30 },
  { level: 1, percent: 40 },
] as const;

/** Every so many draws earn so many astrology tokens. */
export const astrologyReward = { draws: 20, tokens: 2 } as const;

/** The colours of the star souls' names, from level 1 on. */
export const soulLevelColours = ['#76cd34', '#3cfdff', '#ff19e7', '#ffd200', '#ff0202'];

/** The colours of the star souls' light in the night sky, from level 1 on. */
export const soulGlows = ['#7fcf9a', '#6cc3ea', '#b98be0', '#ffcf4a', '#ff7a52'];
