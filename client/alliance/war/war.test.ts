/*
 * Plays the alliance war in a simulated game against a test server, mostly by tapping named nodes
 * and waiting for texts or windows. Some tests check the calendar functions or the shared `war`
 * state directly, and some change replies, swallow requests or break the connection. Further
 * players act on the server through `ask`, without a client of their own. The waits between taps
 * belong to the tests, since windows and replies need game time to arrive.
 */
import { expect, test } from 'vitest';
import { codeOf } from '#protocol/calls';
import { signUpState, warPhase } from '#rules/alliance/war';
import { alliance } from '#shared/alliance/index';
import { UI_LianmengPk } from '#shared/duels/index';
import { findScreen } from '#core/screens/UIController';
import { joinRule } from '#rules/alliance/membership';
import { ownAlliance } from '#server/alliance/membership/index';
import { loggedIn } from '#server/testPlayer';
import { breakAt, Game, loseReply, tapEntry } from '#testing';
import { enterHall, openHall, secondPlayer } from '#testing/alliance';
import { goToWar, openWar, warDays } from '#testing/allianceWar';
import { changeAnswer, standInReply } from '#testing/standIns';
import { battleTime, getSeasonBattle } from './cycle.ts';
import { checkWarRecord, ownPlace, war } from './record.ts';

/**
 * A date and time without a zone is read as local time, the same calendar that `battleTime` uses.
 */
const local = (date: string) => new Date(date).getTime() / 1000;

// The first two rows lie one second apart, on either side of the start of the challenges, and show
// that a phase includes its first second. The last row checks that the opening after December
// falls into the next year.
test.each([
  ['2025-03-03T23:59:59', warPhase.signUp, '2025-03-15'],
  ['2025-03-04T00:00:00', warPhase.challenge, '2025-03-15'],
  ['2025-02-11T00:00:00', warPhase.rest, '2025-02-15'],
  ['2025-03-15T00:00:00', warPhase.signUp, '2025-04-01'],
  ['2025-12-31T12:00:00', warPhase.rest, '2026-01-01'],
])('at %s on the device the phase is %i, and the next season opens on %s', (time, phase, next) => {
  expect(getSeasonBattle(local(time))).toBe(phase);
  expect(battleTime(local(time)).nextOpenTime).toBe(local(`${next}T00:00:00`));
});

const pick = (game: Game, slot: string, row: number) =>
  game.tap(slot).wait(0.6).tapNth('member', row).wait(0.4);
/**
 * The parent of a head is its slot, so this gives the names of the occupied slots.
 */
const filledSlots = (game: Game) => game.findAll('teams/head').map(({ parent }) => parent?.name);

test('a president signs up, and fields his teams by picking and dragging', () => {
  const game = openWar('signUp');
  game.tap('btn_camp').until(() => game.sees('未报名'));
  game.tap('btn_signUp').until(() => game.sees('今日挑战次数(5/5)')).wait(0.3);
  game.tap('btn_challenge').until(() => game.sees('未到挑战期'));

  pick(game.tap('btn_camp').wait(0.6), 'slot_0_0', 0);
  // Row 0 is the member just seated in `slot_0_0`, so the move from team 1 to team 2 has to be
  // confirmed. He leaves his old slot, and only `slot_1_0` is filled.
  pick(game, 'slot_1_0', 0).until(() => game.sees('确定把1队成员变更到2队？')).tap('btnOK').wait(0.4);
  expect(filledSlots(game)).toEqual(['slot_1_0']);
  // Two of the three teams are still empty, so the draft is not sent.
  game.tap('btn_confirm').until(() => game.sees('每队至少出战1名成员'));

  pick(pick(pick(game, 'slot_0_0', 1), 'slot_0_1', 2), 'slot_0_2', 3);
  // The drag moves a member to an empty slot of the third team. The tap on a head counts as a drop
  // on its own slot and removes that member, which leaves one in each team.
  game.drag('slot_0_1/head', 'slot_2_4').wait(0.3).tap('slot_0_2/head').wait(0.3);
  expect(filledSlots(game)).toEqual(['slot_0_0', 'slot_1_0', 'slot_2_4']);
  // Placing members from the list makes the editor ask before it closes. Declining keeps the
  // draft, which is then saved.
  game.tap('UIMyCamp/btn_cancel').tap('btnCancel').wait(0.3).tap('btn_confirm').until(() =>
    !game.find('UIMyCamp')
  );
  expect(war.myCampData?.[2][4].userId).toBeDefined();
  expect(game.find('red_camp')).toBeUndefined();
});

test('the dot of a president who has missed the sign-up goes out once the window has shown it', () => {
  const game = new Game({ account: 'stage600', now: warDays.challenge }).openPage().enter();
  expect(enterHall(game).wait(0.5).find('red_war')).toBeDefined();
  game.tap('btn_war').until(() => game.find('UILianmengBattle')).tap('UILianmengBattle/btn_back').wait(0.5);
  // The window's standing shows that the alliance did not sign up, so the war is noted as idle
  // until the next season opens.
  expect(game.find('red_war')).toBeUndefined();
  // That note is kept in the device's storage, so it outlasts the reload.
  expect(enterHall(game.reload()).wait(0.5).find('red_war')).toBeUndefined();
});

test('who joins while he plays hears of the formation, and is called to no record before there is one', () => {
  const game = new Game({ account: 'stage600', now: warDays.rest });
  secondPlayer(game).ask('ChangeLeagueIsEnter', { enterType: joinRule.open });
  tapEntry(game.openPage().enter(), 'btn_lianmeng').type('search', '桃园').tap('btn_search').wait(0.3);
  enterHall(game.tap('btn_apply').wait(0.3).tap('btnOK')).wait(0.5);
  expect([war.myCampData?.length, checkWarRecord()]).toEqual([3, false]);
});

test('the level that opens the dots of the war calls to no record before there is one', () => {
  const game = openHall({
    now: warDays.rest,
    // Below the level for the dots the records are not loaded. The experience is set just short of
    // level 5, which the sign-in reward then reaches.
    prepare: (context) => Object.assign(ownAlliance(context), { level: 4, exp: 3990 }),
  });
  expect(war.recordList).toBeUndefined();
  game.tap('btn_overview').tap('btn_signIn').acceptReward();
  // An empty list counts as looked at, because `every` holds for no records at all.
  expect([alliance.level, war.recordList, checkWarRecord()]).toEqual([5, [], false]);
});

test('a member may look into the war before his president signs up, and the dot still calls him', () => {
  const game = new Game({ account: 'stage600', now: warDays.signUp });
  const president = secondPlayer(game);
  president.ask('ChangeLeagueIsEnter', { enterType: joinRule.open });
  const { enterLeague: id } = president.ask('GetLeagueBasicsData', {});
  loggedIn(game.server, { login: '1', serverIndex: game.serverIndex }).ask('RequestJoinLeague', { id });

  enterHall(game.openPage().enter()).tap('btn_war').until(() => game.find('UILianmengBattle')).wait(0.3);
  game.tap('btn_signUp').until(() => game.sees('盟主未报名无法参入联盟战报名'));
  game.tap('btn_camp').tap('UILianmengBattle/btn_back').wait(0.5);
  // During the sign-up no idleness is noted, so a look into the window does not silence the dot.
  expect(game.find('red_war')).toBeDefined();
  president.ask('LeagueWarApply', {});
  // Opening the window again fetches the standing, which now includes the president's sign-up.
  game.tap('btn_war').until(() => game.find('UILianmengBattle')).wait(0.3);
  game.tap('btn_signUp').until(() => game.sees('报名成功'));
});

test.each([
  [signUpState.none, '盟主未报名无法参入联盟战报名', 0],
  [signUpState.signed, '报名成功', 1],
])(
  'while the server states %i for his alliance, a member who signs up is told "%s"',
  (state, tip, requests) => {
    const game = openHall({ account: 'stage2000', now: warDays.signUp });
    changeAnswer(game, 'LeagueWarRank', { leagueHasApply: state });
    const asked = standInReply(game, 'LeagueWarApply', {});
    game.tap('btn_war').until(() => game.find('UILianmengBattle')).wait(0.3).tap('btn_signUp');
    // The count of requests shows that the client itself turns the member away in the first case,
    // without asking the server.
    expect([game.wait(0.3).sees(tip), asked.length]).toEqual([true, requests]);
  },
);

test('a challenge is replayed, counted and recorded, and its record plays again', () => {
  const game = openWar('challenge', { prepare: goToWar });
  game.tap('btn_challenge').until(() => findScreen(UI_LianmengPk)?.isOpen);
  game.until(() => game.sees('点击空白区域关闭'), 600).wait(1).tapAt({ x: 370, y: 1500 });
  game.until(() => !findScreen(UI_LianmengPk)).wait(0.5);
  expect(game.sees('今日挑战次数(4/5)')).toBe(true);
  // Places count from 1, hence the subtraction. An unlisted alliance would give index -1 and fail
  // the test.
  expect(war.rankData.score?.[ownPlace('score') - 1].points).toBeGreaterThan(0);
  expect(game.find('red_record')).toBeDefined();
  game.tap('tab_kills').wait(0.5);
  expect(game.texts('ranks')).toContain('击杀数');
  expect(game.texts('ranks'), 'a killer without a name').not.toContain('主公');

  game.tap('btn_record').wait(0.5);
  expect(game.find('red_record')).toBeUndefined();
  game.tapText('回放').until(() => findScreen(UI_LianmengPk)?.isOpen);
});

test('the board of kills shows no alliance, even while its rows are on their way', () => {
  const game = openWar('challenge', { prepare: goToWar });
  expect(game.texts('ranks')).toContain('积分');
  // The rows of kills never arrive, so the board must stay empty and not keep those of the scores.
  game.network.swallow(codeOf('LeagueWarKillRank'));
  expect(game.tap('tab_kills').wait(0.5).texts('ranks')).toEqual([]);
});

test('of alliances with one name and flag, the one with the own power is marked', () => {
  openWar('challenge', { prepare: goToWar });
  const { name, headIcon, power } = alliance;
  // The first row has the right power but another picture, which rules it out. The others differ
  // in power by the whole of it and by 1, so the third is the nearest.
  const twins = [['1-2', power], [headIcon, 2 * power], [headIcon, power + 1]] as const;
  war.rankData.score = twins.map(([headIcon, power]) => ({ name, headIcon, power, points: 5 }));
  expect(ownPlace('score')).toBe(3);
});

test('a member sees the formation but cannot change it, and forgets the war with his alliance', () => {
  const game = openWar('signUp', { account: 'stage2000' }).tap('btn_signUp').wait(0.5);
  expect(game.find('red_camp')).toBeDefined();
  game.tap('btn_camp').wait(0.6);
  expect(game.find('btn_confirm')).toBeUndefined();
  game.tap('slot_0_0').until(() => game.sees('您没有权限'));
  game.tap('UIMyCamp/btn_cancel').wait(0.3);
  // Opening the formation marked it as looked at, which is all the dot of an ordinary member waits
  // for.
  expect(game.find('red_camp')).toBeUndefined();
  game.tap('UILianmengBattle/btn_back').tap('btn_overview').wait(0.5);
  game.tap('btn_exit').tap('btnOK').wait(0.5);
  // Leaving the alliance replaces the fields of `war` with those of a fresh `WarData`.
  expect(war).toMatchObject({ userHasApply: false, myCampData: undefined, recordList: undefined });
});

test('a fight that ends in an outage is on record after the reconnect, and only a new one lights the dot', () => {
  const game = openWar('challenge', { prepare: goToWar });
  const lookAtRecords = () => game.tap('btn_record').wait(0.5).tap('UILMPKRecord/btn_back').wait(0.3);
  // The records have to be loaded and seen first: only a loaded list is fetched again after a
  // reconnect, and only seen ids keep the dot dark.
  lookAtRecords();
  const known = war.recordList?.length ?? 0;
  breakAt('LeagueWarFight')(game);
  // The reconnect fetches the whole list, and the one id not seen before lights the dot.
  game.tap('btn_challenge').until(() => war.recordList?.length === known + 1, 20);
  expect(game.find('red_record')).toBeDefined();
  lookAtRecords();
  loseReply(game, () => {});
  // After this outage the list comes back with the same ids, all of them seen, so the dot stays
  // out.
  expect(game.find('red_record')).toBeUndefined();
});
