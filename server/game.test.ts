import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import Sqlite from 'libsql';
import { describe, expect, test } from 'vitest';
import { codeOf } from '#protocol/calls';
import { encodeFrame } from '#protocol/frame';
import { MsgType } from '#protocol/MsgType';
import { toUtf8 } from '#protocol/utf8';
import { Chance } from '#rules/chance';
import { type Feature, itemType, refuse, secondsADay } from './core/index.ts';
import { basics } from './core/basics.ts';
import { dayOf } from './core/calendar.ts';
import { Database } from './core/database.ts';
import { serverOf } from './core/servers.ts';
import { temporaryFile } from './testFiles.ts';
import { loggedIn, testNoon, TestPlayer, testServer } from './testPlayer.ts';
import { preparedServers } from './game.ts';
import { features } from './features.ts';

describe('the login', () => {
  test('tells of what the features did as they settled the visit', () => {
    const greeter: Feature = {
      settle(context) {
        if (context.account.source) return;
        context.account.source = 'greeted';
        context.sendMail({ title: '欢迎', content: '' });
      },
    };
    const { mailData } = new TestPlayer(testServer({ features: [...features, greeter] })).login();
    expect(mailData.map(({ title }) => title)).toContain('欢迎');
  });

  test('gives each prepared account more than the one before', () => {
    const game = testServer();
    const records = Object.values(preparedServers).map((serverIndex) =>
      new TestPlayer(game, { serverIndex }).login()
    );
    expect(records.map(({ gkNum }) => gkNum)).toEqual([0, 10, 30, 60, 150, 300, 600, 1000, 2000, 8600]);
    records.slice(1).forEach((record, before) => {
      expect(record.power).toBeGreaterThan(records[before].power);
      expect(record.level).toBeGreaterThan(records[before].level);
      const seated = record.generalList.filter(({ szState }) => szState === 1);
      expect(seated.map(({ wjId }) => wjId).sort()).toEqual(record.curSZArr.map(({ id }) => id).sort());
      expect(seated.every(({ level, limitLv }) => level < limitLv)).toBe(true);
    });
  });

  test('is needed for every request but the heartbeat', () => {
    const player = new TestPlayer();
    expect(() => player.ask('GetCoin', {})).toThrow('请先登录游戏');
    expect(player.ask('Heartbeat', {}).timestamp).toBe(testNoon / 1000);
  });

  test('takes the tokens that the server issued, and no others', () => {
    const player = new TestPlayer();
    const { token, openId } = player.ask('GetToken', { code: 'from-the-host' });
    for (const forged of ['', openId, `Bearer:${openId}.00`, `Bearer:x${token}`]) {
      player.send('Login', { token: forged, serverIndex: 4 });
      expect(player.heard('LoginErrCode')).toEqual([{ msgId: MsgType.Login }]);
    }
    expect(player.ask('Login', { token: `Bearer:${token}`, serverIndex: 4 }).serverIndex).toBe(4);
  });

  test.each([5, 7, 99])('is turned away from the server %i, which is not open', (serverIndex) => {
    const player = new TestPlayer();
    player.send('Login', { token: '1', serverIndex });
    expect(player.frames.map(({ code }) => code)).toEqual([MsgType.GameErrInfo]);
  });

  test('displaces the same account elsewhere, and only that', () => {
    const game = testServer();
    const [first, neighbour] = [loggedIn(game), loggedIn(game, { login: '2' })];
    loggedIn(game);
    expect([first.heard('Crowded').length, first.closed, neighbour.closed]).toEqual([1, true, false]);
    expect(() => first.ask('GetCoin', {})).toThrow('not answered');
  });

  test('of a banned account ends with the ban', () => {
    const player = new TestPlayer();
    const until = player.game.edit((context) => context.account.bannedUntil = context.now + 60);
    player.send('Login', { token: '1', serverIndex: 6 });
    expect([player.heard('UserBan'), player.closed]).toEqual([[{ id: 1, banDay: until }], true]);
  });

  test('is followed by 15 requests of the features, which are all answered', () => {
    const player = loggedIn();
    const calls = [
      'CampGates',
      'HeroToken',
      'SmashEggs',
      'Skewers',
      'DragonTreasure',
      'CustomPacks',
      'Capsules',
      'Pavilion',
      'FiveElements',
      'RelicDig',
      'KingRoad',
      'Wings',
      'FishPond',
      'SecretArea',
      'ReviewState',
    ] as const;
    for (const call of calls) expect(player.ask(call, {})).not.toEqual({});
  });
});

describe('a request', () => {
  const trader: Feature = {
    handlers: {
      BuyCoin(context, { bType }) {
        context.grant([[itemType.coin, 100]]);
        context.push('NewMail', {});
        if (bType === 1) refuse('不卖');
        if (bType === 2) throw new Error('a fault');
        if (bType === 3) context.spend([[itemType.coin, 60], [itemType.coin, 60]]);
        return { coin: [100], double: [1], allCoin: 100, yxCoin: 0 };
      },
    },
  };

  test.each([[1, '不卖'], [2, '服务器开小差了，请稍后再试'], [3, '金币不足']])(
    'that fails half way changes and pushes nothing (%i)',
    (bType, error) => {
      const player = loggedIn(testServer({ features: [basics, trader] }));
      player.send('BuyCoin', { bType });
      expect(player.frames).toHaveLength(1);
      expect(player.heard('None')).toEqual([{ msgId: MsgType.BuyCoin, error }]);
      expect(player.ask('GetCoin', {}).coin).toBe(0);
    },
  );

  test('is answered before its pushes', () => {
    const player = loggedIn(testServer({ features: [basics, trader] }));
    player.send('BuyCoin', {});
    expect(player.frames.map(({ code }) => code)).toEqual([MsgType.BuyCoin, MsgType.NewMail]);
  });

  test('that no feature handles is refused; one without a code is ignored', () => {
    const lines: string[] = [];
    const player = loggedIn(testServer({ features: [basics] }, lines));
    expect(() => player.ask('Matching', {})).toThrow('未知的请求');
    player.send('ResolveSkin', {});
    expect([player.frames, lines]).toEqual([[], ['Ignored a request without a code']]);
  });

  test('of rubbish is refused with a log line and changes nothing', () => {
    const lines: string[] = [];
    const player = loggedIn(testServer({}, lines));
    const snapshot = () => player.game.edit(({ account }) => JSON.stringify(account));
    const before = snapshot();
    const chance = new Chance(5);
    const rubbish = [
      Uint8Array.of(0, 0),
      encodeFrame(MsgType.NoviceGuide, Uint8Array.of(8, 0x80)),
      encodeFrame(codeOf('HeroToken'), toUtf8('{"cut')),
      encodeFrame(codeOf('HeroToken'), toUtf8('[]')),
      ...Array.from({ length: 200 }, (_, length) => Uint8Array.from({ length }, () => chance.int(0, 255))),
    ];
    for (const bytes of rubbish) player.connection.receive(bytes);
    expect(lines.filter((line) => line.startsWith('Refused'))).toHaveLength(rubbish.length);
    expect(snapshot()).toBe(before);
  });
});

describe('an award', () => {
  test('names the common counters, and lists everything else in its own form', () => {
    const player = loggedIn();
    const award = player.game.edit((context) =>
      context.grant([
        [1, 5],
        [1, 5],
        [2, 0],
        [17, 2],
        [23, 1],
        [110, 2],
        [52, 1],
        [301101, 3],
        [501101, 2],
        [20001, 4],
        [103002, 1],
      ])
    );
    expect(award).toStrictEqual({
      coin: 10,
      copperHorseBrand: 1,
      goods: { 17: 2 },
      generalList: [{ wjId: 10, chipNum: 1 }, { wjId: 10, chipNum: 1 }],
      knapsack: [{ gID: 502, glv: 1, gNum: 1 }],
      weaponry: [{ WeaponryId: 301101, Level: 1, JjLevel: 1, ChipNum: 3 }],
      horseData: [{ sID: 501101, sLv: 1, sNum: 1 }, { sID: 501101, sLv: 1, sNum: 1 }],
      starSoulData: [{ sID: 20001, sNum: 4, sType: 1, sLv: 1 }],
      SkinList: [103002],
    });
    expect(player.login()).toMatchObject({
      coin: 10,
      saddleHorseData: { copperHorseBrand: 1 },
      generalList: expect.arrayContaining([expect.objectContaining({ wjId: 10, chipNum: 1 })]),
      weaponry: [{ ChipNum: 2 }],
      horseData: [{ sNum: 1 }],
    });
  });

  test('lists what lucky bags and cards held, and never an item that the client could not keep', () => {
    const game = testServer();
    const award = game.edit((context) => context.grant([[1, 5], [19, 2], [15, 1], [28, 2], [29, 1]]));
    expect(award).toEqual({ coin: 100_005, yxCoin: 300, generalList: Array(3).fill(expect.anything()) });
    expect(game.edit(({ account }) => account.items)).toMatchObject({ 1: 100_005, 2: 300 });
    expect(() => game.edit((context) => context.grant([[18, 1]]))).toThrow('18');
  });

  test('of experience raises the lord, and pushes the levels and the power', () => {
    const player = loggedIn();
    player.game.edit((context) => context.grant([[itemType.expNum, 50_000]]));
    const [[upgrade], [power]] = [player.heard('PlayerUpgrade'), player.heard('PowerChange')];
    const record = player.login();
    expect(upgrade).toMatchObject({ level: record.level - 1, talent: record.talent });
    expect([upgrade.szSkill[1], record.zgData.szSkill[1]]).toEqual([-2, 0]);
    expect(power.zgPower).toBe(record.zgPower);
  });
});

describe('the calendar', () => {
  test('resets once at 0:00 in UTC+8, and knows the new week', () => {
    const resets: unknown[] = [];
    const player = loggedIn(
      testServer({ features: [...features, { newDay: (_, passed) => void resets.push(passed) }] }),
    );
    player.game.moveClock(12 * 3600 - 1);
    expect(player.heard('DailyUpdate')).toEqual([]);
    player.game.moveClock(1);
    player.game.tick();
    expect(player.heard('DailyUpdate')).toMatchObject([{ slFreeCount: 5 }]);
    player.game.moveClock(4 * secondsADay);
    expect(resets).toEqual([{ days: 1, newWeek: false }, { days: 4, newWeek: true }]);
    expect(player.game.edit(({ account, calendar }) => [account.actions.login, calendar.serverDay])).toEqual([
      3,
      6,
    ]);
  });

  test('turns for all but the one whose reset fails', () => {
    const lines: string[] = [];
    const broken: Feature = {
      newDay({ account }) {
        if (account.login === '1') throw new Error('a fault');
      },
    };
    const game = testServer({ features: [...features, broken] }, lines);
    const players = ['1', '2'].map((login) => loggedIn(game, { login }));
    game.moveClock(secondsADay);
    game.tick();
    expect(players.map((player) => player.heard('DailyUpdate').length)).toEqual([0, 1]);
    expect(lines).toEqual([expect.stringContaining('a fault')]);
  });

  test.each(['', 'by=-1d', 'by=1y'])('is not moved by "%s"', (form) => {
    const game = testServer();
    expect(JSON.parse(game.http('POST', '/clock/move', form).body).code).toBe(400);
    expect(game.edit(({ now }) => now)).toBe(testNoon / 1000);
  });
});

describe('the database', () => {
  test('keeps the day on which a server opened, whatever becomes of the age in the table', () => {
    const database = temporaryFile();
    const server: { age: number } = serverOf(preparedServers.stage1000)!;
    const { age } = server;
    const openingDays = [0, 0, 5].map((older, start) => {
      // A database from before the opening days were kept takes the ages of its next start.
      const file = new Database(database, () => {});
      if (start === 1) file.run("DELETE FROM facts WHERE name LIKE 'openingDay%'");
      file.close();
      server.age = age + older;
      const game = testServer({ database });
      const { openingTime } = game.edit(({ calendar }) => calendar, {
        serverIndex: preparedServers.stage1000,
      });
      game.close();
      return dayOf(openingTime);
    });
    server.age = age;
    expect(openingDays).toEqual(Array(3).fill(dayOf(testNoon / 1000) - age));
  });

  test('keeps accounts over a restart, and gives them the slices of new features', () => {
    const database = temporaryFile();
    const old = loggedIn(testServer({ database, features: [basics] }));
    old.ask('NoviceGuide', { guideNum: 36 });
    old.game.close();
    expect(new TestPlayer(testServer({ database })).login()).toMatchObject({ guideNum: 36, level: 1 });
  });

  test.each([
    ['outdated', 'an older version of the server wrote it', (page: Uint8Array) => page],
    ['damaged', 'a page in it is damaged', (page: Uint8Array) => page.fill(255)],
  ])('is kept aside as %s when %s', (fault, _, change) => {
    const database = temporaryFile();
    const lines: string[] = [];
    const old = new Sqlite(':memory:');
    old.exec('CREATE TABLE accounts (server, login, document)');
    // Unlike a database that the driver opened by itself, this copy is free at once.
    old.prepare('VACUUM INTO ?').run(database);
    old.close();
    const bytes = readFileSync(database);
    change(bytes.subarray(4096));
    writeFileSync(database, bytes);
    loggedIn(testServer({ database }, lines)).game.close();
    expect(lines).toEqual([expect.stringContaining(`game.db.${fault}`)]);
  });

  test('is kept aside when it is damaged, beside an earlier one', () => {
    for (const asides of [['.damaged'], ['.damaged', '.damaged-2']]) {
      const database = temporaryFile();
      const lines: string[] = [];
      for (const earlier of asides.slice(0, -1)) writeFileSync(database + earlier, earlier.repeat(100));
      writeFileSync(database, asides.at(-1)!.repeat(100));
      loggedIn(testServer({ database }, lines)).game.close();
      for (const aside of asides)
        expect(readFileSync(database + aside, 'utf8')).toBe(aside.repeat(100));
      expect(lines).toHaveLength(1);
    }
  });

  test('stays as it is, with its journal, when it cannot be renamed', () => {
    const database = temporaryFile();
    writeFileSync(database, 'damaged'.repeat(100));
    for (const ending of ['-wal', '-shm']) writeFileSync(database + ending, '');
    // No file can take the name of a folder.
    mkdirSync(`${database}.damaged-shm`);
    const files = () => readdirSync(dirname(database));
    const before = files();
    expect(() => testServer({ database })).toThrow('rename or delete it');
    expect(files()).toEqual(before);
  });
});
