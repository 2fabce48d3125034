/** What the alliance war's two boards pay. */
import { warRewardGroups } from '#rules/alliance/war';
import type { AwardPair } from '#rules/items';
import { type KitRows, rankRows } from '../events/kitRows.ts';
import type { Places } from '../rows.ts';

/**
 * Item types, as they stand first in each `AwardPair`.
 */
const [JADE, MEDALS, STAR_TALLIES, SHARDS] = [2, 33, 30, 36];

/**
 * One number is a single place, two are the first and last of a range. Amounts are matched by
 * position, so a place added here needs an amount in every column below, or its award is
 * undefined.
 */
const places: Places[] = [[1], [2], [3], [4, 10], [11, 30], [31, 100], [101, 9999]];

/** Each column holds an item type and its amount for each of the `places`. */
const paying = (...columns: [type: number, amounts: number[]][]) =>
  places.map((
    list,
    index,
  ): [Places, AwardPair[]] => [list, columns.map(([type, amounts]) => [type, amounts[index]])]);

/**
 * Reading down the columns gives one place's reward: places 4 to 10 by score get 800 jade, 2000
 * medals and 5 star tallies.
 */
export const allianceWarRows: KitRows = {
  rankRewards: [
    ...rankRows(
      warRewardGroups.score,
      15,
      paying(
        [JADE, [3000, 2000, 1000, 800, 500, 300, 100]],
        [MEDALS, [10_000, 7000, 4000, 2000, 1000, 600, 200]],
        [STAR_TALLIES, [20, 10, 10, 5, 5, 5, 5]],
      ),
    ),
    ...rankRows(
      warRewardGroups.kills,
      22,
      paying(
        [JADE, [2000, 1500, 1000, 500, 300, 200, 100]],
        [MEDALS, [6000, 4000, 2000, 1000, 700, 400, 100]],
        [SHARDS, [300, 200, 100, 50, 30, 20, 10]],
      ),
    ),
  ],
};
