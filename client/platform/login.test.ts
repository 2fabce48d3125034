import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { describe, expect, test } from 'vitest';
import { stage } from '#engine';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { PDA } from '#core/PDA';
import { session } from '#core/session';
import { connection } from '#net/connection';
import { hostGlue } from '#net/hostGlue';
import { MsgType } from '#protocol/MsgType';
import { preparedServers } from '#server/game';
import type { Game } from '#testing';
import {
  client,
  type DoubleName,
  doubles,
  HuaweiDouble,
  openIn,
  OppoDouble,
  PublisherDouble,
  startIn,
  stayAway,
  VivoDouble,
  WeChatDouble,
  X7Double,
} from '#testing/hosts/index';
import { g_platformConfig } from './glue.ts';
import type { Answer } from './hosts/common.ts';
import { format_remote_texture_url, sumbitRank } from './promotion.ts';
import { defaultSettings } from './settings.ts';

const pressStart = (game: Game) => game.until(() => game.find('btn_start')).tap('btn_start').wait(1);

const builds: [DoubleName, string, leaves: string | undefined][] = [
  ['WeChat', 'wx', 'close'],
  ['ByteDance', 'tt', 'close'],
  ['vivo', 'qg', 'close'],
  ['OPPO', 'OPPO', 'close'],
  ['Huawei', 'HUAWEI_Runtime', 'close'],
  ['publisher', 'Brind', 'SdkAndroid.gameEnd'],
  ['publisher on iOS', 'Brind', undefined],
  ['x7', 'x7', 'showJsbAndroid.destroyGame'],
  ['x7 on iOS', 'x7', undefined],
  ['TapTap', 'tapTap', undefined],
];

test.each(builds)(
  '%s starts, logs in though told twice, finds back after a cut, and leaves',
  (name, platformName, leaves) => {
    const host = doubles[name]().script('login', 'twice', 'twice').script('loadSubpackage', 'fails', 'twice');
    const game = startIn(host, { prepare: ({ account }) => account.name = '阿斗' });
    expect([session.platformName, g_DataMgr.pinfo.nickname, g_DataMgr.pinfo.skipPay]).toEqual([
      platformName,
      '阿斗',
      0,
    ]);

    const first = session.gameLoadData;
    game.network.cut();
    game.until(() => session.gameLoadData !== first);

    hostGlue.leaveGame();
    expect(leaves ? host.asked(leaves).length : Number(game.device.exited)).toBe(1);
    expect(game.device.logged.join()).not.toMatch(/secret-credential|host@/);
  },
);

describe('a mini-game host', () => {
  test('is not asked to log in while a token is stored, and is asked again when that is refused', () => {
    const host = new WeChatDouble('ios');
    const game = startIn(host);
    expect([host.asked('login').length, host.asked('tuneForIos')]).toEqual([2, ['workers/index']]);
    expect(game.reload() && host.asked('login')).toHaveLength(2);
    game.device.stored.set('token', 'stale');
    expect(game.reload() && host.asked('login')).toHaveLength(3);
  });

  test('may take its time over the sub-package and the login', () => {
    const answers: Answer[] = [];
    const host = Object.assign(new OppoDouble().script('login', 'held'), {
      loadSubpackage: (_name: string, answer: Answer) => void answers.push(answer),
    });
    const game = openIn(host).wait(9);
    expect(game.find('btn_again')).toBeUndefined();
    game.wait(20).tap('btn_again').wait(5);
    expect([answers.length, game.find('btn_again')]).toEqual([2, undefined]);
    answers[0].ok();
    pressStart(game).wait(30);
    expect(stage.scene.name).toBe('Loading');
    host.release();
    game.until(() => host.asked('progress').includes('game_scene'));
    expect(host.asked('progress')).toEqual([
      0,
      'load_res_begin',
      'begin_click_btn',
      100,
      'load_res_complete',
      'game_scene',
    ]);
    answers[1].ok();
    expect(game.wait(5) && connection.loadOpen).toBe(true);
  });

  test('OPPO asks for consent before the start panel, and a refusal ends the game', () => {
    const game = openIn(new OppoDouble(), { storage: {} });
    expect(game.until(() => game.find('UIPrivacy')).tap('btnCancel').device.exited).toBe(true);
  });

  test('Huawei offers another try after a cancelled login, but not after a cancelled identity check', () => {
    const game = pressStart(openIn(new HuaweiDouble().script('login', 7021, 7004)));
    expect(game.find('btn_loadGame')).toBeUndefined();
    pressStart(game.openPage()).tap('btn_loadGame').until(() => stage.scene.name === 'Game');
  });

  test('a vivo that is too old says so', () => {
    const host = Object.assign(new VivoDouble(), { platformVersionCode: 1062 });
    expect(pressStart(openIn(host)).sees('版本过低')).toBe(true);
    expect(host.asked('login')).toEqual([]);
  });

  test.each([[true, '微信玩家'], [false, '主公']])(
    'WeChat offers its update, and asks once for the profile (given: %s)',
    (given, name) => {
      const host = Object.assign(
        new WeChatDouble(),
        { hasUpdate: true },
        given ? {} : { profile: undefined },
      );
      const game = startIn(host, { prepare: ({ account }) => account.name = '' });
      const answers: boolean[] = [];
      g_platformConfig.wxLogin((ok) => answers.push(ok));
      host.buttons.get('userInfo')?.tap();
      g_platformConfig.wxLogin((ok) => answers.push(ok));
      game.wait(0.5);
      expect([answers, host.buttons.size, g_DataMgr.pinfo.nickname]).toEqual([[given, given], 0, name]);
      expect(host.asked('applyUpdate')).toHaveLength(1);
    },
  );
});

describe('a native SDK', () => {
  test('holds the loading up until it hands over its token, and is told of the role', () => {
    const host = new PublisherDouble().script('login', 'held');
    const game = openIn(host).wait(5);
    expect(game.find('btn_start')).toBeUndefined();
    client.paySDKSuccess();
    host.release();
    game.enter();
    const { playerId: roleId, nickname: roleName } = g_DataMgr.pinfo;
    expect(host.asked('SdkAndroid.setRole')).toMatchObject([{
      roleId,
      roleName,
      zoneId: game.serverIndex - 2,
      isNewRole: '0',
    }]);
    expect(game.sees('充值失败')).toBe(false);
  });

  test.each([['android', 1], ['ios', 0]] as const)(
    "the publisher's buttons are there only on a system that has their pages: %s",
    (system, pages) => {
      const host = new PublisherDouble(system);
      const game = openIn(host, { account: 'stage30' });
      game.until(() => game.find('btn_start'));
      if (game.find('btn_xiufu')) game.tap('btn_xiufu');
      game.enter();
      if (game.find('btn_fanli')) game.tap('btn_fanli');
      const opened = ['AppActivity.goToWebPage', 'SdkAndroid.doShowDiscount'].map((name) =>
        host.asked(name).length
      );
      expect([opened, game.findAll('btn_fanli').length]).toEqual([[pages, pages], pages]);
    },
  );

  test.each(['android', 'ios'] as const)(
    'x7 on %s hears of the role every minute, and a log-out leads back to the start',
    (system) => {
      const host = new X7Double(system);
      const game = startIn(host).wait(61);
      const cleared = game.account.gkNum;
      const [role] = host.asked(
        system === 'ios' ? 'X7Bridge.AfterChooseRoleSendInfo:' : 'showJsbAndroid.roleInfo',
      );
      expect(role).toMatchObject({
        game_guid: game.account.login,
        roleStage: system === 'ios' ? String(cleared) : cleared,
      });

      if (system === 'ios') client.XiaoQi_OnLogout();
      else client.xiqoQiReturn();
      expect(game.wait(1) && stage.scene.name).toBe('Loading');
      if (system === 'android') client.setLoadIng(host.credential);
      game.enter();
      host.pressBackKey?.();
      expect(host.asked('showJsbAndroid.destroyGame')).toHaveLength(system === 'android' ? 1 : 0);
    },
  );

  test("the publisher's switches the account in the game, where nothing is left of the one before", () => {
    const game = startIn(new PublisherDouble(), { account: 'stage2000' });
    const { server, serverIndex } = game;
    const login = JSON.parse(server.http('GET', '/list/get_wx_openid?code=another').body).data.openid;
    server.edit(({ account }) => account.wings = { owned: {}, worn: 0 }, { serverIndex, login });
    const before = [g_DataMgr.pinfo.playerId, PDA.Wings.inUse > 0];
    client.loadIngSDK('another token', 'another');
    expect([before, game.wait(1) && [g_DataMgr.pinfo.playerId, PDA.Wings.inUse > 0]]).toEqual([
      [1, true],
      [2, false],
    ]);
  });

  test('x7 brings the next account, which has nothing of the one before', () => {
    const host = new X7Double();
    const game = startIn(host, { account: 'stage2000' });
    const worn = () => [PDA.Wings.inUse, PDA.heroToken.all.length].map(Boolean);
    expect(worn()).toEqual([true, true]);
    client.xiqoQiReturn();
    game.wait(1).device.stored.set('LastLoginServer1', `3_${preparedServers.stage30}`);
    client.setLoadIng('another-credential');
    game.enter();
    expect([g_DataMgr.pinfo.gkNum, worn()]).toEqual([30, [false, false]]);
  });

  test('x7 is logged out when three token exchanges get no answer', () => {
    const host = new X7Double('ios');
    const game = openIn(host);
    game.network.toServer = (frame, code) => code === MsgType.GetToken ? [] : [frame];
    pressStart(game).until(() => host.asked('X7Bridge.Logout').length, 60);
    game.network.toServer = (frame) => [frame];
    game.wait(1).tap('alert/btn_go').until(() => stage.scene.name === 'Game');
  });
});

describe('a share', () => {
  function share(game: Game, secondsAway?: number): number {
    let successes = 0;
    G_gameEvent.on('ShareSuccess', () => successes++);
    g_platformConfig.activeShare(1);
    if (secondsAway !== undefined) stayAway(game, secondsAway);
    game.wait(0.2);
    return successes;
  }

  test('counts on WeChat after two seconds away, and carries the player to whoever follows it', () => {
    const host = new WeChatDouble();
    host.launch = { scene: 1007, query: { serverID: '7', userID: '12345' } };
    const game = startIn(host);
    const { id, platform } = game.account;
    expect([share(game), share(game, 1), share(game, 2.1), stayAway(game, 3).account.actions.share]).toEqual([
      0,
      0,
      1,
      1,
    ]);
    expect(host.asked('share')[0]).toMatchObject({
      title: '够胆，就来推我的塔',
      query: `serverID=${game.serverIndex}&userID=${id}`,
    });
    expect([host.shareFromMenu?.().query, platform.invitedBy]).toEqual([`userID=${id}`, {
      serverIndex: 7,
      id: 12345,
    }]);

    sumbitRank(3);
    game.wait(0.1);
    expect(host.asked('setUserCloudStorage')[0]).toContainEqual({
      key: 'gkNum',
      value: `${game.account.gkNum}-3`,
    });
    expect(host.asked('postMessage')).toHaveLength(1);
  });

  test.each<DoubleName>(['ByteDance', 'vivo', 'OPPO', 'Huawei', 'publisher', 'x7', 'TapTap'])(
    'counts at once on %s',
    (name) => {
      expect(share(startIn(doubles[name]()))).toBe(1);
    },
  );
});

test('the address of a remote picture is cut after its ending', () => {
  expect(['a.png/b.jpg?c.jpg', 'a.png?b', 'a', ''].map(format_remote_texture_url)).toEqual([
    'a.png/b.jpg',
    'a.png',
    'a',
    '',
  ]);
});

test('config.js shows every setting with its default', () => {
  const page: { gameSettings?: object } = {};
  runInNewContext(readFileSync('client/page/config.js', 'utf8'), page);
  expect(page.gameSettings).toMatchObject(defaultSettings);
});
