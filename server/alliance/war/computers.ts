/** What computer presidents do: they sign up, field their members, and challenge once in each shift of the day. */
import { WAR_LEVEL } from '#rules/alliance/membership';
import { warPhase } from '#rules/alliance/war';
import type { ServerContext } from '../../core/index.ts';
import { playerOf } from '../../shared/index.ts';
import { type Alliance, alliancesOf, allianceWithId, membersOf, presidentOf } from '../membership/index.ts';
import { shiftOf } from '../membership/shifts.ts';
import { latestSeason, phaseAt, startOfChallenges } from './calendar.ts';
import { fight, reckon } from './fights.ts';
import {
  type Army,
  armyOf,
  beginSeason,
  canFight,
  opponentOf,
  raiseArmy,
  type Season,
  storedSeason,
  usualTeams,
} from './season.ts';

/** The computer members of an alliance, who sign up as soon as their president has. */
export const computersOf = (server: ServerContext, alliance: Alliance): number[] =>
  membersOf(server, alliance).filter(({ computer }) => computer).map(({ globalId }) => globalId);

export const isLedByComputer = (server: ServerContext, alliance: Alliance | undefined): boolean =>
  alliance !== undefined && presidentOf(server, alliance)?.computer !== undefined;

function signUpComputers(server: ServerContext, season: Season): void {
  for (const alliance of alliancesOf(server, 'group')) {
    if (alliance.level < WAR_LEVEL || armyOf(season, alliance) || !isLedByComputer(server, alliance))
      continue;
    const army = raiseArmy(season, alliance, computersOf(server, alliance));
    army.teams = usualTeams(server, army);
  }
}

function challenge(server: ServerContext, season: Season, rounds: number): void {
  const playersOfArmy = new Map(
    season.armies.map((army) => [army, army.members.flatMap((id) => playerOf(server, id) ?? [])]),
  );
  const hasPerson = (army: Army) => playersOfArmy.get(army)?.some(({ account }) => account);
  const powers = new Map(
    [...playersOfArmy].map(([army, players]) => [army, players.reduce((sum, { power }) => sum + power, 0)]),
  );
  const challengers = season.armies.filter((army) =>
    canFight(army) && isLedByComputer(server, allianceWithId(server, army.id))
  );
  for (let round = 0; round < rounds; round++) {
    for (const army of challengers) {
      const opponent = opponentOf(server, season, army);
      if (!opponent) return;
      if (hasPerson(army) || hasPerson(opponent)) fight(server, season, [army, opponent]);
      else reckon(server, season, [army, opponent], (one) => powers.get(one) ?? 1);
    }
  }
}

/** The latest season. When somebody first looks at it, the computer players catch up on what they have done so far. */
export function openSeason(server: ServerContext): Season {
  const stored = storedSeason(server);
  const season = stored ?? beginSeason(server);
  if (!stored || phaseAt(server.now) === warPhase.signUp) signUpComputers(server, season);
  if (!stored) {
    const period = latestSeason(server.now);
    const first = Math.max(startOfChallenges(period), server.calendar.openingTime);
    challenge(server, season, shiftOf(Math.min(server.now, period.end)) - shiftOf(first));
  }
  return season;
}

/** Lets the computer presidents challenge once. Runs at the last second of each shift. */
export function fightShift(server: ServerContext): void {
  const season = phaseAt(server.now) === warPhase.challenge && storedSeason(server);
  if (season) challenge(server, season, 1);
}
