/** How each build gets its login; the hosts are played by the test. */
import { afterEach, expect, test, vi } from 'vitest';
import { stage } from '#engine';
import { type PlatformName, session } from '#core/session';
import { decodeFrame } from '#protocol/frame';
import { MsgType } from '#protocol/MsgType';
import { Game, type GameOptions, startGame } from '#testing';
import { hostGlue } from './hostGlue.ts';
import { connection } from './connection.ts';
import { exchange, GetToken } from './login.ts';

afterEach(() => void vi.restoreAllMocks());

/** `steps` gets the names of the login's requests, and "host" for each login at the host or SDK. */
function onHost(platform: PlatformName, options?: GameOptions) {
  const game = new Game(options);
  const steps: string[] = [];
  vi.spyOn(hostGlue, 'detectPlatform').mockReturnValue(platform);
  // Answers within the call itself. That works because `loginAtHost` sets `tokenFailure` before it
  // calls the host; without that flag `exchange` would drop the credential.
  vi.spyOn(hostGlue, 'TestLogin').mockImplementation(() => {
    steps.push('host');
    exchange('credential');
  });
  // Native builds send this credential in their first GetToken, without asking the SDK.
  vi.spyOn(hostGlue, 'prepareLoading').mockImplementation((ready) => {
    connection.xiaoqiTokenId = 'credential';
    ready();
  });
  game.network.toServer = (frame) => {
    const { code } = decodeFrame(frame);
    if (code === MsgType.Login || code === MsgType.GetToken) steps.push(MsgType[code]);
    return [frame];
  };
  return { game, steps };
}

// wx stores its token, so a reconnect needs only Login. HUAWEI_Runtime asks its host on every
// opening. Brind has spent its credential by the first GetToken, so the second goes out empty, is
// refused, and only then is the SDK asked.
test.each(
  [
    ['wx', 'host GetToken Login', 'Login'],
    ['HUAWEI_Runtime', 'host GetToken Login', 'host GetToken Login'],
    ['Brind', 'GetToken Login', 'GetToken host GetToken Login'],
  ] as const,
)('%s logs in by "%s", and after a lost connection by "%s"', (platform, first, again) => {
  const { game, steps } = onHost(platform);
  game.openPage().enter();
  // `splice(0)` also empties the list, so the later check sees the steps of the reconnect alone.
  expect(steps.splice(0).join(' ')).toBe(first);
  const before = session.gameLoadData;
  game.network.cut();
  // Each login reply is a new object, so a changed reference shows that the second login was
  // answered, even for the same player.
  game.until(() => session.gameLoadData !== before);
  expect([steps.join(' '), session.gameLoadData?.id]).toEqual([again, before?.id]);
});

test('a stored token that the server refuses is replaced', () => {
  // Both entries are needed: without an `openid` the stored token isn't tried.
  const { game, steps } = onHost('wx', { storage: { token: 'stale', openid: 'someone' } });
  game.openPage().enter();
  expect(steps.join(' ')).toBe('Login host GetToken Login');
});

test('the third token exchange without an answer is given up', () => {
  const game = startGame();
  game.network.toServer = (frame, code) => code === MsgType.GetToken ? [] : [frame];
  // The count goes 0, 1, 2; the third call finds 2, resets it and shows the tip, so the fourth
  // starts afresh. The longer wait follows only the tip, which must be gone before the fourth call
  // looks for it.
  const gaveUp = [1, 2, 3, 4].map(
    () => (GetToken('credential'), game.wait(0.2).sees('登入超时') && game.wait(2)),
  );
  expect(gaveUp.map(Boolean)).toEqual([false, false, true, false]);
});

test('OPPO asks for consent before the start panel', () => {
  const { game } = onHost('OPPO');
  game.openPage().until(() => game.find('btnOK'));
  // The elements are evaluated in order, so `btn_start` is looked for after the tap that was
  // turned down.
  expect([game.tap('btnOK').sees('请先阅读并同意用户协议和隐私协议'), game.find('btn_start')]).toEqual([
    true,
    undefined,
  ]);
  game.tap('UIPrivacy/btn_true').tap('btnOK').tap('btn_start').until(() => stage.scene.name === 'Game');
});
