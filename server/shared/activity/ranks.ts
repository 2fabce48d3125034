/** What the boards of activities share: prizes from a group of `activityList`, and the reply with the standings. */
import { activityList } from '#content/tables/events/kit';
import type { Context } from '../../core/index.ts';
import { type Board, type Prize, rankRow, rewardFor } from '../boards.ts';

const LISTED = 100;

/** For a board's `prizes`: pays the rewards of a group by rank. `contest` is the board's name in the letter. */
export function rankPrize(group: number | undefined, contest: string): Prize {
  const rows = activityList.filter(({ type }) => type === group).map(({ list, reward }) => ({
    ranking: list,
    reward,
  }));
  return {
    reward: ({ rank }) => rewardFor(rows, rank)?.reward,
    letter: ({ rank }) => ({
      title: `${contest}排行奖励`,
      content: `主公在${contest}中名列第${rank}，奖励请收好。`,
    }),
  };
}

/** The reply of a `rankCall`. */
export function ranking(context: Context, board: Board) {
  const standings = board.standings(context);
  return {
    rank: standings.slice(0, LISTED).map(rankRow),
    userRank: standings.find(({ player }) => player.globalId === context.globalId)?.rank ?? 0,
  };
}
