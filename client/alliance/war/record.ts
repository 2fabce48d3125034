/** The player's view of the alliance war, and its red dots. */
import { G, type GameEvents } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnly, defineFeature } from '#core/PDA';
import { session } from '#core/session';
import { getServerData, setServerData } from '#core/util/storage';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import type { FormationSlot, TargetLeague, WarRecord } from '#protocol/messages/alliance/war';
import { CHALLENGES_A_DAY, isComplete, signUpState, TEAM_SIZE, TEAMS, warPhase } from '#rules/alliance/war';
import { alliance } from '#shared/alliance/index';
import { battleTime, getSeasonBattle } from './cycle.ts';

declare module '#core/PDA' {
  interface Features {
    LianmengWar: WarData;
  }
}

declare module '#core/events' {
  interface GameEvents {
    userHasApply_change: void;
    myCampData_change: void;
    challengeTimes_change: void;
    recordList_change: void;
  }
}

export type Formation = FormationSlot[][];
export type WarBoard = 'score' | 'kills';

/** An alliance with its score, or a player with his kills. */
export interface WarRankRow {
  name: string;
  headIcon: string;
  /** Only an alliance has it. */
  power?: number;
  points: number;
}

/** The alliance level from which the war's red dots shine. */
const DOT_LEVEL = 5;

class WarData {
  leagueHasApply: number = signUpState.none;
  userHasApply = false;
  /** Challenges used today. */
  challengeTimes = 0;
  targetLeague: TargetLeague | undefined = undefined;
  rankData: Partial<Record<WarBoard, WarRankRow[]>> = {};
  /** The own alliance's formation and its past fights, each with whether it was looked at since it changed. */
  myCampData: Formation | undefined = undefined;
  isExamineCampData = false;
  recordList: WarRecord[] | undefined = undefined;
  isExamineRecord = false;
}

export const war = defineFeature('LianmengWar', () => new WarData());

// The war's window fetches the standing whenever it opens.
clientOnly(war, ...Object.keys(new WarData()));

export const warEvents = [
  'userHasApply_change',
  'myCampData_change',
  'challengeTimes_change',
  'recordList_change',
] as const satisfies (keyof GameEvents)[];

function take(fields: Partial<WarData>, ...events: typeof warEvents[number][]): void {
  Object.assign(war, fields);
  for (const event of events) G.event.emit(event);
}

export const hasFullTeams = (formation: Formation): boolean => isComplete(formation, ({ userId }) => userId);
export const challengesLeft = (): number => Math.max(0, CHALLENGES_A_DAY - war.challengeTimes);

/**
 * The place on a board of the player, or of his alliance: from 1, or 0 if it isn't listed. The rows have no ids: of
 * two with one name, the picture tells them apart, and then the power.
 */
export function ownPlace(board: WarBoard): number {
  const rows = war.rankData[board] ?? [];
  const { nickname, headIcon } = g_DataMgr.pinfo;
  const own = board === 'score' ? alliance : { name: nickname, headIcon, power: 0 };
  const differences = ({ headIcon, power = 0 }: WarRankRow) =>
    headIcon === own.headIcon ? Math.abs(power - own.power) : Infinity;
  const [row] = rows.filter(({ name }) => name === own.name).toSorted((one, other) =>
    differences(one) - differences(other)
  );
  return row ? rows.indexOf(row) + 1 : 0;
}

export const examineCampData = (): void => take({ isExamineCampData: true }, 'myCampData_change');
export const examineRecord = (): void => take({ isExamineRecord: true }, 'recordList_change');

/** A formation with all slots of all teams: an alliance that has never saved one has none. */
export const completeFormation = (data: Formation): Formation =>
  Array.from(
    { length: TEAMS },
    (_, team) => Array.from({ length: TEAM_SIZE }, (_, place) => data[team]?.[place] ?? {}),
  );

const ownAlliance = () => ({ id: alliance.enterLeague, serverIndex: session.serverIndex });

export function fetchFormation(done: (formation: Formation) => void, failed?: () => void): void {
  refresh('LeagueWarFormation', ownAlliance(), ({ data }) => done(completeFormation(data)), failed);
}

/** Fetches the past fights. They are fetched once, grow by the pushes, and are fetched anew after an outage. */
export function loadRecords(done: () => void, failed?: () => void): void {
  if (war.recordList) done();
  else refresh('LeagueWarRecords', {}, done, failed);
}

const hasDots = () => alliance.isMember() && alliance.level >= DOT_LEVEL;

export function loadForRed(done: () => void): void {
  const next = () => hasDots() ? loadRecords(done, done) : done();
  fetchFormation(next, next);
}

/** The device keeps under this key until when nothing of the war waits for the player, as its window has shown. */
const IDLE = 'allianceWarIdle';
const isIdle = () => G.time < Number(getServerData(IDLE) ?? 0);

/** Who has missed the sign-up waits for the next season. Until it is over, there is always time to sign up. */
function noteIdleness(leagueHasApply: number): void {
  const hasMissedIt = getSeasonBattle() !== warPhase.signUp && leagueHasApply !== signUpState.signed;
  setServerData(IDLE, hasMissedIt ? battleTime().nextOpenTime : 0);
}

export function checkCamp(): boolean {
  if (isIdle() || !hasDots() || !alliance.selfUserData || !war.myCampData) return false;
  return alliance.isPresident() ? war.userHasApply && !hasFullTeams(war.myCampData) : !war.isExamineCampData;
}

export function checkWarApplyFight(): boolean {
  const calls = {
    [warPhase.signUp]: !war.userHasApply,
    [warPhase.challenge]: alliance.isPresident() && challengesLeft() > 0,
    [warPhase.rest]: false,
  };
  return !isIdle() && hasDots() && calls[getSeasonBattle()];
}

export const checkWarRecord = (): boolean =>
  hasDots() && alliance.selfUserData !== undefined && !war.isExamineRecord;

function forgetWar(): void {
  setServerData(IDLE, 0);
  take(new WarData(), ...warEvents);
}
onLogin((_login, isReconnect) => {
  if (!isReconnect) G.event.on('allianceLeft', forgetWar);
  else if (war.recordList && alliance.isMember()) refresh('LeagueWarRecords');
});

G_onMessage.on('DailyUpdate', () => take({ challengeTimes: 0 }, 'challengeTimes_change'));

function takeStanding(
  { challengeTimes, leagueHasApply, userHasApply, targetLeague }: Omit<ReplyOf<'LeagueWarRank'>, 'rank'>,
  ranks: WarData['rankData'],
): void {
  const standing = { challengeTimes, leagueHasApply, userHasApply, targetLeague };
  noteIdleness(leagueHasApply);
  take(
    { ...standing, rankData: { ...war.rankData, ...ranks } },
    'userHasApply_change',
    'challengeTimes_change',
    'myCampData_change',
  );
}

G_onMessage.on('LeagueWarRank', (reply) => {
  takeStanding(reply, { score: reply.rank.map(({ score, ...row }) => ({ ...row, points: score })) });
});
G_onMessage.on('LeagueWarKillRank', (reply) => {
  const kills = reply.rank.map(({ headIcon, name, nikeName, killNum }) => (
    { headIcon, name: name || nikeName, points: killNum }
  ));
  takeStanding(reply, { kills });
});

G_onMessage.on('LeagueWarApply', () => {
  const leagueHasApply = alliance.isPresident() ? signUpState.signed : war.leagueHasApply;
  take({ userHasApply: true, leagueHasApply }, 'userHasApply_change', 'myCampData_change');
});

G_onMessage.on('LeagueWarFormate', ({ data }) => {
  setServerData(IDLE, 0);
  take({ myCampData: completeFormation(data), isExamineCampData: false }, 'myCampData_change');
});
G_onMessage.on('LeagueWarFormation', ({ data }, asked) => {
  const own = ownAlliance();
  if (asked.id === own.id && asked.serverIndex === own.serverIndex) {
    take({ myCampData: completeFormation(data), isExamineCampData: hasFullTeams(data) }, 'myCampData_change');
  }
});

G_onMessage.on(
  'LeagueWarFight',
  () => take({ challengeTimes: war.challengeTimes + 1 }, 'challengeTimes_change'),
);
G_onMessage.on('LeagueWarRecords', ({ data }) => {
  const seen = war.isExamineRecord ? war.recordList ?? [] : [];
  const isExamineRecord = data.every(({ id }) => seen.some((record) => record.id === id));
  take({ recordList: data, isExamineRecord }, 'recordList_change');
});
G_onMessage.on('PushLeagueWarPkDataRes', ({ data }) => {
  if (war.recordList)
    take({ recordList: [...war.recordList, data], isExamineRecord: false }, 'recordList_change');
});
