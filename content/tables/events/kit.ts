/**
 * The tasks, packs, shops and rank rewards of all activities. `rules/activities.ts` says which group is whose.
 *
 * A measure for new prizes, at the shop's prices: a keen player who pays nothing wins about 1,000 to 2,000 jade's worth a
 * day from an event, and a fen spent on its packs brings 15 to 30, the jade in them included.
 */
import { allianceWarRows } from '../alliance/war.ts';
import { contestGift, contestRows } from '../generals/contest.ts';
import { dragonRows } from '../modes/dragon.ts';
import { kingRoadRows } from '../pvp/kingRoad.ts';
import { capsuleRows } from './capsules.ts';
import { diceRows } from './dice.ts';
import { digRows } from './dig.ts';
import { eggRows } from './eggs.ts';
import type { KitRows } from './kitRows.ts';
import { lanternRows } from './lanterns.ts';
import { pavilionRows } from './pavilion.ts';
import { secretAreaRows } from './secretArea.ts';
import { sevenRankRows } from './sevenRank.ts';
import { skewerRows } from './skewers.ts';
import { boxRefreshPrice, boxRows } from './treasureBoxes.ts';
import { pondRows } from './pond.ts';

/** What each feature adds to the kit's tables, one line a feature. */
const shares: KitRows[] = [
  digRows,
  lanternRows,
  boxRows,
  pavilionRows,
  secretAreaRows,
  capsuleRows,
  diceRows,
  pondRows,
  eggRows,
  dragonRows,
  kingRoadRows,
  contestRows,
  allianceWarRows,
  sevenRankRows,
  skewerRows,
];

export const activityTask = shares.flatMap(({ tasks = [] }) => tasks);
export const activityPacks = shares.flatMap(({ packs = [] }) => packs);
export const exchangeMall = shares.flatMap(({ offers = [] }) => offers);
export const activityList = shares.flatMap(({ rankRewards = [] }) => rankRewards);

/** Single settings of events. */
export const overall: { id: number; name: string; number: number[] }[] = [
  contestGift,
  boxRefreshPrice,
];
