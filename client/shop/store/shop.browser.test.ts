/*
 * Runs the built game in a real browser against its own server, buys a voucher pack through the
 * shop, and then asks the server what it has recorded.
 */
import { expect, onTestFinished, test } from 'vitest';
import { launchBrowser, serveBuild, Tab } from '#testing/browser';

test('a real browser buys a voucher pack as a test order, and its reports reach the server', async () => {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  // Registered before the tab opens, so that browser and server are closed even if a later step
  // fails.
  onTestFinished(async () => void await Promise.all([browser.close(), server.close()]));
  const tab = await Tab.open(browser, server.url);
  const listed = async (path: string) => (await (await tab.page.request.get(server.url + path)).json()).data;
  await tab.enter();
  await tab.waitFor('gameGG');
  await tab.closeOffers();
  for (const button of ['btn_retraction', 'btn_shops', 'tab_topUp', 'tab_voucher', '6元'])
    await tab.tap(button);
  await tab.waitFor('getAward');

  // The 6元 pack is booked as 600, in hundredths of a yuan.
  expect(await listed('/pay/orders')).toMatchObject([{ amount: 600, route: 'test', state: 'granted' }]);
  expect(await listed('/analytics/reports')).toContainEqual(expect.objectContaining({ report: 'login' }));
  expect(tab.errors).toEqual([]);
});
