/** The seven-day ranking: the leaderboards of power and stage pay as a server's first week ends. */
import { sevenRaces } from '#rules/sevenRank';
import type { Context, Feature } from '../../core/index.ts';
import { defineActivity, rankPrize, rotation } from '../../shared/activity/index.ts';
import { Board, type Player } from '../../shared/index.ts';

const event = defineActivity('sevenRank', {
  title: '开服冲榜',
  schedule: rotation.sevenRank,
  fresh: () => ({}),
});

const scores = { 战力: ({ power }: Player) => power, 关卡: ({ stage }: Player) => stage };

const boards = sevenRaces.map(({ board, unit, rewards }) =>
  new Board({
    name: `sevenRank ${board}`,
    scope: 'server',
    schedule: rotation.sevenRank,
    scoreOf: scores[unit],
    prizes: [rankPrize(rewards, `${unit}冲榜`)],
  })
);

/** The packs' limits hold for the whole week, so the daily push carries the counts as they are. */
const packsBought = (context: Context) => ({ openServerRank: event.read(context).payBox });

export const sevenRank: Feature = {
  periods: boards.flatMap(({ payouts }) => payouts),
  login: (context) => ({ commonManageData: packsBought(context) }),
  dailyPush: packsBought,
};
