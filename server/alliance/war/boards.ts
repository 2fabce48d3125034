/** The board of the alliances' scores and that of the players' kills, and what they pay when a season ends. */
import type { ReplyOf } from '#protocol/calls';
import { warRewardGroups } from '#rules/alliance/war';
import type { ServerContext } from '../../core/index.ts';
import { rankPrize } from '../../shared/activity/ranks.ts';
import { playerOf } from '../../shared/index.ts';
import { allianceWithId, nameOf, powerOf } from '../membership/index.ts';
import { rankedArmies, rankedKillers, type Season, storedSeason } from './season.ts';

const LISTED = 100;

/**
 * Cuts the ranking before looking the alliances up, so one that can no longer be found makes the
 * list shorter, and the next in line does not move up into it.
 */
export const scoreRows = (server: ServerContext, season: Season): ReplyOf<'LeagueWarRank'>['rank'] =>
  rankedArmies(season).slice(0, LISTED).flatMap(({ id, score }) => {
    const alliance = allianceWithId(server, id);
    if (!alliance) return [];
    return { headIcon: alliance.flag, name: alliance.name, power: powerOf(server, alliance), score };
  });

export const killRows = (server: ServerContext, season: Season): ReplyOf<'LeagueWarKillRank'>['rank'] =>
  rankedKillers(season).slice(0, LISTED).flatMap(([id, killNum]) => {
    const player = playerOf(server, id);
    return player ? { headIcon: player.headIcon, name: '', nikeName: nameOf(player), killNum } : [];
  });

const prizes = {
  score: rankPrize(warRewardGroups.score, '联盟积分榜'),
  kills: rankPrize(warRewardGroups.kills, '联盟击杀榜'),
};

function mail(
  server: ServerContext,
  board: keyof typeof prizes,
  id: number,
  rank: number,
  score: number,
): void {
  const player = playerOf(server, id);
  // Players without an account get no letter but still hold their place in the ranking, so the
  // ranks behind them do not close up.
  if (!player?.account) return;
  const standing = { rank, score, player };
  const items = prizes[board].reward(standing);
  if (items) server.other(id)?.sendMail({ ...prizes[board].letter(standing), items });
}

/** An alliance's prize goes to each member who has signed up. */
export function payBoards(server: ServerContext): void {
  // Reads the stored season instead of opening one: if nobody has opened it, there is nothing to
  // pay.
  const season = storedSeason(server);
  if (!season) return;
  // Members are mailed their alliance's rank and score, not their own. With scores of 45, 10 and
  // 0, the first two alliances are paid as ranks 1 and 2, and the third gets nothing.
  rankedArmies(season).forEach(({ members, score }, index) => {
    if (score > 0) { for (const id of members) mail(server, 'score', id, index + 1, score); }
  });
  rankedKillers(season).forEach(([id, kills], index) => mail(server, 'kills', id, index + 1, kills));
}
