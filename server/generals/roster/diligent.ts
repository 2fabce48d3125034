/** What a diligent player has after so many stages. Prepared accounts get it, and the stages are balanced against it. */
import { generalNpc } from '#content/tables/generals/cast';
import { TOP_LEVEL } from '#content/tables/generals/growth';
import { TOP_RANK } from '#rules/generals/growth';
import type { GeneralRow, Quality } from '#content/tables/generals/types';
import { totalPower } from '#rules/generals/power';
import { EQUIPMENT_LEVEL } from '#rules/generals/outfit';
import { unraised } from '#rules/generals/roster';
import { recommendedPower } from '#rules/stages';
import { tables } from './tables.ts';

const starters = [2, 3, 1];
const SEATS = 9;
const TOP_EQUIPMENT = 640;

/**
 * At which stages a diligent player finds the generals of each quality: those of the first hour, then the next one, and
 * the stages from there to each further one. The robot, who pays nothing, has nobody above the mythic quality by stage
 * 2000.
 */
const draws: Record<Quality, [early: number[], next: number, every: number]> = {
  3: [[], 4, 4],
  4: [[8, 11, 14, 17, 21, 25], 68, 10],
  5: [[11, 18], 35, 12],
  6: [[16], 40, 12],
  7: [[], 2500, 400],
};

/** The generals whom a diligent player owns at a stage, the best first. */
export function ownedAt(stage: number): GeneralRow[] {
  return generalNpc.filter((row) => {
    const [early, next, every] = draws[row.quality];
    const place = generalNpc.filter(({ id, quality }) => quality === row.quality && id < row.id).length;
    return starters.includes(row.id) || stage >= (early[place] ?? next + (place - early.length) * every);
  }).sort((one, other) => other.quality - one.quality);
}

/** How many mythic generals keep up with the team's rank. Their cards are so rare that at first only few do. */
const mythicsInStep = (stage: number) => 3 + Math.max(0, Math.floor((stage - 600) / 50));

/** The owned generals who are worth a seat, the best first. */
export function fitAt(stage: number): GeneralRow[] {
  const owned = ownedAt(stage);
  const mythics = owned.filter(({ quality }) => quality === 6);
  const behind = new Set(mythics.slice(mythicsInStep(stage)));
  return owned.filter((row) => !behind.has(row));
}

export interface Team {
  ids: number[];
  /** The level of all members, as it is shown, from 1. */
  level: number;
  rank: number;
  equipment: number;
}

/**
 * A team of that level. Spare cards lift its rank beyond what the level needs; equipment comes later and lags behind.
 */
function raisedTo(ids: number[], level: number): Team {
  const neededRank = Math.floor((level - 1) / 100);
  const lead = Math.min(8, neededRank);
  return {
    ids,
    level,
    rank: Math.min(neededRank + lead, TOP_RANK),
    equipment: Math.min(Math.max(0, Math.floor((level - EQUIPMENT_LEVEL) / 8)), TOP_EQUIPMENT),
  };
}

function powerOf({ ids, level, rank, equipment }: Team): number {
  const raised = {
    ...unraised,
    level: level - 1,
    jjLevel: rank,
    equipList: Array<number>(4).fill(equipment),
  };
  return ids.reduce((sum, id) => sum + totalPower(tables, id, raised), 0);
}

/** The team of a diligent player: his nine best generals, raised alike until together they have that power. */
export function diligentTeam(stage: number, power = recommendedPower(stage)): Team {
  const ids = fitAt(stage).slice(0, SEATS).map(({ id }) => id);
  let [low, high] = [1, TOP_LEVEL];
  while (low < high) {
    const middle = Math.floor((low + high) / 2);
    if (powerOf(raisedTo(ids, middle)) < power) low = middle + 1;
    else high = middle;
  }
  return raisedTo(ids, low);
}
