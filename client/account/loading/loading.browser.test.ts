/*
 * Plays the built game in a browser while its downloads are spoilt, and repairs them as a player
 * would. `broken` selects the files that are answered with HTML, and it changes before each retry:
 * first the manifest and the pictures, then the pictures alone, then a pack, then nothing. The
 * last part answers every asset with 404 and expects a reload.
 */
import { expect, onTestFinished, test } from 'vitest';
import { launchBrowser, serveBuild, Tab } from '#testing/browser';

test('a manifest, a picture and a pack that fail to load are each brought by a retry, and a missing one by a reload', async () => {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  onTestFinished(async () => void await Promise.all([browser.close(), server.close()]));
  const tab = await Tab.open(browser);
  let broken: RegExp | undefined = /resources\.json|\.webp$/;
  await tab.page.route(
    '**/assets/**',
    (route) => broken?.test(route.request().url()) ? route.fulfill({ body: '<html>' }) : route.continue(),
  );
  async function retry(nextBroken?: RegExp): Promise<void> {
    await expect.poll(() => tab.skip(0.5).then(() => tab.placeOf('btn_retry')), { timeout: 60_000 })
      .toBeDefined();
    // Must precede the tap, which sends the new requests.
    broken = nextBroken;
    await tab.tap('btn_retry');
  }

  // Before the first scene, the page itself asks.
  await tab.page.goto(server.url);
  const link = tab.page.getByText('重试');
  await link.waitFor({ timeout: 120_000 });
  broken = /\.webp$/;
  await link.click();

  await retry(/packs\/.*json/);
  await retry();
  await tab.enter();
  expect(tab.errors).toEqual([]);

  // Some time after a deploy, the server no longer has what an older page asks for.
  await tab.page.route('**/assets/**', (route) => route.fulfill({ status: 404 }));
  await tab.page.reload();
  await link.waitFor({ timeout: 120_000 });
  await tab.page.unroute('**/assets/**');
  // The wait is set up before the click, so the load event can't slip by.
  await Promise.all([tab.page.waitForEvent('load', { timeout: 60_000 }), link.click()]);
});
