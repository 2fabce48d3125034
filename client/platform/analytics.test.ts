/*
 * Checks the reports that the client sends to the analytics service, mostly by reading back what
 * the development server has listed. It also looks at the raw request body for field order and
 * signature, and lets the service fail in several ways while the game starts. The last test starts
 * on WeChat, where the reported ids and source differ from the browser's.
 */
import { createHash } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { stage } from '#engine';
import { Game, startGame } from '#testing';
import { startIn, WeChatDouble } from '#testing/hosts/index';
import { BigDataSDK, report } from './analytics.ts';

/**
 * The server lists the newest report first; reversed, they stand in the order of sending.
 */
const listed = (game: Game): { report: string }[] =>
  JSON.parse(game.server.http('GET', '/analytics/reports').body).data.reverse();

test('the server lists the first load, the login and the time online', () => {
  const game = startGame().wait(30);
  const node = String(game.serverIndex);
  const userId = game.device.stored.get('UIDClient');
  // The signs `&`, `=`, `+` and `%` have a meaning in a form body, so the event arrives whole only
  // if it was encoded.
  report('custom_event', { event: '甲&type=9+1%' });
  expect(listed(game.wait(0.1))).toMatchObject([
    { report: 'load', type: '1', userId, node: '1' },
    { report: 'login', userId: '1', node, platform: '3', source: '1' },
    { report: 'load', type: '2', userId },
    { report: 'online_time', len: '30', node },
    { report: 'custom_event', event: '甲&type=9+1%' },
  ]);
});

test('a report keeps the order of its fields, and is signed over the sorted ones', () => {
  const game = startGame({ settings: { analyticsAppId: 'app', analyticsSecret: 'other' } });
  // Spied on after the start, so that the first recorded call is the report below and not one from
  // loading.
  const http = vi.spyOn(game.device, 'http');
  const timestamp = Math.round(game.device.now() / 1000);
  report('load', { type: 1, len: 0, userId: 'u', node: 1 });
  // The keys are in alphabetical order and the secret follows the last `&` without a name. The
  // body sends the fields in another order, with `sign` at the end and no secret.
  const signed = `appid=app&len=0&node=1&platform=3&source=1&timestamp=${timestamp}&type=1&userId=u&other`;
  const sign = createHash('md5').update(signed).digest('hex');
  expect(http.mock.calls[0][0].body).toBe(
    `appid=app&userId=u&platform=3&source=1&node=1&timestamp=${timestamp}&type=1&len=0&sign=${sign}`,
  );
  // The development server has another secret, and so drops the report.
  expect(listed(game.wait(0.1))).toEqual([]);

  BigDataSDK.isTestServer = true;
  report('login');
  expect(http).toHaveBeenCalledOnce();
});

// In turn: no answer at all, a failed connection, a body that isn't JSON, and JSON that holds no
// object.
test.each([
  undefined,
  { status: 0, body: '' },
  { status: 200, body: '<html>' },
  { status: 200, body: 'null' },
])(
  'a service that answers %j stops nothing',
  (response) => {
    const game = new Game();
    const http = game.network.http.bind(game.network);
    game.network.http = (request, done) =>
      request.url.includes('analytics') ? response && done(response) : http(request, done);
    // The reload sends the loading reports through the replaced `http`, and 31 seconds take in the
    // report of the time online, due after 30.
    game.reload().wait(31);
    expect(stage.scene.name).toBe('Game');
  },
);

test('WeChat reports its user id and an advertisement as the source, and starts the acquisition SDK', () => {
  const host = new WeChatDouble();
  host.launch = { scene: 1045, query: {} };
  const game = startIn(host, { prepare: ({ account }) => account.name = '阿斗' });
  // The two ids differ in use: the report carries `login` as its user, while the acquisition SDK
  // is registered with `id`.
  const { login, id, source } = game.account;
  expect(listed(game)).toContainEqual(
    expect.objectContaining({ report: 'login', userId: login, source: '3', platform: '1' }),
  );
  expect([source, host.asked('register')]).toEqual(['3', [{
    name: '阿斗',
    version: 1114,
    wx_openid: String(id),
  }]]);
});
