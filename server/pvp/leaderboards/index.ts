/** The server's top lists. They store nothing, but measure the players as they are. */
import { type Feature, refuse } from '../../core/index.ts';
import { trialFloorOf } from '../../modes/trial/index.ts';
import { Board, type Player, rankRow } from '../../shared/index.ts';

const LISTED = 100;
const LORD_POWER_BOARD = 3;

/** By the board's number from 1. */
const measures: Record<string, (player: Player) => number> = {
  power: ({ power }) => power,
  stage: ({ stage }) => stage,
  lordPower: ({ lordPower }) => lordPower,
  trial: trialFloorOf,
};

const boards = Object.entries(measures).map(([name, scoreOf]) =>
  new Board({ name, scope: 'server', scoreOf })
);

export const leaderboards: Feature = {
  handlers: {
    GetRanking(context, { id }) {
      const board = boards[id - 1] ?? refuse('没有这个排行榜');
      const rank = board.standings(context).slice(0, LISTED).map((standing) => {
        const { player } = standing;
        return {
          ...rankRow(standing),
          id: player.id,
          power: id === LORD_POWER_BOARD ? player.lordPower : player.power,
          gkNum: player.stage,
          general: player.lineUp[0]?.curSkinId ?? 0,
          slId: trialFloorOf(player),
        };
      });
      return { rank };
    },
  },
};
