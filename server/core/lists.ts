import type { CommonData } from '#protocol/messages/common';

/** A map as the key/value list that the older messages carry. */
export const toPairs = (values: Record<number, number>): CommonData[] =>
  Object.entries(values).map(([key, value]) => ({ key: Number(key), value }));

/** A key/value list of item types and counts as `Items`. */
export const fromPairs = (pairs: readonly CommonData[]): number[][] =>
  pairs.map(({ key, value }) => [key, value]);

export const zeros = (length: number): number[] => Array.from({ length }, () => 0);

export const sum = (numbers: readonly number[]): number =>
  numbers.reduce((total, number) => total + number, 0);
