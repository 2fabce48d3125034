/** One challenge: up to three rounds, its points and kills, and the record that both alliances get. */
import type { WarRecord } from '#protocol/messages/alliance/war';
import type { TeamFight } from '#protocol/messages/combatLog';
import { TEAMS } from '#rules/alliance/war';
import { refuse, type ServerContext } from '../../core/index.ts';
import { FightArchive, fightTeams } from '../../shared/duels/index.ts';
import { playerOf } from '../../shared/index.ts';
import { allianceWithId, powerOf, pushToMembers } from '../membership/index.ts';
import { type Army, defenceOf, rankOf, type Season } from './season.ts';

const ROUNDS_TO_WIN = 2;
const KEPT_FIGHTS = 40;
const points = {
  challenger: { won: 30, drawn: 15, lost: 10 },
  defender: { won: 5, drawn: 0, lost: 0 },
};

export const archive = new FightArchive<Omit<WarRecord, 'id'>, TeamFight>('allianceWar', KEPT_FIGHTS);

/**
 * The order counts: settle gives the first army the challenger's points and the second the
 * defender's.
 */
type Pair = readonly [challenger: Army, defender: Army];

function countKills(season: Season, id: number, kills: number): void {
  season.kills[id] = (season.kills[id] ?? 0) + kills;
}

/**
 * `winner` is an army's id, or 0 for a draw. A win for the challenger adds 30 and 0 to the two
 * scores, a loss 10 and 5, a draw 15 and 0. Only the challenger's opponent is cleared; one that
 * the defender has waiting stays.
 */
function settle([challenger, defender]: Pair, winner: number): void {
  const outcomeOf = ({ id }: Army) => winner === 0 ? 'drawn' : winner === id ? 'won' : 'lost';
  challenger.score += points.challenger[outcomeOf(challenger)];
  defender.score += points.defender[outcomeOf(defender)];
  challenger.fights++;
  defender.fights++;
  challenger.opponent = 0;
}

function playRounds(server: ServerContext, season: Season, pair: Pair) {
  const formations = pair.map((army) => defenceOf(server, army));
  const replyZgCombat: TeamFight['replyZgCombat'] = [];
  const winsOf = ({ id }: Army) => replyZgCombat.filter(({ winUser }) => winUser === id).length;
  // Stops once a side has its two wins, so at 2 to 0 no third round is fought.
  for (let round = 0; round < TEAMS && pair.every((army) => winsOf(army) < ROUNDS_TO_WIN); round++) {
    const [own, foe] = pair.map(({ id }, side) => ({
      teams: [formations[side][round].map((member) => member ? playerOf(server, member) : undefined)],
      winUser: id,
      leagueId: id,
    }));
    const outcome = fightTeams(server, own, foe);
    replyZgCombat.push(...outcome.replyZgCombat);
    for (const [id, kills] of Object.entries(outcome.kills)) countKills(season, Number(id), kills);
  }
  // Wins of 2 and 1 give a lead of 1 and the challenger's id; 0 and 2 give -2 and the defender's.
  // Equal wins give 0, which settle takes as a draw.
  const lead = winsOf(pair[0]) - winsOf(pair[1]);
  return { replyZgCombat, winUser: lead === 0 ? 0 : pair[lead > 0 ? 0 : 1].id };
}

/** A fight as one of its two alliances watches it. */
export function seenBy(fight: TeamFight, myLeagueId: number): TeamFight {
  const target = fight.leagueData?.find(({ leagueId }) => leagueId !== myLeagueId);
  // A copy, because both sides watch the same log and each needs its own ids on it.
  return { ...fight, myLeagueId, targetLeagueId: target?.leagueId };
}

export function fight(server: ServerContext, season: Season, pair: Pair): TeamFight {
  // Both alliances are looked up before anything changes, so a disbanded one is refused with no
  // kills or points counted.
  const alliances = pair.map(({ id }) => allianceWithId(server, id) ?? refuse('该联盟已解散'));
  // Has to be read before settle, which changes the armies in place. An army that has not fought
  // yet gets 0 as its earlier rank.
  const before = pair.map((army) => ({
    scoreBefore: army.score,
    scoreRankBefore: army.fights && rankOf(season, army),
  }));
  const rounds = playRounds(server, season, pair);
  settle(pair, rounds.winUser);

  const PKLeagueData = pair.map((army, side) => ({
    leagueId: army.id,
    name: alliances[side].name,
    headIcon: alliances[side].flag,
    ...before[side],
    scoreAfter: army.score,
    scoreRankAfter: rankOf(season, army),
  }));
  const leagueData = alliances.map((alliance, side) => ({
    ...PKLeagueData[side],
    level: alliance.level,
    power: powerOf(server, alliance),
  }));
  const record = { timestamp: server.now, winner: rounds.winUser, PKLeagueData };
  const log = { ...rounds, leagueData };
  const id = archive.add(server, pair.map((army) => army.id), record, log);
  for (const alliance of alliances)
    pushToMembers(server, alliance, 'PushLeagueWarPkDataRes', { data: { ...record, id } });
  return seenBy(log, pair[0].id);
}

/** The foes that fall to the winner and to the loser of such a fight, for each of their own fighters. */
const killsPerFighter = { won: 0.7, lost: 0.35 };

/** A fight in which no person stands: the dice decide it by the two armies' power, and no record is kept. */
export function reckon(
  server: ServerContext,
  season: Season,
  pair: Pair,
  powerOfArmy: (army: Army) => number,
): void {
  // Squaring widens the gap: powers of 200 and 100 weigh 4 to 1. One of the two is picked, so
  // there is no draw here.
  const winner = server.chance.weighted(pair, (army) => powerOfArmy(army) ** 2);
  for (const army of pair) {
    const fighters = army.teams.flat().filter(Boolean);
    // Six fighters make 5 kills for the winner (4.2 rounded up) and 3 for the loser (2.1 rounded
    // up); no fighters make none. Each kill then goes to a fighter by his place among the members,
    // with weights 1, 1/2, 1/3 and so on, so whoever is fielded has to be in army.members.
    const kills = Math.ceil(fighters.length * killsPerFighter[army === winner ? 'won' : 'lost']);
    // The keenest computer players are the first of the members.
    for (let kill = 0; kill < kills; kill++)
      countKills(season, server.chance.weighted(fighters, (id) => 1 / (1 + army.members.indexOf(id))), 1);
  }
  settle(pair, winner.id);
}
