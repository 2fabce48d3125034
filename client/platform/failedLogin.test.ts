/** Every build plays through logins that fail, are cancelled, are refused or get no answer. */
import { expect, test } from 'vitest';
import { stage } from '#engine';
import { controllers } from '#core/controllers';
import { session } from '#core/session';
import { replyFrame } from '#protocol/calls';
import { MsgType } from '#protocol/MsgType';
import type { Game } from '#testing';
import {
  client,
  type DoubleName,
  doubles,
  HuaweiDouble,
  openIn,
  startIn,
  X7Double,
} from '#testing/hosts/index';
import { MiniGameDouble } from '#testing/hosts/MiniGameDouble';

const all = Object.keys(doubles) as DoubleName[];
/** TapTap can't be asked to log in, and some SDKs don't tell of a failure. */
const canBeAsked = (name: DoubleName) => name !== 'TapTap';
const tellsOfFailure = (name: DoubleName) =>
  !['TapTap', 'x7', 'publisher', 'publisher on iOS'].includes(name);

/** Has the server refuse the next `times` credentials or tokens. */
function refuse(game: Game, times: number, what: 'GetToken' | 'Login'): void {
  game.network.toClient = (frame, code) =>
    code === MsgType[what] && times-- > 0
      ? [replyFrame('LoginErrCode', { msgId: MsgType[what] })]
      : [frame];
}

/**
 * Breaks the connection, once no stored token is good any more. The function that it returns tells whether the player
 * has been logged in since.
 */
function breakOff(game: Game): () => boolean {
  const before = session.gameLoadData;
  if (game.device.stored.has('token')) game.device.stored.set('token', 'stale');
  game.network.cut();
  return () => session.gameLoadData !== before;
}

test.each(all)('%s finds back into the game', (name) => {
  const host = doubles[name]();
  const game = startIn(host);
  const isCovered = () => [!!game.find('loadagain/load'), controllers.g_gameContol?._pauseCount];
  if (tellsOfFailure(name)) {
    host.script('login', 'fails', 7004);
    const isBack = breakOff(game);
    expect([game.wait(1.5) && isCovered(), isBack()]).toEqual([[true, 1], false]);
    expect(game.until(isBack).wait(0.1) && isCovered()).toEqual([false, 0]);
  }
  if (canBeAsked(name)) {
    host.script('login', 'held');
    const isBack = breakOff(game);
    // A person may type there, so there is no hurry.
    expect([game.wait(60) && isCovered(), isBack()]).toEqual([[true, 1], false]);
    game.tap('btn_again').until(isBack).wait(0.1);

    // Of two requests, the host answers one.
    host.script('login', 'held', 'held');
    const isBackAgain = breakOff(game);
    game.wait(1.1).network.cut();
    game.wait(1.1);
    host.release(1);
    game.until(isBackAgain, 0.5).wait(0.1);
    host.script('login');
  }
  refuse(game, 2, 'Login');
  game.until(breakOff(game)).wait(0.1);

  refuse(game, Infinity, 'Login');
  breakOff(game);
  game.until(() => game.sees('网络异常'), 20);
  expect(stage.paused).toBe(true);
});

const pressStart = (game: Game) => game.until(() => game.find('btn_start')).tap('btn_start');

test.each(all)('%s offers another try at the start', (name) => {
  const host = doubles[name]();
  const game = openIn(host);
  const isOfferedAgain = () => game.sees('登录失败') && game.find('btn_start');
  refuse(game, Infinity, 'GetToken');
  pressStart(game).until(isOfferedAgain, 2);
  refuse(game, 0, 'GetToken');
  if (host instanceof MiniGameDouble) {
    host.script('login', 'fails');
    game.wait(15).tap('alert/btn_go').until(isOfferedAgain, 2);
  }
  game.wait(15).tap('alert/btn_go').until(() => stage.scene.name === 'Game');
});

test.each(all.filter(canBeAsked))('%s has a button for a login that gets no answer', (name) => {
  const host = doubles[name]().script('login', 'held', 'held');
  const game = openIn(host);
  if (host instanceof MiniGameDouble) pressStart(game);
  game.until(() => game.find('btn_loadGame'), 12);
  host.script('login');
  game.tap('btn_loadGame');
  if (host instanceof MiniGameDouble) game.until(() => stage.scene.name === 'Game');
  else game.enter();
});

test('TapTap has no such button, but says what helps, and a late login still leads on', () => {
  const host = doubles.TapTap().script('login', 'held');
  const game = openIn(host).wait(12);
  expect([game.sees('请重新打开游戏'), game.find('btn_loadGame')]).toEqual([true, undefined]);
  host.release();
  game.enter();
});

test('x7 offers another try to who logs out and then breaks off the login', () => {
  const host = new X7Double('ios');
  const game = startIn(host);
  host.script('login', 'fails');
  client.XiaoQi_OnLogout();
  game.until(() => game.find('btn_loadGame')).tap('btn_loadGame').enter();
});

test('Huawei lets nobody in who breaks off the identity check, and says so', () => {
  const game = openIn(new HuaweiDouble().script('login', 7021));
  game.until(() => game.find('btn_start')).tap('btn_start').wait(1);
  expect([game.sees('实名认证'), game.find('btn_loadGame')]).toEqual([true, undefined]);
  expect(game.wait(60).tap('crowded/btn_back').sees('实名认证')).toBe(true);
});
