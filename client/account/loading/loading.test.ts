/*
 * Plays the way from the opened page into the game against a simulated device, network and server,
 * and checks what the player sees, what is stored and what the game holds at the end. Tests of the
 * list service replace single answers through withList; tests of the connection delay, cut or
 * rewrite traffic through `game.network`. Time passes only as a test lets it, by `wait` or
 * `until`, so a fault must be set before the step that should meet it and lifted before the step
 * that should succeed.
 */
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { assets, stage } from '#engine';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { UIManager } from '#core/screens/UIManager';
import { session } from '#core/session';
import { vv } from '#core/vv';
import { decodeReply, replyFrame } from '#protocol/calls';
import { MsgType } from '#protocol/MsgType';
import { itemType } from '#rules/items';
import { tableNames } from '#rules/tables';
import { Game, type GameOptions, openGame, startGame } from '#testing';

const inGame = () => stage.scene.name === 'Game';

function atStartPanel(game = openGame()): Game {
  return game.until(() => game.find('btn_start'));
}

/**
 * Ticks the box only if it is not ticked yet, so a test can press start again without touching the
 * box a second time.
 */
const pressStart = (game: Game) => (game.find('Oncliktrue') ? game : game.tap('yjsjdi')).tap('btn_start');

/** A game whose list service answers some addresses otherwise; `undefined` leaves it to the real one. */
function withList(
  answer: (url: string) => { status?: number; body: unknown } | undefined,
  options?: GameOptions,
): Game {
  // The page asks for the list as it opens, so the service is replaced between creating the game
  // and opening its page.
  const game = new Game(options);
  const { server } = game;
  game.network.server = {
    connect: server.connect,
    http(method, url, body) {
      const other = answer(url);
      return other
        ? { status: other.status ?? 200, body: JSON.stringify(other.body) }
        : server.http(method, url, body);
    },
  };
  return game.openPage();
}

describe('the start', () => {
  test('needs the tick, which is remembered, and opens the game with everything there', () => {
    // Pressed without the tick first: the tip must appear and nothing may be stored yet.
    const game = atStartPanel().tap('btn_start');
    expect([game.sees('请先阅读并同意下方用户协议和隐私协议'), game.device.stored.has('TTgame')]).toEqual([
      true,
      false,
    ]);
    pressStart(game).until(inGame);
    expect(tableNames.filter((name) => !(name in G.gc))).toEqual([]);
    expect(vv.gameMgr.levelList).toMatchObject([{ id: game.account.gkNum + 1 }]);
    expect(game.account.source).toBe('1');
    // Opening the page again keeps the device's storage, from which the tick must come back.
    expect(atStartPanel(game.openPage()).find('Oncliktrue')).toBeDefined();
  });

  test('has no long text to break into words, which would hold it up; the age notice has one', () => {
    const breaking = vi.spyOn(Intl.Segmenter.prototype, 'segment');
    // The spy sits on a prototype shared by all tests of this file and would go on counting in
    // them.
    onTestFinished(() => breaking.mockRestore());
    const game = atStartPanel();
    expect(breaking).not.toHaveBeenCalled();
    game.tap('btn_age').wait(0.5).tap('btn_closeage');
    expect([breaking.mock.calls.length, game.find('btn_closeage')]).toEqual([1, undefined]);
  });

  test('has fetched the effects of all windows: none is late when it is first played', () => {
    const { device } = startGame().wait(1);
    for (const name of ['click', 'koiSplash', 'draw']) {
      vv.gameMgr.playEffect(`sound/${name}`);
      expect(device.heard.at(-1)).toBe(assets.get('sound', 'sound', name));
    }
  });

  // A remembered server reads region_index: `2_4` is index 4 in region 2. The number in a server's
  // name is another one, here 2. Entries that lead to no server fall back to the newest.
  test.each([
    ['nothing', '', '4服 桃园结义'],
    ['a server', '2_4,3_13', '2服 虎牢雄关'],
    ['a server that opens later by the clock of a device that lags', '2_7', '5服 赤壁鏖兵'],
    ['a server that is gone', '2_99', '4服 桃园结义'],
    ['rubbish', '<>', '4服 桃园结义'],
  ])('offers a server that can be entered, when %s was remembered', (_, LastLoginServer1, offered) => {
    expect(atStartPanel(openGame({ storage: { LastLoginServer1 } })).texts('server')).toContain(offered);
  });

  test('offers the newest server when the region of the remembered one is gone', () => {
    // Here the region itself is unknown, unlike `2_99` above, where only the server is.
    const game = withList(
      (url) => url.endsWith('get_server_data?id=9') ? { body: { code: 404 } } : undefined,
      { storage: { LastLoginServer1: '9_1' } },
    );
    expect(atStartPanel(game).texts('server')).toContain('4服 桃园结义');
  });

  test('keeps the five latest servers', () => {
    const game = atStartPanel(openGame({ storage: { LastLoginServer1: '3_13,3_16,3_19,3_22,3_25' } }));
    pressStart(game.tap('btn_selectServer').tapText('群雄并起').tapText('2服 虎牢雄关')).until(inGame);
    // The chosen `2_4` goes to the front and the list is cut to five, so the oldest, `3_25`, drops
    // out.
    expect(game.device.stored.get('LastLoginServer1')).toBe('2_4,3_13,3_16,3_19,3_22');
    expect([session.gameLoadData?.serverIndex, PDA.Server.serverName]).toEqual([4, '2服 虎牢雄关']);
  });

  test('takes the time from the server when the device is an hour wrong', () => {
    const game = new Game();
    // In milliseconds: the device runs one hour behind.
    game.device.clockError = -3_600_000;
    game.openPage().enter().wait(30);
    expect(Math.abs(G.time - game.edit(({ now }) => now))).toBeLessThanOrEqual(1);
  });

  test('waits for a table that fails, and asks the player to try again', () => {
    const game = atStartPanel();
    game.device.isUnreachable = (file) => file.includes('samejson/Item');
    pressStart(game).until(() => game.find('btn_retry')).wait(5);
    // Five seconds after the question the game must still wait, just short of the end.
    expect([inGame(), game.sees('99%')]).toEqual([false, true]);
    game.device.isUnreachable = () => false;
    game.tap('btn_retry').until(inGame);
  });

  test('is stopped by a message in the login record, and can be made again', () => {
    const game = atStartPanel();
    // Rewrites only the login's reply and passes other frames on. The payload that decodeReply
    // reads begins after the first four bytes.
    game.network.toClient = (frame, code) => [
      code === MsgType.Login
        ? replyFrame('Login', { ...decodeReply('Login', frame.subarray(4)), msg: '稍后开服' })
        : frame,
    ];
    // Waits for the message and the button together, since the start can be made again only once
    // the panel is back.
    pressStart(game).until(() => game.sees('稍后开服') && game.find('btn_start'));
    game.network.mend();
    pressStart(game).until(inGame);
  });
});

describe('the server list', () => {
  test('shows roles and every state, and keeps the player from servers that are not open', () => {
    // The account gets its role by entering the game once; the page is then opened anew to find it
    // among the recent servers.
    const game = atStartPanel(startGame({ prepare: ({ account }) => account.name = '阿斗' }).openPage());
    game.tap('btn_selectServer');
    expect(game.texts('scroll_server')).toEqual(['14服 教程之后', '阿斗', `战力：${game.account.power}`]);
    game.tapText('群雄并起');
    expect(game.texts('scroll_server')).toEqual(expect.arrayContaining(['新服', '爆满']));
    expect(game.tapText('5服 赤壁鏖兵').sees('开启,敬请期待')).toBe(true);
    // A server under maintenance can be chosen in the list; it is the start that refuses it.
    pressStart(game.tap('alert/btn_back').tapText('3服 官渡之战'));
    expect(game.sees('服务器正在维护')).toBe(true);
    expect(game.tap('alert/btn_go').canTap(game.get('btn_start'))).toBe(true);
  });

  test('calls nothing empty but the recent servers of a newcomer, however late a region comes', () => {
    const game = atStartPanel();
    game.network.latency = 0.5;
    game.tap('btn_selectServer').until(() => {
      // Checked at each look while waiting, so even a brief flash of the empty text fails the
      // test.
      expect(game.sees('这里还空着')).toBe(false);
      return game.find('itemServer');
    });
    expect(game.tapText('最近登入').sees('这里还空着')).toBe(true);
  });

  test('lets a newcomer keep the newest server, though it opens later by a clock that lags', () => {
    const game = new Game({ storage: { LastLoginServer1: '' } });
    game.device.clockError = -86_400_000;
    // The device is a day behind, so the newest server seems unopened. The search is limited to
    // the list because the start panel shows the same name.
    atStartPanel(game.openPage()).tap('btn_selectServer').tapText('4服 桃园结义', 'scroll_server').wait(0.5);
    expect([game.find('UIPreferredServer'), game.find('alert')]).toEqual([undefined, undefined]);
  });

  test.each([
    [[300, 100, 200]],
    [['2026-05-03 09:05:07', '2025-12-03 09:05:07', '2026-05-03 09:05:06']],
  ])('begins with the latest role, whose times read %j', (times) => {
    // The roles get the indexes 16, 19 and 22. Times of 300, 100 and 200 order them 16, 22, 19,
    // and the dates of the second case give the same order.
    const playerInfo = times.map((updateTime, at) => ({ serverIndex: 16 + 3 * at, region: 3, updateTime }));
    const game = withList((url) =>
      url.includes('get_last_login') ? { body: { code: 200, data: { playerInfo } } } : undefined
    );
    atStartPanel(game).tap('btn_selectServer').wait(0.5);
    // Keeps the server names, which begin with a number, and drops the texts about roles.
    const names = game.texts('scroll_server').filter((text) => /^\d+服 /.test(text));
    expect(names.map((name) => name.split(' ')[1])).toEqual(['教程之后', '通关60关', '通关30关']);
  });

  test('is asked once a second until it answers', () => {
    // Four ways to fail: an error code, no answer, a failing gateway, and data of the wrong shape
    // under a code of success.
    const failures = [
      { body: { code: 500 } },
      { status: 0, body: '' },
      { status: 502, body: '' },
      { body: { code: 200, data: 7 } },
    ];
    const asked = vi.fn(() => failures.shift());
    // Asked at about 0, 1, 2 and 3 seconds, which uses up the failures; the fifth request reaches
    // the real service.
    const game = withList((url) => url.includes('get_regions') ? asked() : undefined).wait(3.5);
    expect([game.find('btn_start'), game.sees('正在重试')]).toEqual([undefined, true]);
    atStartPanel(game).wait(3);
    // Still five after three more seconds, so the asking ends with the first good answer.
    expect(asked).toHaveBeenCalledTimes(5);
  });

  test('is asked until it answers for the region of the last server, too, and the bar tells of it', () => {
    const answers = [{ body: { code: 500 } }, { status: 0, body: '' }];
    const game = withList((url) => url.includes('get_server_data') ? answers.shift() : undefined, {
      storage: { LastLoginServer1: '2_4' },
    }).wait(1);
    expect(game.sees('正在重试')).toBe(true);
    expect(atStartPanel(game).texts('server')).toContain('2服 虎牢雄关');
    // Slows the start enough for its bar to be seen, which must no longer speak of retries.
    game.network.latency = 0.5;
    expect(pressStart(game).until(() => game.find('panel_loading')).sees('正在重试')).toBe(false);
  });

  test('is not asked any more once the game has opened', () => {
    const asked = vi.fn(() => ({ body: { code: 404 } }));
    const game = withList((url) => url.includes('get_last_login') ? asked() : undefined);
    atStartPanel(game).tap('btn_selectServer').tap('UIPreferredServer/btn_back');
    pressStart(game).until(inGame);
    // Forgets the requests made so far, so only those sent after the game has opened count.
    asked.mockClear();
    game.wait(5);
    expect(asked).not.toHaveBeenCalled();
  });

  test('lets the newest server stand in for a failing one, wholly', () => {
    // The index, the name and the remembered entry must all be the newest server's; a mixture
    // would lead back to the failing one.
    const game = withList((url) => url.endsWith('get_server?id=16') ? { body: { code: 500 } } : undefined)
      .enter();
    expect([session.gameLoadData?.serverIndex, PDA.Server.serverName]).toEqual([6, '4服 桃园结义']);
    expect(game.device.stored.get('LastLoginServer1')).toBe('2_6,3_16');
  });

  test('ends the start with its message when the newest server fails too', () => {
    // The question mark keeps `get_server_data` out, so the list still works and only entering a
    // server fails.
    const game = withList((url) =>
      url.includes('get_server?') ? { body: { code: 500, msg: '全服停机' } } : undefined
    );
    expect(pressStart(atStartPanel(game)).texts('loadagain')).toEqual(
      expect.arrayContaining(['提示', '全服停机']),
    );
    expect(game.tap('loadagain/btn_back').device.exited).toBe(true);
  });

  test('of a test service leads into the game without a start panel', () => {
    // An address in place of the regions marks the test service; nothing is pressed here, yet the
    // game must open.
    withList((url) =>
      url.includes('get_regions') ? { body: { code: 200, data: { url: 'ws://test' } } } : undefined
    )
      .until(inGame);
    expect(session.gameLoadData?.serverIndex).toBe(2);
  });
});

describe('the game opens, though the connection', () => {
  // With half a second each way, an answer takes a second. The moments are spread so that the cut
  // meets requests going out as well as answers coming back.
  test.each([0.5, 1.5, 2.2, 2.8, 3.2, 3.8, 4.2, 4.8, 5.2])('is lost after %f seconds', (seconds) => {
    const game = atStartPanel().tap('yjsjdi');
    game.network.latency = 0.5;
    game.tap('btn_start').wait(seconds - 0.25).network.cut();
    game.until(inGame).wait(5);
    // One level only: a start that is resumed after the cut must not build the list twice.
    expect([game.find('loadagain'), vv.gameMgr.levelList.length]).toEqual([undefined, 1]);
    expect(g_DataMgr.pinfo.coin).toBe(game.account.items[itemType.coin]);
  });

  test('takes three seconds for every answer', () => {
    const game = atStartPanel();
    game.network.latency = 1.5;
    // Start is pressed twice on purpose; the single level below shows that the second press added
    // nothing.
    pressStart(game).tap('btn_start').until(inGame, 15);
    expect(vv.gameMgr.levelList).toHaveLength(1);
  });

  // Byte 2 lies within the four bytes ahead of the payload; 6, 9 and 20 lie behind them.
  test.each(
    [
      ['toClient', MsgType.Login, 2],
      ['toClient', MsgType.Login, 9],
      ['toClient', MsgType.GetGkConfig, 20],
      ['toServer', MsgType.Login, 2],
      ['toServer', MsgType.Login, 6],
    ] as const,
  )('cuts a frame in two: %s, code %i, at byte %i', (way, victim, at) => {
    const game = atStartPanel();
    game.network[way] = (frame, code) => {
      if (code !== victim) return [frame];
      // Puts itself out of action, so only the first such frame is cut and the next attempt can
      // succeed.
      game.network[way] = (whole) => [whole];
      return [frame.subarray(0, at), frame.subarray(at)];
    };
    // Either outcome is allowed: the game opens, or the start panel returns with an alert whose
    // button tries again.
    pressStart(game).until(() => inGame() || game.find('btn_start'), 20);
    if (!inGame()) game.tap('alert/btn_go').until(inGame);
    expect(g_DataMgr.pinfo.gkNum).toBe(game.account.gkNum);
  });

  test('takes ten seconds for the address of the server, which can not be changed meanwhile', () => {
    const game = atStartPanel();
    game.network.latency = 5;
    pressStart(game).tap('btn_selectServer');
    // Lowered after the press, so only the request for the address, already sent, is slow.
    game.network.latency = 0;
    expect(game.find('UIPreferredServer')).toBeUndefined();
    game.until(inGame, 12);
  });

  test('is down when the button is pressed', () => {
    const game = atStartPanel();
    game.network.up = false;
    expect(pressStart(game).sees('连不上服务器')).toBe(true);
    game.network.up = true;
    pressStart(game).until(inGame);
  });
});

test('each link opens its document', () => {
  const game = atStartPanel();
  const links = {
    btn_yh: '一、定义',
    btn_ys: '一、我们收集的信息',
    btn_rt: '一、适用范围',
    btn_dsf: '小游戏平台',
  };
  for (const [link, heading] of Object.entries(links)) {
    expect(game.tap(link).texts('xyTxt')).toContain(heading);
    // Closes the document, so that the next link can be tapped.
    game.tap('btn_yes');
  }
});

test('feedback reaches the account under its category, and the form is emptied', () => {
  const game = startGame();
  UIManager.showPrefab('prefab/hall/xyTxt', (viewer) => viewer.initGM());
  // An empty form is refused with a tip.
  expect(game.tap('btn_fs').sees('您未编辑建议')).toBe(true);
  game.tap('btn_TS').type('inputNode', '鸡太多了').tap('btn_fs');
  expect(game.account.settings.feedback).toMatchObject([{ title: '2.投诉反馈', content: '鸡太多了' }]);
  // The input must be empty after sending, while the form itself stays open.
  expect([game.sees('发送成功'), game.get('inputNode').getString()]).toEqual([true, '']);
});
