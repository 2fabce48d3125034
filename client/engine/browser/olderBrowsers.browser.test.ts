/*
 * Enters the built game in a browser whose newer functions are deleted before the page's scripts
 * run, and expects no errors; then takes away one more and expects the message that the browser is
 * too old.
 */
import { expect, onTestFinished, test } from 'vitest';
import { launchBrowser, serveBuild, Tab } from '#testing/browser';

test('a browser that lacks the newer functions plays, and one that is older still is told so', async () => {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  onTestFinished(async () => void await Promise.all([browser.close(), server.close()]));
  const tab = await Tab.open(browser);
  await tab.page.addInitScript(() => {
    for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with', 'findLast', 'findLastIndex'])
      Reflect.deleteProperty(Array.prototype, name);
    Reflect.deleteProperty(AbortSignal, 'timeout');
    Reflect.deleteProperty(globalThis, 'structuredClone');
  });
  await tab.page.goto(server.url);
  await tab.enter();
  expect(tab.errors).toEqual([]);

  // The earlier deletions run again at the reload, and olderBrowsers.ts has no substitute for
  // hasOwn.
  await tab.page.addInitScript(() => void Reflect.deleteProperty(Object, 'hasOwn'));
  await tab.page.reload({ waitUntil: 'commit' });
  await tab.page.getByText('这个浏览器版本太旧').waitFor();
});
