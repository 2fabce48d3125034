/** The tasks, packs, shops and rank rewards of all activities. `rules/activities.ts` says which group is whose. */
import { noRows } from '../rows.ts';
import { eggRows } from './eggs.ts';
import type { KitRows } from './kitRows.ts';

/** One line a feature. */
const shares: KitRows[] = [
  eggRows,
];

export const activityTask = shares.flatMap(({ tasks = [] }) => tasks);
export const activityPacks = shares.flatMap(({ packs = [] }) => packs);
export const exchangeMall = shares.flatMap(({ offers = [] }) => offers);
export const activityList = shares.flatMap(({ rankRewards = [] }) => rankRewards);

/** Single settings of events. */
export const overall = noRows<{ id: number; name: string; number: number[] }>();
