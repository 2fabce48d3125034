/** What a diligent player has after so many stages. Prepared accounts get it, and the stages are balanced against it. */
import { generalNpc } from '#content/tables/generals/cast';
import { sxList, TOP_LEVEL } from '#content/tables/generals/growth';
import type { GeneralRow } from '#content/tables/generals/types';
import { generalPower } from '#rules/power';
import { recommendedPower } from '#rules/stages';

export const starters = [2, 3, 1];
const SEATS = 9;
const TOP_EQUIPMENT = 640;

/** The stage from which the first general of a quality has been drawn, and then one more. */
const draws = { 3: [4, 4], 4: [8, 10], 5: [20, 30], 6: [50, 90], 7: [600, 500] };

const statRows = new Map(sxList.map((row) => [row.id, row]));

/** The best first. */
export function ownedAt(stage: number): GeneralRow[] {
  return generalNpc.filter((row) => {
    const [first, every] = draws[row.quality];
    const place = generalNpc.filter(({ id, quality }) => quality === row.quality && id < row.id).length;
    return starters.includes(row.id) || stage >= first + place * every;
  }).sort((one, other) => other.quality - one.quality);
}

export interface Team {
  ids: number[];
  /** As shown, from 1; the same for all. */
  level: number;
  rank: number;
  equipment: number;
}

const rankAt = (level: number) => Math.floor((level - 1) / 100);

/** The nine best, raised alike until together they have that power. */
export function diligentTeam(stage: number, power = recommendedPower(stage)): Team {
  const team = ownedAt(stage).slice(0, SEATS);
  const powerAt = (level: number) =>
    team.reduce((sum, { jsArr }) => {
      const row = statRows.get(jsArr + rankAt(level));
      return sum + (row ? generalPower(row, level - 1, rankAt(level)) : 0);
    }, 0);
  let level = 1;
  while (level < TOP_LEVEL && powerAt(level) < power) level++;
  const equipment = Math.min(Math.floor(level / 8), TOP_EQUIPMENT);
  return { ids: team.map(({ id }) => id), level, rank: rankAt(level), equipment };
}
