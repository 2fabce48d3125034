/** The server's top lists. They store nothing, but measure the players as they are. */
import { RankingData } from '#protocol/messages/pvp/leaderboards';
import { type Feature, refuse } from '../../core/index.ts';
import { trialFloorOf } from '../../modes/trial/index.ts';
import { Board, type Player } from '../../shared/index.ts';

const LISTED = 100;

interface Measure {
  of(player: Player): number;
  /** The field in which a row has the measured value. */
  field: 'power' | 'gkNum' | 'slId';
  /** Whether the podium shows the lords in place of their strongest generals. */
  showsLords?: boolean;
}

/** What each board measures, in the order of the boards' numbers from 1. */
const measures: Record<string, Measure> = {
  power: { of: ({ power }) => power, field: 'power' },
  stage: { of: ({ stage }) => stage, field: 'gkNum' },
  lordPower: { of: ({ lordPower }) => lordPower, field: 'power', showsLords: true },
  trial: { of: trialFloorOf, field: 'slId' },
};

const boards = Object.entries(measures).map(([name, measure]) => ({
  ...measure,
  board: new Board({ name, scope: 'server', scoreOf: measure.of }),
}));

export const leaderboards: Feature = {
  handlers: {
    GetRanking(context, { id }) {
      const { board, field, showsLords } = boards[id - 1] ?? refuse('没有这个排行榜');
      const rank = board.standings(context).slice(0, LISTED).map(({ score, player }) => {
        const { skinId, horseId, wing, weaponryId } = player.lord.look;
        return RankingData.create({
          id: player.id,
          nikeName: player.name,
          headIcon: player.headIcon,
          [field]: score,
          ...showsLords
            ? { skinId, horseId, wing, weaponryId }
            : { general: player.lineUp[0]?.curSkinId ?? 0 },
        });
      });
      return { rank };
    },
  },
};
