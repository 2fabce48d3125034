/** The player's view of the alliance war, and its red dots. */
import { G, type GameEvents } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { session } from '#core/session';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import type { FormationSlot, TargetLeague, WarRankRow, WarRecord } from '#protocol/messages/alliance/war';
import { CHALLENGES_A_DAY, isComplete, signUpState, warPhase } from '#rules/alliance/war';
import { alliance } from '#shared/alliance/index';
import { getSeasonBattle } from './cycle.ts';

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

/** The alliance level from which the war's red dots shine. */
const DOT_LEVEL = 5;

class WarData {
  leagueHasApply: number = signUpState.none;
  userHasApply = false;
  /** Challenges used today. */
  challengeTimes = 0;
  targetLeague: TargetLeague | undefined = undefined;
  rankData: Partial<Record<WarBoard, WarRankRow[]>> = {};
  /** The own formation and the past fights, each with whether it was looked at since it changed. */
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

export const examineCampData = (): void => take({ isExamineCampData: true }, 'myCampData_change');
export const examineRecord = (): void => take({ isExamineRecord: true }, 'recordList_change');

export function fetchFormation(done: (formation: Formation) => void, failed?: () => void): void {
  const own = { id: alliance.enterLeague, serverIndex: session.gameServerId };
  request('LeagueWarFormation', own, ({ data }) => done(data), failed);
}

/** They are fetched once, and then grow by the pushes. */
export function loadRecords(done: () => void, failed?: () => void): void {
  if (war.recordList) done();
  else request('LeagueWarRecords', {}, done, failed);
}

const hasDots = () => alliance.isMember() && alliance.level >= DOT_LEVEL;

export function loadForRed(done: () => void): void {
  const next = () => hasDots() ? loadRecords(done, done) : done();
  fetchFormation(next, next);
}

export function checkCamp(): boolean {
  if (!hasDots() || !alliance.selfUserData || !war.myCampData) return false;
  return alliance.isPresident() ? war.userHasApply && !hasFullTeams(war.myCampData) : !war.isExamineCampData;
}

export function checkWarApplyFight(): boolean {
  const calls = {
    [warPhase.signUp]: !war.userHasApply,
    [warPhase.challenge]: alliance.isPresident() && challengesLeft() > 0,
    [warPhase.rest]: false,
  };
  return hasDots() && calls[getSeasonBattle()];
}

export const checkWarRecord = (): boolean =>
  hasDots() && alliance.selfUserData !== undefined && !war.isExamineRecord;

const forgetWar = () => take(new WarData(), ...warEvents);
onLogin((_login, isReconnect) => isReconnect || G.event.on('allianceLeft', forgetWar));

G_onMessage.on('DailyUpdate', () => take({ challengeTimes: 0 }, 'challengeTimes_change'));

for (const [call, board] of [['LeagueWarRank', 'score'], ['LeagueWarKillRank', 'kills']] as const) {
  G_onMessage.on(call, ({ rank, targetLeague, ...standing }) => {
    const rankData = { ...war.rankData, [board]: rank };
    take(
      { ...standing, targetLeague, rankData },
      'userHasApply_change',
      'challengeTimes_change',
      'myCampData_change',
    );
  });
}

G_onMessage.on('LeagueWarApply', () => {
  const leagueHasApply = alliance.isPresident() ? signUpState.signed : war.leagueHasApply;
  take({ userHasApply: true, leagueHasApply }, 'userHasApply_change', 'myCampData_change');
});

G_onMessage.on(
  'LeagueWarFormate',
  ({ data }) => take({ myCampData: data, isExamineCampData: false }, 'myCampData_change'),
);
G_onMessage.on('LeagueWarFormation', ({ data }, asked) => {
  if (asked.id === alliance.enterLeague)
    take({ myCampData: data, isExamineCampData: hasFullTeams(data) }, 'myCampData_change');
});

G_onMessage.on(
  'LeagueWarFight',
  () => take({ challengeTimes: war.challengeTimes + 1 }, 'challengeTimes_change'),
);
G_onMessage.on(
  'LeagueWarRecords',
  ({ data }) => take({ recordList: data, isExamineRecord: data.length === 0 }, 'recordList_change'),
);
G_onMessage.on('PushLeagueWarPkDataRes', ({ data }) => {
  if (war.recordList)
    take({ recordList: [...war.recordList, data], isExamineRecord: false }, 'recordList_change');
});
