import { list, optional, type Single } from './schema.ts';

const numbers = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20] as const;

/** The fields `lvArr1`, `lvArr2` … of a level: its waves, up to the first that is missing. */
export function wavesOf<Entry>(entry: Single<Entry>) {
  const wave = optional(list(entry));
  return Object.fromEntries(numbers.map((number) => [`lvArr${number}`, wave])) as Record<
    `lvArr${typeof numbers[number]}`,
    typeof wave
  >;
}
