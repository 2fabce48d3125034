/*
 * Plays one boss battle in a real browser against a served build, to prove that pointer input
 * reaches the field and the server. The steps build on each other in one battle: drag a general,
 * change the speed, open and close the dialog that pauses, aim a skill, then run to the end.
 */
import { expect, onTestFinished, test } from 'vitest';
import { preparedServers } from '#server/game';
import { launchBrowser, serveBuild, Tab } from '#testing/browser';
import { cellX, cellY } from '../units/geometry.ts';

/** The place in the world a little above a cell, where a general's body is. */
const above = (row: number, column: number) => ({ x: 372 + cellX(column), y: 810 + cellY(row) });

test('against a big boss, a real pointer swaps generals, changes the speed, pauses and aims', async () => {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  // Registered before anything else can fail, so that browser and server close even after a failed
  // step.
  onTestFinished(async () => void await Promise.all([browser.close(), server.close()]));
  const who = { serverIndex: preparedServers.stage60 };
  const seats = () => server.game.edit(({ account }) => account.generals.seats, who);
  server.game.edit(({ account }) => account.gkNum = 59, who);
  const tab = await Tab.open(browser, server.url, { account: 'stage60' });
  const { mouse } = tab.page;
  await tab.enter();
  await tab.waitFor('gameGG');
  await tab.closeOffers();
  await tab.tap('btn_levelStart');
  await tab.waitFor('bossAni');
  await tab.skip(6);
  await tab.waitFor('boss');

  const before = seats();
  await mouse.move(...await tab.onPage(above(7, 1)));
  await mouse.down();
  // The move goes in four steps, as a drag does, and the button is released only once the marker
  // shows.
  await mouse.move(...await tab.onPage(above(7, 3)), { steps: 4 });
  await tab.waitFor('jiant1');
  await mouse.up();
  // The seats are read from the server's account, which the swap reaches with a delay.
  await expect.poll(seats, { timeout: 30_000 }).not.toEqual(before);

  await tab.tap('btn_js');
  await tab.waitFor('×1.5');

  await tab.tap('btn_autoSkill');
  await tab.waitFor('提示');
  const held = await tab.waitFor('boss');
  await tab.skip(2);
  // Two skipped seconds leave the boss in place only if the dialog holds the battle.
  expect(await tab.placeOf('boss')).toEqual(held);
  await tab.tap('取消');

  await tab.tap('skill_0');
  await tab.waitFor('点击战场施放');
  await mouse.click(...await tab.onPage(above(4, 3)));
  await expect.poll(() => tab.placeOf('seconds'), { timeout: 30_000 }).toBeDefined();
  await expect.poll(() => tab.skip(5).then(() => tab.placeOf('gameOver')), { timeout: 60_000 }).toBeDefined();
  expect(tab.errors).toEqual([]);
}, 240_000);
