/*
 * Runs the built game in a real browser, where sockets, page loads and tabs are real. One test
 * stops the server twice, first briefly and then for longer, restarts it each time for the same
 * tab, and lets a second tab take over the account. The other opens two addresses that differ in
 * their fragment and asks the server who is online.
 */
import { expect, onTestFinished, test } from 'vitest';
import { globalIdOf } from '#rules/globalIds';
import { preparedServers } from '#server/game';
import { temporaryFile } from '#server/testFiles';
import { launchBrowser, serveBuild, Tab } from '#testing/browser';

test('a server is killed briefly and for good, and a second tab takes the account', async () => {
  const database = temporaryFile();
  const browser = await launchBrowser();
  let server = await serveBuild({ database });
  const { url } = server;
  // Port and database must stay the same, as the open tab goes on calling the old address and its
  // account has to outlive the restart.
  const restart = () => serveBuild({ database, port: Number(new URL(url).port) });
  onTestFinished(async () => {
    await browser.close();
    // `server` is read when the test ends, so this closes the latest restart.
    await server.close();
  });

  const tab = await Tab.open(browser, url);
  const isGone = (name: string) =>
    expect.poll(() => tab.skip(0.1).then(() => tab.placeOf(name)), { timeout: 60_000 }).toBeUndefined();
  await tab.enter();
  await tab.waitFor('gameGG');
  await tab.closeOffers();
  await tab.tap('btn_levelStart');
  await isGone('btn_levelStart');
  await tab.hold();
  await server.close();
  await tab.waitFor('loadagain');
  server = await restart();
  await isGone('loadagain');

  await server.close();
  await tab.waitFor('loadagain');
  await tab.skip(12);
  server = await restart();
  await tab.tap('确认');
  // The wait for the page load begins before the click, or a quick reload could be missed.
  await Promise.all([tab.page.waitForEvent('load'), tab.page.getByText('重新开始').click()]);
  await tab.enter();

  await tab.hold();
  const second = await Tab.open(browser, url);
  await second.enter();
  await tab.waitFor('您的账号在其他地方重复登入，点击退出');
  // The browser itself reports each connection that fails.
  expect([...tab.errors, ...second.errors].filter((error) => !/ERR_|WebSocket connection/.test(error)))
    .toEqual([]);
}, 240_000);

test('the address names the account, so that two tabs are two players', async () => {
  const browser = await launchBrowser();
  const server = await serveBuild();
  onTestFinished(async () => {
    await browser.close();
    await server.close();
  });
  for (const fragment of ['', '#2']) {
    const tab = await Tab.open(browser, server.url + fragment);
    await tab.enter();
    await tab.hold();
  }
  const online = server.game.edit(
    (context) => context.accounts('server').filter((account) => context.isOnline(globalIdOf(account))),
    { serverIndex: preparedServers.afterTutorial },
  );
  expect(online.map(({ login }) => login)).toEqual(['1', '2']);
}, 240_000);
