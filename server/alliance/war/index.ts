/** The war between the alliances of a group of servers. */
import type { FormationSlot } from '#protocol/messages/alliance/war';
import { post, WAR_LEVEL } from '#rules/alliance/membership';
import { CHALLENGES_A_DAY, isComplete, signUpState, TEAM_SIZE, TEAMS, warPhase } from '#rules/alliance/war';
import { globalIdOf } from '#rules/globalIds';
import { type Context, type Feature, refuse, type ServerContext } from '../../core/index.ts';
import { playerOf } from '../../shared/index.ts';
import {
  type Alliance,
  allianceOf,
  allianceWithId,
  memberIdsOf,
  nameOf,
  ownAlliance,
  pushToMembers,
} from '../membership/index.ts';
import { shifts } from '../membership/shifts.ts';
import { killRows, payBoards, scoreRows } from './boards.ts';
import { phaseAt, warSeasons } from './calendar.ts';
import { computersOf, fightShift, isLedByComputer, openSeason } from './computers.ts';
import { archive, fight, seenBy } from './fights.ts';
import {
  type Army,
  armyOf,
  challengesUsed,
  defenceOf,
  opponentOf,
  raiseArmy,
  rankOf,
  type Season,
  stateOf,
  storedSeason,
  usualTeams,
} from './season.ts';

const refusals: Record<number, string> = {
  [signUpState.failed]: '报名失败',
  [signUpState.cancelled]: '联盟数量不足联盟战取消',
};

/**
 * An empty place (id 0) or an unknown player becomes an empty object instead of being dropped, so
 * the other slots keep their positions in the team.
 */
function slotOf(server: ServerContext, id: number): FormationSlot {
  const player = id ? playerOf(server, id) : undefined;
  return player
    ? { userId: player.id, headIcon: player.headIcon, nickName: nameOf(player), power: player.lordPower }
    : {};
}

const formationOf = (server: ServerContext, teams: number[][]) => ({
  data: teams.map((team) => team.map((id) => slotOf(server, id))),
});

/**
 * Stores the teams without checking them; LeagueWarFormate does that before it calls.
 */
function setTeams(server: ServerContext, alliance: Alliance, army: Army, teams: number[][]): void {
  army.teams = teams;
  pushToMembers(server, alliance, 'LeagueWarFormate', formationOf(server, teams));
}

/** The army that the asking president commands. */
function command(context: Context) {
  const alliance = ownAlliance(context, 'president');
  const season = openSeason(context);
  const army = armyOf(season, alliance) ?? refuse('未报名');
  const refusal = refusals[stateOf(context, season, army)];
  return refusal ? refuse(refusal) : { alliance, season, army };
}

/**
 * Undefined outside the challenge phase, for an army that is not in the signed state, and when the
 * opponent's alliance cannot be found. The opponent is asked for only once the first two are
 * settled.
 */
function targetOf(context: Context, season: Season, army: Army) {
  const mayFight = phaseAt(context.now) === warPhase.challenge
    && stateOf(context, season, army) === signUpState.signed;
  const opponent = mayFight ? opponentOf(context, season, army) : undefined;
  const alliance = opponent && allianceWithId(context, opponent.id);
  if (!opponent || !alliance) return undefined;
  const { serverIndex, name } = alliance;
  return { leagueId: opponent.id, serverIndex, name, rank: rankOf(season, opponent) };
}

/**
 * Builds a board's handler; the two boards differ only in `rows`. A member whose alliance has no
 * army still gets the board, with 0 challenges, no sign-up of his own and no target.
 */
const standingWith = <Row>(rows: (server: ServerContext, season: Season) => Row[]) => (context: Context) => {
  const alliance = ownAlliance(context);
  const season = openSeason(context);
  const army = armyOf(season, alliance);
  return {
    challengeTimes: army ? challengesUsed(context, army) : 0,
    leagueHasApply: stateOf(context, season, army),
    userHasApply: army?.members.includes(context.globalId) ?? false,
    targetLeague: army && targetOf(context, season, army),
    rank: rows(context, season),
  };
};

export const war: Feature = {
  // A season's last shift ends with it, and is fought before the boards pay.
  periods: [
    { schedule: shifts, scope: 'group', finish: fightShift },
    { schedule: warSeasons, scope: 'group', finish: payBoards },
  ],

  onAllianceLeft(server, alliance, globalId) {
    const season = storedSeason(server);
    const army = season && armyOf(season, alliance);
    if (!season || !army) return;
    // The roll comes before the teams, because usualTeams works from this army and must not find
    // the leaver in it.
    army.members = army.members.filter((id) => id !== globalId);
    // Counts the alliance's members, not the army's: an army stays even if nobody who signed up is
    // left, as long as the alliance has members.
    if (memberIdsOf(alliance).length === 0) season.armies = season.armies.filter((other) => other !== army);
    else if (army.teams.flat().includes(globalId)) {
      // A 0 takes his place, so the teams keep their size. A president who is a person gets the
      // teams with this gap; a computer's teams are drawn up anew.
      const left = army.teams.map((team) => team.map((id) => id === globalId ? 0 : id));
      setTeams(server, alliance, army, isLedByComputer(server, alliance) ? usualTeams(server, army) : left);
    }
  },

  handlers: {
    LeagueWarApply(context) {
      const alliance = ownAlliance(context);
      const season = openSeason(context);
      if (alliance.level < WAR_LEVEL) refuse(`联盟等级${WAR_LEVEL}级解锁`);
      if (phaseAt(context.now) !== warPhase.signUp) refuse('现在不是报名期（以北京时间为准）');
      const isPresident = alliance.posts[context.globalId] === post.president;
      // Only the president can start an army. It begins with just the computer members, so a
      // person who presides is not in it yet and is added by the push below, like anybody else.
      const army = armyOf(season, alliance)
        ?? (isPresident
          ? raiseArmy(season, alliance, computersOf(context, alliance))
          : refuse('盟主未报名无法参入联盟战报名'));
      if (army.members.includes(context.globalId)) refuse('您已经报名了');
      army.members.push(context.globalId);
      if (isLedByComputer(context, alliance)) setTeams(context, alliance, army, usualTeams(context, army));
      return {};
    },

    LeagueWarFormate(context, { data }) {
      const { alliance, army } = command(context);
      if (data.length !== TEAMS || data.some((team) => team.length !== TEAM_SIZE)) refuse('阵型有误');
      // The ids that come in are local to this server, while the army holds global ones. An id of
      // 0 stays 0, an empty place.
      const teams = data.map((team) =>
        team.map((id) => id && globalIdOf({ id, serverIndex: context.serverIndex }))
      );
      const fielded = teams.flat().filter(Boolean);
      // Empty places are already filtered out, so they may repeat. Members 7, 7 and 9 make a set
      // of 2 against 3 entries and are refused.
      if (new Set(fielded).size < fielded.length) refuse('每名成员只能上阵一次');
      if (!fielded.every((id) => army.members.includes(id))) refuse('只有已报名的成员才能上阵');
      if (!isComplete(teams, Boolean)) refuse('每队至少出战1名成员');
      setTeams(context, alliance, army, teams);
      return formationOf(context, teams);
    },

    // Every member's main screen asks, so nothing is refused here.
    LeagueWarFormation(context, { id, serverIndex }) {
      const alliance = id > 0
        ? allianceWithId(context, globalIdOf({ id, serverIndex: serverIndex || context.serverIndex }))
        : undefined;
      // Opening a season can sign up armies and fight their missed challenges, so it is done only
      // if a computer leads the alliance asked for. Otherwise the query just reads what is stored.
      const season = isLedByComputer(context, alliance) ? openSeason(context) : storedSeason(context);
      const army = alliance && season && armyOf(season, alliance);
      if (!army) return { data: [] };
      const isOwn = context.globalId in alliance.posts;
      if (isOwn && !army.teams.flat().some(Boolean)) return { data: [] };
      // Members see their teams as they were set, others what defenceOf makes of them.
      return formationOf(context, isOwn ? army.teams : defenceOf(context, army));
    },

    LeagueWarApplyUser(context) {
      const members = armyOf(openSeason(context), ownAlliance(context))?.members ?? [];
      // Strongest first, with empty slots counted as 0. The sort works on the new array from map,
      // so army.members keeps its order, on which the kill weights in reckon depend.
      return {
        data: members.map((id) => slotOf(context, id)).sort((one, other) =>
          (other.power ?? 0) - (one.power ?? 0)
        ),
      };
    },

    LeagueWarRank: standingWith(scoreRows),
    LeagueWarKillRank: standingWith(killRows),

    LeagueWarFight(context) {
      if (phaseAt(context.now) !== warPhase.challenge) refuse('现在不是挑战期（以北京时间为准）');
      const { season, army } = command(context);
      const used = challengesUsed(context, army);
      if (used >= CHALLENGES_A_DAY) refuse('今日挑战次数已用完');
      // Needed although LeagueWarFormate demands the same: the teams may never have been set, or a
      // member who left may have emptied one.
      if (!isComplete(army.teams, Boolean)) refuse('每队至少出战1名成员');
      army.challenges = { day: context.calendar.day, used: used + 1 };
      // The asking army has to come first in the pair, which makes it the challenger when points
      // are given.
      return fight(context, season, [army, opponentOf(context, season, army) ?? refuse('暂时没有对手')]);
    },

    LeagueWarRecords(context) {
      const alliance = allianceOf(context);
      // The global id has to match the army id under which fight files its records. Somebody
      // without an alliance gets an empty list, not a refusal.
      return { data: alliance ? archive.list(context, globalIdOf(alliance)).toReversed() : [] };
    },

    LeagueWarReplay(context, { id }) {
      const own = globalIdOf(ownAlliance(context));
      return seenBy(archive.fight(context, own, id), own);
    },
  },
};
