/*
 * Plays the alliance windows from end to end: a simulated client taps and types against a server
 * in the same process, and the tests compare what is on screen, what the client holds and what the
 * server has stored. A second account, driven by `ask`, acts as the other player. Several tests
 * lose replies, swallow pushes, add latency or move the clock, to show that windows close or catch
 * up by themselves. Most steps wait with `until`, since answers take game time to arrive.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { codeOf } from '#protocol/calls';
import { post } from '#rules/alliance/membership';
import { ownAlliance } from '#server/alliance/membership/index';
import { itemType, secondsADay } from '#server/core/index';
import { alliance, type HallDoor, hallDoors } from '#shared/alliance/index';
import { controller, Game, loseReply, startGame, tapEntry } from '#testing';
import { enterHall, openHall, secondPlayer } from '#testing/alliance';
import { changeAnswer } from '#testing/standIns';

/**
 * The short wait lets closing windows go before the names are read; an empty list means that none
 * is open.
 */
const windows = (game: Game) => game.wait(0.3).get('layerNode').children.map(({ name }) => name);
const hasDot = (game: Game) => game.wait(0.3).get('btn_lianmeng').find('red')?.active;

/** The client's player comes second to the prepared president's server, and applies to his alliance. */
function applyToPresident() {
  // The second account is attached before the client enters. The client's own player is the one
  // with id 2 in the president's calls.
  const game = new Game({ account: 'stage600' });
  const president = secondPlayer(game);
  tapEntry(game.openPage().enter(), 'btn_lianmeng').type('search', '桃园').tap('btn_search').wait(0.3);
  return { game: game.tap('btn_apply').wait(0.3), president };
}

function acceptedByPresident() {
  const players = applyToPresident();
  players.president.ask('ApprovalAddLeague', { id: 2, isConsent: true });
  // The news of the acceptance has to be confirmed before the hall can be entered.
  enterHall(players.game.tap('btnOK'));
  return players;
}

test('an applicant is accepted, promoted and removed by another account, and sees each at once', () => {
  const { game, president } = applyToPresident();
  president.ask('ApprovalAddLeague', { id: 2, isConsent: true });
  game.until(() => game.sees('您的联盟申请已通过，进入联盟进行查看。')).tap('btnOK');
  // The joining window must have gone too, and not only the message on top of it.
  expect(windows(game)).toEqual([]);
  expect(hasDot(game)).toBe(true);

  enterHall(game).tap('btn_overview').until(() => game.find('btn_exit'));
  expect(game.find('tab_applications')).toBeUndefined();
  president.ask('AppointViceChairmanLeague', { id: 2, isAppoint: true });
  // Promotion alone brings the applications tab: `drawTabs` follows the position and shows the tab
  // to officers. Management stays hidden, as it asks for the president.
  game.until(() => game.find('red_applications')).tap('tab_applications').until(() =>
    game.find('btn_accept')
  );
  expect(game.find('tab_management')).toBeUndefined();
  president.ask('AppointViceChairmanLeague', { id: 2, isAppoint: false });
  // The demotion comes while the applications page is open. That page is no longer allowed, so the
  // window turns to the overview at once, where the exit button is.
  game.until(() => game.find('btn_exit'));

  president.ask('KickOutLeagueUser', { id: 2 });
  game.until(() => game.sees('您已经被请离桃园结义联盟')).tap('btnOK');
  expect(windows(game)).toEqual([]);
  // The client's own copy must be emptied as well, or the next alliance would start with remains
  // of this one.
  expect(alliance).toMatchObject({ enterLeague: 0, level: 0, leagueRequestData: [] });
  expect(controller().running).toBe(true);
});

test('a new name, notice and flag are there after a lost reply, and the name is paid once', () => {
  const game = openHall().tap('btn_overview');
  const jade = g_DataMgr.pinfo.yxCoin;
  // Both editors must close without their reply, by noticing that the alliance now has the text
  // they asked for.
  for (const [door, editor] of [['btn_rename', 'UILianmengRename'], ['btn_notice', 'UILianmengRenotice']]) {
    game.tap(door).type(`${editor}/box`, '大风歌');
    loseReply(game, () => game.tap('btn_change'));
    expect([game.find(editor), game.sees('大风歌', 'overview')]).toEqual([undefined, true]);
  }
  // Client and server must agree on one payment of 1000: the rename is charged once and the notice
  // costs nothing.
  expect([g_DataMgr.pinfo.yxCoin, game.account.items[itemType.yxCoin]]).toEqual([jade - 1000, jade - 1000]);

  game.tap('tab_management').tap('tab_emblem').wait(0.3).tapNth('part', 1);
  loseReply(game, () => game.tap('btn_flag'));
  // Exactly one part may carry the active mark, and it must be the one tapped before the reply was
  // lost.
  expect(game.findAll('part').filter((part) => part.find('current')?.active).map((part) => game.texts(part)))
    .toEqual([['太极']]);
});

test.each(
  [
    ['btn_rename', 'UILianmengRename', 'ChangeLeagueName', { name: '大**' }, '改名成功'],
    ['btn_notice', 'UILianmengRenotice', 'ChangeLeagueNotice', { notice: '大**' }, '修改公告成功'],
  ] as const,
)('the editor of %s closes though the server has changed the text', (door, editor, call, reply, tip) => {
  const game = openHall().tap('btn_overview');
  // The reply holds a text other than the one typed. The editor still closes, because `succeed`
  // runs on the reply without comparing texts.
  changeAnswer(game, call, reply);
  game.tap(door).type(`${editor}/box`, '大风歌').tap('btn_change').until(() => game.sees(tip)).wait(0.3);
  expect([game.find(editor), game.sees('大**', 'overview')]).toEqual([undefined, true]);
});

test('an alliance is not renamed twice when the server has changed the name, and its reply was lost', () => {
  const game = openHall().tap('btn_overview').tap('btn_rename').type('UILianmengRename/box', '大风歌');
  loseReply(game, () => {
    // The server's name becomes neither the one asked for nor the former one. With the reply lost,
    // the editor can only tell from the name having changed at all that its request went through.
    game.tap('btn_change').edit((context) => ownAlliance(context).name = '大**');
  });
  expect([game.find('UILianmengRename'), game.sees('大**', 'overview')]).toEqual([undefined, true]);
});

test('a removal that the client missed closes the hall after the reconnect', () => {
  const { game, president } = acceptedByPresident();
  // What the client loses here is the notice of its own removal, so it can learn of it only after
  // reconnecting.
  loseReply(game, () => president.ask('KickOutLeagueUser', { id: 2 }));
  expect(windows(game)).toEqual([]);
});

test('a president accepts another account, and hands over to him', () => {
  // Starting without applicants makes the later `btn_accept` certain to belong to the second
  // account.
  const game = openHall({ prepare: (context) => ownAlliance(context).applicants = [] });
  const second = secondPlayer(game);
  // An entity in the name shows whether the row and the question print it as typed; read as markup
  // it would turn into a<b.
  const name = 'a&lt;b';
  second.ask('SetUserInfo', { Name: name });
  game.tap('btn_overview').tap('tab_applications').until(() => game.sees('暂无申请'));
  second.ask('RequestJoinLeague', { id: alliance.enterLeague });
  game.tap('btn_accept').until(() => game.sees('暂无申请'));

  // Appointing with nobody chosen must only ask for a choice; the member and the post are picked
  // afterwards.
  game.tap('tab_management').tap('btn_appoint').until(() => game.sees('请选择一位成员'));
  const row = game.findAll('managedMember').find((cell) => game.sees(name, cell))!;
  game.tap(row.nameMap().post_president).tap('btn_appoint');
  // The exit button is hidden from a president, so its appearance shows that the office has passed
  // on.
  game.until(() => game.sees(`是否确认转让盟主给${name}`)).tap('btnOK').until(() => game.find('btn_exit'));
  expect(game.find('tab_management')).toBeUndefined();
  expect(second.heard('AppointLeagueUser')).toEqual([{ position: post.president }]);
});

test('a player founds an alliance, which closes the window, and dissolves it', () => {
  const game = tapEntry(startGame({ account: 'stage150' }), 'btn_lianmeng').tap('tab_create');
  const jade = g_DataMgr.pinfo.yxCoin;
  // The first name is refused for its comma. The second is valid and fills the counter at 7/7, so
  // the complaint moves on to the missing notice.
  expect(game.type('nameBox', '打鸡，盟').tap('btn_create').sees('联盟名不能使用表情')).toBe(true);
  expect(game.type('nameBox', '桃园三人打鸡盟').wait(0.3).tap('btn_create').sees('联盟公告不能为空。')).toBe(
    true,
  );
  expect(game.sees('7/7')).toBe(true);
  game.type('noticeBox', '来').wait(0.3).tap('btn_create').until(() => game.sees('创建成功'));
  expect(g_DataMgr.pinfo.yxCoin).toBe(jade - 500);

  expect(windows(game)).toEqual([]);
  // The founder is the only member, so dissolving leads to the question and not to the tip about
  // other members.
  enterHall(game).tap('btn_overview').tap('btn_dissolve').tap('btnOK');
  expect(windows(game)).toEqual([]);
  expect(game.account.alliance.id).toBe(0);
});

test('a president changes name, notice, flag and join rule', () => {
  const game = openHall().tap('btn_overview');
  game.tap('btn_rename').type('box', '新名').tap('btn_change').until(() => game.sees('改名成功'));
  // Nothing is typed before the change, so an empty notice is saved, as expected further down.
  game.tap('btn_notice').tap('btn_change').until(() => game.sees('修改公告成功'));
  // A fraction is refused before the whole number 5000 is tried.
  game.tap('tab_management').type('minPower', '3.5').tap('btn_threshold').until(() =>
    game.sees('请输入正整数')
  );
  game.type('minPower', '5000').wait(0.3).tap('btn_threshold').wait(0.3).tap('btn_right');
  game.until(() => game.sees('允许任何人加入')).tap('tab_emblem').tapText('朱雀').tap('btn_flag').wait(0.3);
  // `edit` is used here only to read: it hands back what `ownAlliance` returns, which is the
  // server's record.
  expect(game.edit(ownAlliance)).toMatchObject({
    name: '新名',
    notice: '',
    flag: '1-5',
    joinRule: 3,
    minPower: 5000,
  });
  // The hall beneath the window must have taken over the new name too.
  expect(game.texts('UILianmengHall/leagueName')).toEqual(['新名']);
  expect(g_DataMgr.pinfo.yxCoin).toBe(game.account.items[itemType.yxCoin]);
});

test('a sign-in that raises the level shows the experience within the new one, and comes back at midnight', () => {
  const game = openHall({ prepare: (context) => ownAlliance(context).exp = 4990 });
  game.tap('btn_overview').tap('btn_signIn').acceptReward();
  // The bar starts afresh after the level is raised: from 4990 the sign-in leads to 40 of 6000,
  // not to a sum above 4990.
  game.until(() => game.sees('40/6000'));
  expect(game.texts('overview')).toEqual(expect.arrayContaining(['6级', '14/25']));
  expect(game.find('red_signIn')).toBeUndefined();
  // A whole day is added, so midnight is passed whatever the time at the start.
  game.server.moveClock(secondsADay);
  game.until(() => game.find('red_signIn'));
});

test('a tap in the shop buys one, and a new week refills the open stall', () => {
  const game = openHall().tapText('联盟商店').wait(0.5);
  const medals = g_DataMgr.pinfo.leagueCoin;
  // The offer is found by its text, so the test doesn't depend on its place in the shop.
  game.tap(game.findAll('offer').find((offer) => game.sees('皮肤币', offer))!.nameMap().btn_buy)
    .acceptReward();
  expect(game.sees('限购（49/50）')).toBe(true);
  expect(g_DataMgr.pinfo.leagueCoin).toBe(medals - 60);
  // Seven days reach into the next week from any weekday; the shop stays open meanwhile and must
  // refill by itself.
  game.server.moveClock(7 * secondsADay);
  game.until(() => game.sees('限购（50/50）'));
});

test('the shop is renewed on Monday also by a server that announces no new day', () => {
  // Fifteen seconds before Monday begins at UTC+8, where 15:59:45 UTC is 23:59:45. The limit of 20
  // below therefore leaves five seconds after midnight.
  const now = Date.UTC(2026, 4, 3, 15, 59, 45);
  // With 20 already bought of 50, the offer must first show 30 left.
  const game = openHall({ now, prepare: ({ account }) => account.alliance.bought = { 4: 20 } });
  game.network.swallow(codeOf('DailyUpdate'));
  game.tapText('联盟商店').until(() => game.sees('限购（30/50）')).until(
    () => game.sees('限购（50/50）'),
    20,
  );
  // 168 hours are seven full days, so the countdown has started again for the new week.
  expect(game.texts('UILianmengShop/time').join()).toContain('168:00:00');
});

test('a lost first reply leaves no hidden window and no pause', () => {
  const game = startGame({ account: 'stage600' }).wait(1);
  loseReply(game, () => tapEntry(game, 'btn_lianmeng'));
  expect(windows(game)).toEqual([]);
  expect(controller().running).toBe(true);

  // Only the history reply is swallowed. The window has never shown a page by then, so `giveUp`
  // hides it and the hall alone is left.
  enterHall(game).network.swallow(codeOf('GetLeagueHistoryData'));
  game.tap('btn_history').wait(15);
  expect(windows(game)).toEqual(['UILianmengHall']);
});

test('the hall locks the war below level 3, and shows the last three lines of the chat, shortened', () => {
  // Four lines for a place that shows three, so the first must drop out. The text of eight
  // characters stays whole, while the one of nine is cut to eight and gets dots.
  const lines = ['一', '二', '正好八个字的一句', '足足九个字的一句话'].map((historyData) => ({
    id: 7,
    nikeName: '',
    historyData,
  }));
  const openWar = vi.fn();
  const doors = new Map<string, HallDoor>([
    ['war', { open: openWar }],
    ['chat', { open() {}, lines: () => lines }],
  ]);
  const lookUp = vi.spyOn(hallDoors, 'get').mockImplementation((name) => doors.get(name));
  // Registered with the runner so that the real lookup returns even when an expectation fails.
  onTestFinished(() => lookUp.mockRestore());

  const game = openHall({ prepare: (context) => ownAlliance(context).level = 2 });
  expect(game.tap('btn_war').sees('联盟等级3级解锁')).toBe(true);
  expect(openWar).not.toHaveBeenCalled();
  expect(game.texts('chatLines')).toEqual([
    '[联盟]主公7：二',
    '[联盟]主公7：正好八个字的一句',
    '[联盟]主公7：足足九个字的一句...',
  ]);

  // A second game at level 3, the lowest that opens the war, with the same spy still in place.
  openHall({ prepare: (context) => ownAlliance(context).level = 3 }).tap('btn_war');
  expect(openWar).toHaveBeenCalled();
});

test.each(['btn_overview', 'btn_shop', 'btn_technology', 'btn_war'])(
  'what %s opens stays away when it arrives after the hall was closed',
  (door) => {
    const game = openHall();
    // With a latency of 1 the reply is still on its way when the hall is closed; waiting 5 gives
    // it time to arrive and wrongly open something.
    game.network.latency = 1;
    game.tap(door).tap('UILianmengHall/btn_back').wait(5);
    expect(windows(game)).toEqual([]);
  },
);
