/** The season's board, and the matches of three against three that move it. */
import type { TeamFight } from '#protocol/messages/combatLog';
import type { KingFight } from '#protocol/messages/pvp/kingRoad';
import { activityPlans } from '#rules/activities';
import { unlocks } from '#rules/unlocks';
import { type Context, windows } from '../../core/index.ts';
import { rankPrize } from '../../shared/activity/index.ts';
import { FightArchive, fightTeams } from '../../shared/duels/index.ts';
import { Board, effortUpTo, ownPlayer, type Player, playersOf } from '../../shared/index.ts';

export const seasons = windows({ firstDay: 1, days: 14, every: 14 });

const points = { won: 20, lost: -10 };
const TEAM_SIZE = 3;
/** A match is drawn from the nearest by score, among the lords who are nearest in power. */
const pools = { byPower: 30, byScore: 10 };

/** Computer players join at half the stage, so that a young server's first players find company. */
const takesPart = ({ stage, computer }: Player) => stage >= unlocks.kingRoad.gkNum / (computer ? 2 : 1);

export const board = new Board({
  name: 'kingRoad',
  scope: 'group',
  schedule: seasons,
  most: 1_000_000,
  admits: takesPart,
  computerScore: effortUpTo(900),
  prizes: [rankPrize(activityPlans.kingRoad.rankRewards, '王者之路')],
});

const archive = new FightArchive<Omit<KingFight, 'timestamp'> & { time: number }, TeamFight>('kingRoad');

/** The player's fights. In a `timestamp` the id stands in the milliseconds, so that two fights of one second differ. */
export const historyOf = (context: Context) =>
  archive.list(context, context.globalId).map(({ id, time, ...fight }) => (
    { id, fight: { ...fight, timestamp: 1000 * time + id % 1000 } }
  ));

export function storedFight(context: Context, timestamp: number): TeamFight {
  const id = historyOf(context).find(({ fight }) => fight.timestamp === timestamp)?.id;
  return archive.fight(context, context.globalId, id ?? 0);
}

function drawOthers(context: Context, own: Player): Player[] {
  const nearest = (players: Player[], count: number, distanceOf: (player: Player) => number) =>
    players.map((player) => ({ player, distance: distanceOf(player) }))
      .sort((one, other) => one.distance - other.distance).slice(0, count).map(({ player }) => player);
  const others = playersOf(context, 'group')
    .filter((player) => player.globalId !== own.globalId && (player.computer || takesPart(player)));
  const equals = nearest(
    others,
    pools.byPower,
    ({ lordPower }) => Math.abs(Math.log(lordPower / own.lordPower)),
  );
  const score = board.scoreOf(context, own);
  const rivals = nearest(equals, pools.byScore, (player) => Math.abs(board.scoreOf(context, player) - score));
  return context.chance.shuffle(rivals).slice(0, 2 * TEAM_SIZE - 1);
}

/** Fights a match. Only the two captains' scores move: the player's, and that of the first of his opponents. */
export function fight(context: Context, rewardWin: () => TeamFight['award']): TeamFight {
  const own = ownPlayer(context);
  const others = drawOthers(context, own);
  const teams = [[own, ...others.slice(TEAM_SIZE)], others.slice(0, TEAM_SIZE)];
  const captains = teams.map(([captain]) => captain);
  const [allies, foes] = teams.map((team) => ({ teams: [team], winUser: team[0].globalId }));
  const { replyZgCombat, winUser } = fightTeams(context, allies, foes);

  const places = () => {
    const standings = board.standings(context);
    return captains.map((captain) => ({
      rank: standings.find(({ player }) => player.globalId === captain.globalId)?.rank ?? 0,
      score: board.scoreOf(context, captain),
    }));
  };
  const before = places();
  if (winUser) {
    for (const { globalId } of captains)
      board.add(context, globalId === winUser ? points.won : points.lost, globalId);
  }
  const after = places();
  const pKZgData = captains.map(({ globalId: id, serverIndex, headIcon }, index) => ({
    id,
    serverIndex,
    headIcon,
    rankBefore: before[index].rank,
    rankAfter: after[index].rank,
    scoreBefore: before[index].score,
    scoreAfter: after[index].score,
  }));
  const changeOf = (index: number) => after[index].score - before[index].score;
  const summary = { time: context.now, winner: winUser, pKZgData };
  const award = winUser === own.globalId ? rewardWin() : undefined;
  const record = { replyZgCombat, winUser, scoreChane: changeOf(0), ...award && { award } };
  archive.add(context, [own.globalId], summary, record);
  if (captains[1].account)
    archive.add(context, [captains[1].globalId], summary, {
      replyZgCombat,
      winUser,
      scoreChane: changeOf(1),
    });
  return record;
}
