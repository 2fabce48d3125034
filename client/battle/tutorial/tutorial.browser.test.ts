/*
 * Plays the opening lessons against a served build in a real browser. Each tap waits for a named
 * window, node or spoken line, so the order of the waits follows the order of the tutorial's
 * steps.
 */
import { expect, onTestFinished, test } from 'vitest';
import { launchBrowser, serveBuild, Tab } from '#testing/browser';

test('a beginner with a real finger seats a general, wins, recruits and seats the second', async () => {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  // Registered before the tab opens, so a failure in any later line still closes both the browser
  // and the server.
  onTestFinished(async () => void await Promise.all([browser.close(), server.close()]));
  const tab = await Tab.open(browser, server.url, { account: 'new' });
  // Each poll skips ahead before it looks, so waiting itself moves the game on.
  const playUntil = (name: string) =>
    expect.poll(() => tab.skip(1).then(() => tab.placeOf(name)), { timeout: 60_000 }).toBeDefined();
  await tab.enter();

  await tab.tap('spot');
  await tab.waitFor('UIIwjsz');
  await tab.tap('spot');
  await playUntil('btn_next');
  await tab.tap('btn_next');

  await tab.tap('spot');
  await tab.waitFor('赶紧来一发！');
  await tab.tap('spot');
  await playUntil('getNCard');
  // The cards turn by taps anywhere.
  await expect.poll(() => tab.tap('hbg').then(() => tab.placeOf('spot')), { timeout: 60_000 }).toBeDefined();
  await tab.tap('spot');

  await tab.waitFor('太棒了！获得一个稀有武将！赶紧上阵！');
  await tab.tap('spot');
  await tab.waitFor('UIIwjsz');
  await tab.tap('spot');
  await tab.waitFor('升级武将可以提升战斗力，记得升级哟！');
  await tab.tap('spot');
  await tab.waitFor('UIgeneral');
  expect(tab.errors).toEqual([]);
}, 240_000);
