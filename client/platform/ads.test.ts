/*
 * Plays requests for rewarded videos against doubles of the hosts, which are scripted to load,
 * show, fail or stay silent. A request goes through `ask`, whose list records the callbacks, while
 * the double tells how often it was asked to show something. The first tests run for each host,
 * with its habits taken from a table. The later ones cover hosts without a unit, and skips, where
 * the client's number and the server's account must agree. Times matter throughout, because a
 * request may be given up after 15 seconds.
 */
import { describe, expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { X } from '#core/X';
import { breakAt, type Game } from '#testing';
import { doubles, startIn, WeChatDouble } from '#testing/hosts/index';
import { G_WXADMgr } from './ads.ts';

/** Asks for a video. The list gets each answer to this request. */
function ask(game: Game): boolean[] {
  const answers: boolean[] = [];
  G_WXADMgr.createVideo('幸运抽奖', ({ completed }) => answers.push(completed));
  game.wait(0.4);
  // The list stays live: a video that ends after this return still adds its answer, so a test can
  // ask first and compare later.
  return answers;
}

/**
 * `unloadable` is what a request hears when loading fails, and nothing at all where it is empty.
 * `silentClose` is the result of a close without a record, and `attempts` is how often a failing
 * show is asked for in all, the first time included.
 */
const hosts = [
  { name: 'WeChat', unloadable: [], silentClose: true, attempts: 4 },
  { name: 'ByteDance', unloadable: [], silentClose: true, attempts: 4 },
  { name: 'vivo', unloadable: [], silentClose: false, attempts: 1 },
  { name: 'Huawei', unloadable: [false], silentClose: false, attempts: 1 },
  { name: 'OPPO', unloadable: [false], silentClose: true, attempts: 1 },
] as const;

describe.each(hosts)('a video on $name', ({ name, unloadable, silentClose, attempts }) => {
  function start() {
    const host = doubles[name]();
    // ByteDance has no unit without this setting, and would then give no answer.
    return { host, game: startIn(host, { settings: { videoId_tt: 'unit' } }) };
  }

  test('answers each request once, and none that comes while it plays', () => {
    const { host, game } = start();
    host.script('loadVideo', 'twice').script('showVideo', 'twice');
    // The second request comes after 30 seconds, twice the patience, and is still refused because
    // the host has said that the video shows. The double's `playing` is kept from before the end,
    // to send a second close that must change nothing.
    const answers = [{ isEnded: true }, { isEnded: false }, undefined].flatMap((record) => {
      const first = ask(game);
      const second = ask(game.wait(30));
      const { playing } = host;
      host.endVideo(record);
      playing?.closed({ isEnded: true });
      game.wait(0.3);
      return [first, second];
    });
    expect(answers).toEqual([[true], [], [false], [], [silentClose], []]);
    // Three requests make three shows although the events come twice. The video that ended counts,
    // and so does the silent close where the host trusts it: 2 videos there, else 1.
    expect([host.asked('showVideo').length, g_DataMgr.starSaverData.videoCount]).toEqual([
      3,
      1 + Number(silentClose),
    ]);
  });

  test('counts by its own events, however late it loads and whether or not the host says that it shows', () => {
    const { host, game } = start();
    host.script('loadVideo', 'held').script('showVideo', 'untold');
    const answers = ask(game);
    // With the 0.4 seconds in `ask` this makes 13.4, just inside the patience of 15. The 30
    // seconds after the release show that no timer ends a video once it was asked to show.
    game.wait(13);
    host.release();
    game.wait(30);
    host.endVideo({ isEnded: true });
    expect(answers).toEqual([true]);
  });

  test('may be loaded before the host has handed it over', () => {
    const { host, game } = start();
    host.script('loadVideo', 'at once');
    const answers = ask(game);
    host.endVideo({ isEnded: true });
    expect(answers).toEqual([true]);
  });

  test('that fails or never comes leaves the way free for the next', () => {
    const { host, game } = start();
    host.script('loadVideo', 'fails');
    expect([ask(game), game.sees('广告正在准备中')]).toEqual([unloadable, name === 'Huawei']);

    // One failure more than the most attempts, so that a host that retries stops by its own limit
    // of 4 and not because a show succeeds.
    host.script('showVideo', 'fails', 'fails', 'fails', 'fails', 'fails');
    expect([ask(game), host.asked('showVideo').length]).toEqual([[false], attempts]);

    host.script('showVideo', 'held');
    const unanswered = ask(game);
    // The show has been silent for at least 15 seconds by now, so the new request first ends the
    // old one with false and then plays.
    const next = ask(game.wait(15));
    host.endVideo({ isEnded: true });
    expect([unanswered, next]).toEqual([[false], [true]]);
  });
});

test.each(['ByteDance', 'publisher'] as const)('%s has no video unit, and gives no answer', (name) => {
  const host = doubles[name]();
  expect([ask(startIn(host)), host.asked('createRewardedVideo')]).toEqual([[], []]);
});

// With -1 the number stays as it is and no tip appears. With 1 it falls to 0, the tip says so, and
// the next request plays a video.
test.each([[-1, -1, false], [1, 0, true]])(
  '%i skips spare a video and leave %i',
  (skips, left, playsNext) => {
    const host = new WeChatDouble();
    const game = startIn(host, { prepare: ({ account }) => account.platform.jumpAdNum = skips });
    expect([ask(game), game.sees('剩余广告跳过次数：0')]).toEqual([[true], playsNext]);
    expect([g_DataMgr.buyData.jumpAdNum, game.account.platform.jumpAdNum]).toEqual([left, left]);
    // The list from `ask` is truthy even when empty, so the comparison rests on `playing` alone.
    expect(ask(game) && !!host.playing).toBe(playsNext);
  },
);

test('a second tap on a silent line spends no second skip', () => {
  const game = startIn(new WeChatDouble(), { prepare: ({ account }) => account.platform.jumpAdNum = 5 });
  // Nothing reaches the server, so the claim for the first skip stays open and the second request
  // finds it still waiting.
  game.network.toServer = () => [];
  const answers = [ask(game)];
  game.network.toServer = (frame) => [frame];
  breakAt('TryJumpAd')(game.wait(5));
  answers.push(ask(game));
  game.wait(30);
  // One of 5 skips is spent, leaving 4, and it counts as one video. The second request ends
  // without a callback.
  expect([answers, game.account.platform.jumpAdNum, g_DataMgr.starSaverData.videoCount]).toEqual([
    [[true], []],
    4,
    1,
  ]);
});

test('a skip that the server refuses plays the video, which is then counted', () => {
  const host = new WeChatDouble();
  const game = startIn(host);
  let rewards = 0;
  // Only the client's number is raised. The server's account has no such skips and refuses, which
  // leads on to the video.
  g_DataMgr.buyData.jumpAdNum = 3;
  X.lookVideoAd('幸运抽奖', () => rewards++);
  game.wait(0.4);
  host.endVideo({ isEnded: true });
  expect([rewards, game.wait(0.2).account.platform.videoCount, host.asked('adShown').length]).toEqual([
    1,
    1,
    1,
  ]);
});
