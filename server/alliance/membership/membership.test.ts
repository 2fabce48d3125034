/*
 * Plays the alliance features from the outside: players log in to a test server, send requests
 * with `ask`, and the tests check the replies, the refusals and the pushes that others have heard.
 * Each test builds its own game through one of two helpers, which give a president with two
 * outsiders, or with both taken in. Time passes by `moveClock`, which also lets the work due in
 * between run, such as shifts and new days. `edit` reaches into the server's state where no
 * request would do.
 */
import { expect, test } from 'vitest';
import { unionstore } from '#content/tables/alliance/membership';
import { joinRule, post } from '#rules/alliance/membership';
import { itemType, secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../core/servers.ts';
import { loggedIn, type TestPlayer, testServer } from '../../testPlayer.ts';
import { alliancesOf, ownAlliance } from './index.ts';

const serverIndex = preparedServers.stage600;

/** The prepared president, whose id is 1, and two players without an alliance. */
function threePlayers() {
  const game = testServer();
  // The tests name these players in requests by the ids 1, 2 and 3, so the order of the logins
  // matters.
  const [president, second, third] = ['1', '2', '3'].map((login) => loggedIn(game, { login, serverIndex }));
  const { enterLeague: id } = president.ask('GetLeagueBasicsData', {});
  const edit: typeof game.edit = (work) => game.edit(work, { serverIndex });
  return { game, president, second, third, id, edit };
}

function withMembers() {
  const players = threePlayers();
  const { president, second, third, id } = players;
  // Both must have applied before the president accepts, since the single approval takes only
  // those already in the queue.
  for (const player of [second, third]) player.ask('RequestJoinLeague', { id });
  president.ask('ApprovalAddLeague', { isAll: true, isConsent: true });
  return players;
}

/**
 * Asks the server anew each time, so it shows the post as it is now and not as a push announced
 * it.
 */
const postOf = (player: TestPlayer) => player.ask('GetLeagueBasicsData', {}).selfUserData.position;

test('two accounts apply, accept, promote, hand over and dismiss, and each hears of the other', () => {
  const { president, second, id } = threePlayers();
  second.ask('RequestJoinLeague', { id });
  expect(president.heard('UserApplyLeague')).toHaveLength(1);
  president.ask('ApprovalAddLeague', { id: 2, isConsent: true });
  expect(second.heard('UserEnterLeague')).toEqual([{ isConsent: true }]);

  president.ask('AppointViceChairmanLeague', { id: 2, isAppoint: true });
  president.ask('PresidentLeagueMakeOver', { id: 2 });
  // Both pushes arrive in the order of the appointments. Handing over doesn't require the vice
  // president's post; it is given first to cover both.
  expect(second.heard('AppointLeagueUser')).toEqual([{ position: post.vice }, { position: post.president }]);
  // Nobody demoted him by a request: `appoint` does it when the new president takes over.
  expect(postOf(president)).toBe(post.member);

  second.ask('KickOutLeagueUser', { id: 1 });
  expect(president.heard('ClearLeagueUser')).toHaveLength(1);
  // A fresh login reads the account, which shows that the dismissal was written there and not only
  // pushed.
  expect(president.login().leagueData.enterLeague).toBe(0);
});

test('each post has its rights, and there are two vice presidents at most', () => {
  const { president, second: vice, third: member } = withMembers();
  president.ask('AppointViceChairmanLeague', { id: 2, isAppoint: true });
  // Player 2 took the last free place, so the prepared alliance already has a vice president of
  // its own.
  expect(() => president.ask('AppointViceChairmanLeague', { id: 3, isAppoint: true })).toThrow('两名副盟主');
  expect(() => president.ask('KickOutLeagueUser', { id: 1 })).toThrow('不能操作自己');
  expect(() => president.ask('ExitLeague', {})).toThrow('盟主不能退出');
  expect(() => president.ask('DissolveLeague', {})).toThrow('尚有其他成员');

  // An empty body will do, because each handler checks the post before it reads any field of the
  // request.
  for (const call of ['LeagueRequestList', 'ApprovalAddLeague', 'ChangeLeagueIsEnter'] as const)
    expect(() => member.ask(call, {}), call).toThrow('没有权限');
  expect(vice.ask('ChangeLeagueIsEnter', { enterType: joinRule.open }).enterType).toBe(joinRule.open);
  const presidents = [
    'ChangeLeagueName',
    'ChangeLeagueNotice',
    'ChangeLeagueHeadIcon',
    'AppointViceChairmanLeague',
    'KickOutLeagueUser',
    'PresidentLeagueMakeOver',
    'DissolveLeague',
  ] as const;
  for (const call of presidents) expect(() => vice.ask(call, {}), call).toThrow('没有权限');
});

test('the join rule bars the weak or all, and an open alliance takes a player at once', () => {
  const { president, second, id } = threePlayers();
  const apply = () => second.ask('RequestJoinLeague', { id });
  president.ask('ChangeLeagueIsEnter', { enterType: joinRule.closed });
  expect(apply).toThrow('禁止任何人加入');
  // 900 million is far above a new player's power, yet still within the range the setting accepts.
  president.ask('ChangeLeagueIsEnter', { enterType: joinRule.approval, power: 9e8 });
  expect(apply).toThrow('战力达到');
  // The threshold stays as high as before, which shows that it doesn't count once the alliance is
  // open.
  president.ask('ChangeLeagueIsEnter', { enterType: joinRule.open, power: 9e8 });
  apply();
  expect(second.heard('UserEnterLeague')).toEqual([{ isConsent: true }]);
});

test('a full alliance accepts as many as it has seats for, and the others go on waiting', () => {
  const { president, second, id, edit } = threePlayers();
  second.ask('RequestJoinLeague', { id });
  // Lowering the level shrinks the capacity, so that there are fewer seats than applicants. The
  // request had to come first, while nothing barred it.
  edit((context) => ownAlliance(context).level = 1);
  expect(president.ask('ApprovalAddLeague', { isAll: true, isConsent: true }).leagueRequestData).toHaveLength(
    2,
  );
  // A request that is gone would be refused as lapsed before the seats are looked at. This message
  // therefore also proves that player 2 is still waiting.
  expect(() => president.ask('ApprovalAddLeague', { id: 2, isConsent: true })).toThrow('人数已满');
});

test('who has left waits 24 hours, and signs in no second time elsewhere', () => {
  const { game, second, id } = withMembers();
  second.ask('ExitLeague', {});
  // One minute short of the full day. The 60 seconds below bring the clock to the moment from
  // which joining is allowed.
  game.moveClock(secondsADay - 60);
  expect(() => second.ask('RequestJoinLeague', { id })).toThrow('24小时');
  expect(() => second.ask('CreateLeague', { name: '新盟', notice: '好' })).toThrow('24小时');
  game.moveClock(60);
  second.ask('CreateLeague', { name: '新盟', notice: '好' });
  second.ask('LeagueSign', {});
  // Allowed although computer players have asked to join: applicants hold no post, so the founder
  // is still the only member.
  second.ask('DissolveLeague', {});
  // The sign-in was spent in an alliance that no longer exists, but the flag in the account
  // outlives it.
  expect(second.login().leagueData.signCount).toBe(0);
  expect(second.ask('FindLeague', { name: '新盟' }).matchList).toEqual([]);
});

// Each row breaks one rule and passes those checked before it. The lengths lie just past the
// limits, 8 characters against 7 and 46 against 45, and the fourth name belongs to a prepared
// alliance.
test.each([
  ['', '好', '名称不能为空'],
  ['有 空格', '好', '特殊符号'],
  ['一二三四五六七八', '好', '最多7个字'],
  ['桃园结义', '好', '已被使用'],
  ['新盟', ' ', '公告不能为空'],
  ['新盟', '长'.repeat(46), '最多45个字'],
])('the name "%s" with the notice "%s" founds nothing', (name, notice, why) => {
  expect(() => threePlayers().second.ask('CreateLeague', { name, notice })).toThrow(why);
});

test('founding withdraws the requests elsewhere, and computer players ask to join', () => {
  const { president, second, id } = threePlayers();
  second.ask('RequestJoinLeague', { id });
  second.ask('CreateLeague', { name: '新盟', notice: '好' });
  // The president's queue no longer holds player 2, because `enrol` withdrew his request when he
  // founded his own alliance.
  expect(() => president.ask('ApprovalAddLeague', { id: 2, isConsent: true })).toThrow('已失效');
  // These are the three computer players who apply at the founding; they wait because the new
  // president is a person.
  expect(second.ask('LeagueRequestList', {}).leagueRequestData).toHaveLength(3);
});

test('a president who stays away for seven days is followed by a person who still plays', () => {
  const { game, president, second, third } = withMembers();
  // The third player leaves as well, so that the heir must be chosen by who still plays: both are
  // persons with the same post.
  for (const { connection } of [president, third]) connection.close();
  game.moveClock(6 * secondsADay);
  expect(postOf(second)).toBe(post.member);
  // That makes 7.25 days in all. The succession happens in `liveShift` at the end of a shift and
  // not the moment the seven days are up, hence the extra quarter.
  game.moveClock(1.25 * secondsADay);
  expect(second.heard('AppointLeagueUser')).toEqual([{ position: post.president }]);
  expect(postOf(loggedIn(game, { serverIndex }))).toBe(post.member);
});

test('a president who deletes his account leaves an heir', () => {
  const { president, second } = withMembers();
  president.ask('DeleteAccount', {});
  const members = second.ask('GetLeagueOverviewData', {}).leagueUserData;
  // One entry means one president, and the low id means a person. Either of the two players may be
  // the heir, since their claims differ only by power; computer members come after them even with
  // a higher post.
  expect(members.filter(({ position }) => position === post.president).map(({ id }) => id < 10)).toEqual([
    true,
  ]);
});

test('computer members raise the alliance day by day, and nobody is ever in two', () => {
  const { game, president, edit } = threePlayers();
  // With an open alliance, the computer players drawn in by each shift become members at once
  // instead of filling the queue.
  president.ask('ChangeLeagueIsEnter', { enterType: joinRule.open });
  game.moveClock(5 * secondsADay);
  const { level, peopleNum, peopleMaxNum } = president.ask('GetLeagueOverviewData', {});
  expect(level).toBeGreaterThan(5);
  expect(peopleNum).toBeGreaterThan(14);
  // Computer players stop joining while two seats are still free, so the alliance doesn't fill up
  // by itself.
  expect(peopleNum).toBeLessThan(peopleMaxNum);
  const members = edit((context) => alliancesOf(context, 'group').flatMap(({ posts }) => Object.keys(posts)));
  // A set drops duplicates, so the sizes agree only if no global id holds a post in two alliances
  // of the group.
  expect(new Set(members).size).toBe(members.length);
});

test('the shop sells each of its goods up to a quota that comes back on Monday', () => {
  const { game, president, edit } = threePlayers();
  // Enough coins that a refusal further down comes from the quota and not from the price.
  edit((context) => context.grant([[itemType.leagueCoin, 1e4]]));
  for (const { id } of unionstore) expect(president.ask('BuyLeagueShopData', { id }).award).not.toEqual({});
  // Item 6 was bought once in the round above; four more make five, which is its whole quota.
  for (let bought = 1; bought < 5; bought++) president.ask('BuyLeagueShopData', { id: 6 });
  // Four days later it is still the same week, so the new days in between have not cleared the
  // count. The fifth day starts a new week.
  game.moveClock(4 * secondsADay);
  expect(() => president.ask('BuyLeagueShopData', { id: 6 })).toThrow('售罄');
  game.moveClock(secondsADay);
  // Index 5 belongs to the item with the id 6, as the list follows the table's rows.
  expect(president.ask('GetLeagueShopData', {}).shopData[5]).toBe(5);
});
