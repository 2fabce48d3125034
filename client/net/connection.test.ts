/** The connection and the requests on it, as a client in the scene "Game" sees them. */
import { describe, expect, test, vi } from 'vitest';
import { stage } from '#engine';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { codeOf, decodeRequest, replyFrame } from '#protocol/calls';
import { decodeFrame, encodeFrame } from '#protocol/frame';
import { MsgType } from '#protocol/MsgType';
import { toUtf8 } from '#protocol/utf8';
import { Chance } from '#rules/chance';
import { itemType } from '#rules/items';
import { TestPlayer } from '#server/testPlayer';
import { type Game, startGame, takeErrors } from '#testing';
import { G_onSendMessage } from './G_onSendMessage.ts';
import { g_WebSocket } from './g_WebSocket.ts';
import { connection } from './connection.ts';
import { request } from './request.ts';

/** Notes the frames that the client sends from now on. */
function record(game: Game): { code: number; payload: Uint8Array }[] {
  const frames: ReturnType<typeof decodeFrame>[] = [];
  // The comma expression notes the decoded frame and then passes the original on unchanged, so
  // that recording doesn't disturb the traffic.
  game.network.toServer = (frame) => (frames.push(decodeFrame(frame)), [frame]);
  return frames;
}

/** Asks for the purse, and notes all that comes of it. */
function ask(outcomes: string[], name = ''): void {
  // A failure is noted by its own word, so a test can read "replied", "lost" and "repeated" in the
  // order in which they came.
  request('GetCoin', {}, () => outcomes.push(`${name}replied`), (why) => outcomes.push(name + why));
}

describe('a request', () => {
  test('writes the store, then raises its event, then calls back', () => {
    const game = startGame();
    const order: string[] = [];
    // The handler reads the store, so the noted name proves that the store was written before the
    // event was raised.
    G_gameEvent.on('SetUserInfo', () => order.push(`event ${g_DataMgr.pinfo.nickname}`));
    request('SetUserInfo', { Name: '阿斗🐔' }, () => order.push('callback'));
    game.wait(0.1);
    expect(order).toEqual(['event 阿斗🐔', 'callback']);
  });

  test('that is refused shows why, and may be repeated at once', () => {
    const game = startGame();
    const failed = vi.fn();
    // The second round comes after 0.3 seconds, well within the five in which a repeat is dropped.
    // It is refused by the server, and not as "repeated", only if the first refusal has taken its
    // request off the queue.
    for (let times = 0; times < 2; times++) {
      request('GetCdkAward', { cdk: '无' }, () => expect.unreachable(), failed);
      game.wait(0.3);
    }
    expect(failed.mock.calls).toEqual([['refused'], ['refused']]);
    expect(game.sees('兑换码不存在')).toBe(true);
  });

  test('is dropped while the same one has been on its way for less than five seconds', () => {
    const game = startGame();
    const outcomes: string[] = [];
    // No answer comes, so age alone decides. The second request, at 4.9 seconds, is dropped at
    // once. The third, at 5.1, is sent, as the first is by then older than five seconds. The cut
    // finds the first and the third still pending and fails them in the order in which they were
    // sent.
    game.network.swallow(MsgType.GetCoin);
    ask(outcomes, 'first ');
    game.wait(4.9);
    ask(outcomes, 'second ');
    game.wait(0.2);
    ask(outcomes, 'third ');
    game.wait(0.1).network.cut();
    game.wait(0.1);
    expect(outcomes).toEqual(['second repeated', 'first lost', 'third lost']);
  });

  test('without a code fails, and takes no refusal for its reply', () => {
    const game = startGame();
    const replied = vi.fn();
    const failed = vi.fn();
    request('ResolveSkin', {}, replied, failed);
    // This request is here to draw a refusal from the server. ResolveSkin, which has no code, must
    // not take it for its own reply.
    request('GetCdkAward', { cdk: '无' });
    game.wait(0.1);
    expect(replied).not.toHaveBeenCalled();
    expect(failed.mock.calls).toEqual([['refused']]);
  });

  test('is told of a lost connection, and does not block its repeat on the next one', () => {
    const game = startGame();
    const outcomes: string[] = [];
    ask(outcomes);
    game.network.cut();
    game.wait(0.5);
    // Half a second after the cut no login has been accepted yet. The request must fail as "lost"
    // and not as "repeated", which would mean that the first one was still in the queue.
    ask(outcomes);
    game.until(() => connection.loadOpen);
    ask(outcomes);
    game.wait(0.1);
    expect(outcomes).toEqual(['lost', 'lost', 'replied']);
  });

  test('whose reply a live connection swallows is given up in the end', () => {
    const game = startGame();
    const outcomes: string[] = [];
    game.network.swallow(MsgType.GetCoin);
    ask(outcomes);
    // Only GetCoin is swallowed, so the connection is otherwise alive, and it is the request
    // without an answer that has it renewed. The 13 seconds cover both giving up and the new
    // login, hence the open connection at the end.
    game.wait(13);
    expect([outcomes, connection.loadOpen]).toEqual([['lost'], true]);
  });

  test('of the catalogue carries its arguments under their names', () => {
    const game = startGame();
    const frames = record(game);
    const generic = vi.fn();
    G_onSendMessage.GeneralIntoBattle(1, 7, 5);
    G_onSendMessage.GetGkConfig(5);
    G_onSendMessage.sendRequest('SetSource', { source: 'a' }, generic);
    expect(decodeRequest('GeneralIntoBattle', frames[0].payload)).toEqual({ id: 1, posx: 7, posy: 5 });
    // The catalogue's method adds one to its argument: 5 goes out as `gkNum` 6.
    expect(decodeRequest('GetGkConfig', frames[1].payload)).toEqual({ gkNum: 6 });
    game.wait(0.1);
    expect(generic).toHaveBeenCalledOnce();
  });

  test('in JSON is answered to its callback, or else on the bus', () => {
    const game = startGame({ prepare: (context) => context.grant([[itemType.wxStone, 7]]) });
    const heard: string[] = [];
    G.event.on('FiveElements', ({ stone }) => heard.push(`bus ${stone}`));
    g_WebSocket.send('FiveElements', {}, ({ stone }) => heard.push(`callback ${stone}`));
    game.wait(0.1);
    g_WebSocket.send('FiveElements', {});
    game.wait(0.1);
    // Two requests make two entries: a reply that has a callback isn't raised on the bus as well.
    expect(heard).toEqual(['callback 7', 'bus 7']);
  });

  test('finds its own reply among slow ones that come out of order', () => {
    const game = startGame();
    const heard: string[] = [];
    const held: Uint8Array[] = [];
    game.network.latency = 1.5;
    // `unshift` returns the new length. The first frame makes it 1 and is held back, and the
    // second makes it 2 and releases both, the newer one first. The lord's reply thus overtakes
    // the general's, and each must still find its own callback.
    game.network.toClient = (frame) => held.unshift(frame) < 2 ? [] : held.splice(0);
    request('GetGeneral', { id: 1 }, ({ general }) => heard.push(`general ${general.wjId}`));
    request('GetZgData', {}, ({ level }) => heard.push(`lord ${level}`));
    game.wait(3.2);
    expect(heard).toEqual([`lord ${game.account.lord.level}`, 'general 1']);
    expect(game.find('loadagain')).toBeUndefined();
  });
});

describe('the connection', () => {
  test('outlives rubbish, which is logged and changes nothing', () => {
    const game = startGame();
    const chance = new Chance(3);
    const before = JSON.stringify(g_DataMgr.pinfo);
    const power = replyFrame('PowerChange', { power: 100_000, zgPower: 1 });
    // Emptied first, so that the count below holds nothing but the entries for these frames.
    game.device.logged.length = 0;
    // The first four are each broken in another way: too short for the four bytes ahead of a
    // payload, a real push cut off after six bytes, JSON that ends midway, and JSON with text
    // where a number belongs. Fifty frames of noise follow.
    const rubbish = [
      Uint8Array.of(0, 1),
      power.subarray(0, 6),
      encodeFrame(codeOf('FiveElements'), toUtf8('{"stone":')),
      encodeFrame(codeOf('FiveElements'), toUtf8('{"stone":"many"}')),
      ...Array.from({ length: 50 }, () => Uint8Array.from({ length: 30 }, () => chance.int(1, 255))),
    ];
    for (const frame of rubbish) game.network.inject(frame);
    expect(game.device.logged.filter((entry) => entry.startsWith('Dropped'))).toHaveLength(rubbish.length);
    expect([JSON.stringify(g_DataMgr.pinfo), connection.loadOpen]).toEqual([before, true]);
  });

  test('is renewed though a screen fails at the loss', () => {
    const game = startGame();
    // The callback throws on purpose, as a lone brace is no valid JSON. `giveUp` runs each
    // callback under `guarded`, so the error is reported and the reconnect still takes place.
    request('GetCoin', {}, undefined, () => JSON.parse('{'));
    game.network.cut();
    game.wait(0.1).until(() => connection.loadOpen);
    expect(takeErrors()).toHaveLength(1);
  });

  test('that has gone silent gets a heartbeat after 7 seconds and is given up after 8', () => {
    const game = startGame();
    const frames = record(game);
    game.network.swallow();
    G_onSendMessage.GetCoin();
    game.wait(7.5);
    expect(frames.map(({ code }) => code)).toEqual([MsgType.GetCoin, MsgType.Heartbeat]);
    expect(game.find('loadagain')).toBeUndefined();
    // From here the network works again, but what it swallowed stays lost. The old connection is
    // therefore still given up, as 7.5 and 0.6 seconds pass the limit of 8, while the new login
    // can now succeed.
    game.network.mend();
    game.wait(0.6);
    expect(game.find('loadagain')).toBeDefined();
    game.wait(1.2);
    expect(game.find('loadagain')).toBeUndefined();
  });

  test('beats every 20 seconds, however often it was renewed, and not while the page is hidden', () => {
    const game = startGame();
    for (let times = 0; times < 3; times++) {
      game.network.cut();
      game.wait(2);
    }
    const frames = record(game);
    const beats = () => frames.filter(({ code }) => code === MsgType.Heartbeat).length;
    game.wait(40);
    stage.emit('hide');
    game.wait(40);
    // The 40 visible seconds hold two beats of 20, and the 40 hidden ones add none. If each of the
    // three renewals had left a timer of its own running, there would be more.
    expect(beats()).toBe(2);
  });

  test.each([
    ['is renewed', true],
    ['is reported missing if there is no network', false],
  ])('that was lost while the page was hidden for ten minutes %s', (_, comesBack) => {
    const game = startGame();
    stage.emit('hide');
    game.network.cut();
    game.network.up = comesBack;
    // A hidden page makes no steps, but the world goes on.
    game.device.clock.now += 600_000;
    game.device.clock.step();
    stage.emit('show');
    game.wait(12);
    expect([connection.loadOpen, game.sees('网络异常')]).toEqual([comesBack, !comesBack]);
    // After a new login the client's time agrees with the server's to within a second. Without a
    // network it has only its own clock to go by, so 3 seconds are allowed.
    expect(Math.abs(G.time - game.edit(({ now }) => now))).toBeLessThanOrEqual(comesBack ? 1 : 3);
  });

  test.each([
    ['is up', (game: Game) => game.server.moveClock(86_400)],
    ['is down', (game: Game) => {
      game.network.cut();
      game.server.moveClock(86_400);
    }],
    ['is dead, unknown to the server', (game: Game) => {
      game.network.swallow();
      // Whatever the server sends at midnight goes into the dead connection, so the client must
      // learn of the new day from the login after the cut.
      game.server.moveClock(86_400);
      game.network.mend();
      game.network.cut();
    }],
    ['is renewed by a person who moves the clock', (game: Game) => {
      game.server.http('POST', '/clock/move', 'by=1d');
      expect(game.wait(2).edit(({ now }) => Math.abs(G.time - now))).toBeLessThanOrEqual(1);
    }],
  ])('brings the new day, if at midnight it %s', (_, passMidnight) => {
    const game = startGame();
    game.network.cut();
    game.wait(2);
    // A used-up count on the client serves as a mark: it can be 5 again at the end only if the new
    // day has arrived.
    g_DataMgr.starSaverData.slFreeCount = 0;
    passMidnight(game);
    game.wait(2);
    expect(g_DataMgr.starSaverData.slFreeCount).toBe(5);
  });
});

test.each([
  ['a second tab', '您的账号在其他地方重复登入', (game: Game) => {
    new TestPlayer(game.server, { serverIndex: game.serverIndex }).login();
  }],
  ['a ban', '你的账号id:00001数据异常', (game: Game) => {
    // The running connection isn't what shows the ban here: the client meets it at the login that
    // follows the cut.
    game.edit((context) => context.account.bannedUntil = context.now + 3600);
    game.network.cut();
  }],
  ['an abnormal account', '账号异常', (game: Game) => game.network.inject(replyFrame('UserAbnormal', {}))],
])('%s ends the login: the game stands still and can only be left', (_, text, happen) => {
  const game = startGame();
  happen(game);
  game.wait(2);
  // Recording starts only once the login has ended. The 30 seconds are longer than the 20 between
  // two heartbeats, so an empty list rules out a beat as well as an attempt to log in again.
  const frames = record(game);
  game.wait(30);
  expect([game.sees(text), game.find('loadagain'), stage.paused, frames]).toEqual([
    true,
    undefined,
    true,
    [],
  ]);
  // The button must still respond although the stage is paused, as it is the player's way out.
  expect(game.tap('crowded/btn_back').device.exited).toBe(true);
});
