import { expect, test } from 'vitest';
import { WAR_LEVEL } from '#rules/alliance/membership';
import { CHALLENGES_A_DAY, signUpState, warPhase } from '#rules/alliance/war';
import { unlocks } from '#rules/unlocks';
import { secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../core/servers.ts';
import { loggedIn, type TestPlayer, testServer } from '../../testPlayer.ts';
import { ownAlliance } from '../membership/index.ts';
import { phaseAt, warSeasons } from './calendar.ts';

const serverIndex = preparedServers.stage600;
const at = (date: string) => Date.parse(`${date}+08:00`) / 1000;

test.each([
  ['2024-01-03T23:59:59', warPhase.signUp, '2024-01-01'],
  ['2024-01-04T00:00:00', warPhase.challenge, '2024-01-01'],
  ['2024-01-11T00:00:00', warPhase.rest, '2024-01-15'],
  ['2024-01-15T00:00:00', warPhase.signUp, '2024-01-15'],
  ['2024-12-31T12:00:00', warPhase.rest, '2025-01-01'],
])('at %s the phase is %i, and the season to fight opens on %s', (time, phase, opening) => {
  expect(phaseAt(at(time))).toBe(phase);
  expect(warSeasons(at(time), 0).start).toBe(at(`${opening}T00:00:00`));
});

/** The prepared president and a second member, on the last day of signing up, at the lowest level that may. */
function twoMembers() {
  const game = testServer();
  game.edit((context) => ownAlliance(context).level = WAR_LEVEL, { serverIndex });
  const [president, member] = ['1', '2'].map((login) => loggedIn(game, { login, serverIndex }));
  member.ask('RequestJoinLeague', { id: president.ask('GetLeagueBasicsData', {}).enterLeague });
  president.ask('ApprovalAddLeague', { id: 2, isConsent: true });
  return { game, president, member };
}

const teamsOf = (...ids: number[]) => ids.map((id) => [id, 0, 0, 0, 0, 0]);
const thirdOf = (president: TestPlayer) =>
  president.ask('LeagueWarApplyUser', {}).data.find(({ userId = 0 }) => userId > 2)?.userId ?? 0;
const scoreLetters = (player: TestPlayer) =>
  player.login().mailData.filter(({ title }) => title.startsWith('联盟积分榜'));

test('only a president signs his alliance up and fields it, with members who have signed up', () => {
  const { president, member } = twoMembers();
  expect(() => member.ask('LeagueWarApply', {})).toThrow('盟主未报名');
  president.ask('LeagueWarApply', {});
  const third = thirdOf(president);
  const field = (...ids: number[]) => president.ask('LeagueWarFormate', { data: teamsOf(...ids) });
  expect(() => field(1, 2, third)).toThrow('已报名的成员');
  member.ask('LeagueWarApply', {});
  expect(() => field(1, 1, third)).toThrow('只能上阵一次');
  expect(() => field(1, 0, third)).toThrow('每队至少');
  expect(() => member.ask('LeagueWarFormate', { data: teamsOf(1, 2, third) })).toThrow();
  field(1, 2, third);
  expect(member.heard('LeagueWarFormate').at(-1)?.data[1][0].userId).toBe(2);
  expect(() => president.ask('LeagueWarFight', {})).toThrow('不是挑战期');

  member.ask('ExitLeague', {});
  expect(president.heard('LeagueWarFormate').at(-1)?.data[1][0]).toEqual({});
});

test('a president challenges five times a day, his members can watch, and the boards pay once', () => {
  const { game, president, member } = twoMembers();
  for (const player of [president, member]) player.ask('LeagueWarApply', {});
  president.ask('LeagueWarFormate', { data: teamsOf(1, 2, thirdOf(president)) });
  game.moveClock(secondsADay);
  for (const player of [president, member]) player.login();

  const { targetLeague } = president.ask('LeagueWarRank', {});
  const first = president.ask('LeagueWarFight', {});
  expect(targetLeague?.serverIndex).not.toBe(serverIndex);
  expect(first.targetLeagueId).toBe(targetLeague?.leagueId);
  const [{ data: record }] = member.heard('PushLeagueWarPkDataRes');
  expect(member.ask('LeagueWarReplay', { id: record.id })).toEqual(first);
  expect(() => member.ask('LeagueWarFight', {})).toThrow();
  const opponents = Array.from(
    { length: CHALLENGES_A_DAY - 1 },
    () => president.ask('LeagueWarFight', {}).targetLeagueId,
  );
  expect(new Set(opponents).size).toBeGreaterThan(1);
  expect(() => president.ask('LeagueWarFight', {})).toThrow('已用完');

  for (const days of [7, 20]) {
    game.moveClock(days * secondsADay);
    expect(scoreLetters(member)).toHaveLength(1);
  }
});

test('a computer president fields a person who signs up, and challenges by himself', () => {
  const game = testServer();
  const member = loggedIn(game, { serverIndex: preparedServers.stage2000 });
  member.ask('LeagueWarApply', {});
  expect(member.heard('LeagueWarFormate')[0].data[0][0].userId).toBe(1);
  game.moveClock(secondsADay);
  member.login();
  expect(member.ask('LeagueWarRank', {}).leagueHasApply).toBe(signUpState.signed);
  expect(member.ask('LeagueWarRecords', {}).data.length).toBeGreaterThanOrEqual(2);
});

// The 14th and the 15th are the worst days: the alliance is ready just too late for that season.
test.each([8, 14, 15])(
  'who joins computer players as a server opens on day %i fights within three weeks',
  (day) => {
    const game = testServer({ now: () => Date.UTC(2024, 0, day, 4) });
    const member = loggedIn(game);
    game.edit(({ account }) => account.gkNum = unlocks.Alliance.gkNum);
    member.ask('RequestJoinLeague', { id: member.ask('RecommendLeague', {}).matchList[0].id });
    const records = () => member.ask('LeagueWarRecords', {}).data;
    for (let days = 0; days < 21 && records().length === 0; days++) {
      game.moveClock(secondsADay);
      member.login();
      const maySignUp = game.edit((context) =>
        ownAlliance(context).level >= WAR_LEVEL && phaseAt(context.now) === warPhase.signUp
      );
      if (maySignUp && !member.ask('LeagueWarRank', {}).userHasApply) member.ask('LeagueWarApply', {});
    }
    const { enterLeague: id } = member.ask('GetLeagueBasicsData', {});
    expect(member.ask('LeagueWarFormation', { id }).data[0][0].userId).toBe(1);
    expect(member.ask('LeagueWarReplay', { id: records()[0].id }).replyZgCombat.length).toBeGreaterThan(1);
  },
);
