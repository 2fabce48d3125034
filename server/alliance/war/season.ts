/** A season as it is stored: who has signed up, their formations, scores and kills. All ids are global. */
import { isComplete, signUpState, TEAM_SIZE, TEAMS, warPhase } from '#rules/alliance/war';
import { globalIdOf, serverOfId } from '#rules/globalIds';
import { type ServerContext, SharedTable } from '../../core/index.ts';
import { playerOf } from '../../shared/index.ts';
import type { Alliance } from '../membership/index.ts';
import { latestSeason, phaseAt } from './calendar.ts';

/** One alliance's part in a season. */
export interface Army {
  id: number;
  /** The members who have signed up. */
  members: number[];
  /** The members in each team's slots, where 0 is an empty one. */
  teams: number[][];
  score: number;
  /** How many fights the army has been in, on either side. */
  fights: number;
  challenges: { day: number; used: number };
  /** The army that this one challenges next; 0 while none is chosen. */
  opponent: number;
}

export interface Season {
  index: number;
  armies: Army[];
  kills: Record<number, number>;
}

const LEAST_MEMBERS = TEAMS;
const LEAST_ARMIES = 2;
/** An opponent is drawn from so many armies, which are the nearest in score. */
const NEAREST = 4;

const seasons = new SharedTable<Season>('allianceWar', 'group');

/** The latest season; nothing while nobody of the group has looked at it. */
export function storedSeason(server: ServerContext): Season | undefined {
  const season = seasons.get(server, 'latest');
  return season?.index === latestSeason(server.now).index ? season : undefined;
}

export function beginSeason(server: ServerContext): Season {
  const season = { index: latestSeason(server.now).index, armies: [], kills: {} };
  seasons.set(server, 'latest', season);
  return season;
}

const emptyTeams = (): number[][] => Array.from({ length: TEAMS }, () => Array<number>(TEAM_SIZE).fill(0));

const armyWithId = (season: Season, id: number): Army | undefined =>
  season.armies.find((army) => army.id === id);
export const armyOf = (season: Season, alliance: Alliance): Army | undefined =>
  armyWithId(season, globalIdOf(alliance));

export function raiseArmy(season: Season, alliance: Alliance, members: number[]): Army {
  const army = {
    id: globalIdOf(alliance),
    members,
    teams: emptyTeams(),
    score: 0,
    fights: 0,
    challenges: { day: 0, used: 0 },
    opponent: 0,
  };
  season.armies.push(army);
  return army;
}

/** Deals the members out to the teams: people before computer players, and the strongest first. */
export function usualTeams(server: ServerContext, { members }: Army): number[][] {
  const teams = emptyTeams();
  members.flatMap((id) => playerOf(server, id) ?? [])
    .sort((one, other) => Number(!one.account) - Number(!other.account) || other.power - one.power)
    .slice(0, TEAMS * TEAM_SIZE)
    .forEach(({ globalId }, place) => teams[place % TEAMS][Math.floor(place / TEAMS)] = globalId);
  return teams;
}

/** The teams with which an army defends itself. It does so also when its president has left a team empty. */
export const defenceOf = (server: ServerContext, army: Army): number[][] =>
  isComplete(army.teams, Boolean) ? army.teams : usualTeams(server, army);

export const canFight = ({ members }: Army): boolean => members.length >= LEAST_MEMBERS;

/** The armies on the board, the best first. One that has scored keeps its place when its members leave. */
export const rankedArmies = ({ armies }: Season): Army[] =>
  armies.filter((army) => canFight(army) || army.score > 0).sort((one, other) => other.score - one.score);

export const rankOf = (season: Season, army: Army): number => rankedArmies(season).indexOf(army) + 1;

/** Players' ids with their kills, the best first. */
export const rankedKillers = ({ kills }: Season): [id: number, kills: number][] =>
  Object.entries(kills).map(([id, count]): [number, number] => [Number(id), count])
    .filter(([, count]) => count > 0).sort((one, other) => other[1] - one[1]);

export function stateOf(server: ServerContext, season: Season, army: Army | undefined): number {
  if (!army) return signUpState.none;
  if (phaseAt(server.now) === warPhase.signUp) return signUpState.signed;
  if (!canFight(army)) return signUpState.failed;
  return season.armies.filter(canFight).length < LEAST_ARMIES ? signUpState.cancelled : signUpState.signed;
}

export const challengesUsed = ({ calendar }: ServerContext, { challenges }: Army): number =>
  challenges.day === calendar.day ? challenges.used : 0;

/** Whom the army challenges next. The choice stays until the two have fought, and prefers another server's army. */
export function opponentOf(server: ServerContext, season: Season, army: Army): Army | undefined {
  const others = season.armies.filter((other) => other !== army && canFight(other));
  const chosen = others.find(({ id }) => id === army.opponent);
  if (chosen || others.length === 0) return chosen;
  const abroad = others.filter(({ id }) => serverOfId(id) !== serverOfId(army.id));
  const gap = ({ score }: Army) => Math.abs(score - army.score);
  const nearest = server.chance.shuffle(abroad.length > 0 ? abroad : others).sort((one, other) =>
    gap(one) - gap(other)
  );
  const opponent = server.chance.pick(nearest.slice(0, NEAREST));
  army.opponent = opponent.id;
  return opponent;
}
