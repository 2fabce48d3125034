/**
 * Plays a part of the stops, by touch and by mouse in turn. With `TOUR=touch` or `TOUR=mouse` it plays them all, and
 * leaves two pictures of each in `gallery/tour/`.
 */
import { expect, test, type TestContext } from 'vitest';
import { itemType } from '#server/core/index';
import { preparedServers } from '#server/game';
import { desktop, launchBrowser, phone, serveBuild, Tab } from '../browser.ts';
import { noteRequests, setClock } from './inPage.ts';
import { type Stop, stops } from './stops.ts';
import { Tourist } from './Tourist.ts';

const { TOUR } = process.env;

/** A Friday and the 1st, 20:01 in UTC+8: the camp war runs, the world boss is there, and the alliance war signs up. */
const EVENING = Date.UTC(2026, 4, 1, 12, 1);

/** One or two of each group and of each kind of window, all on one account. */
const SHORT_TOUR = 'mail chat astrology mounts pond skewers alliance bossChallenge arena'.split(' ');

const legs = Object.entries<Stop[]>(stops).map(([account, all]) => ({
  account: account as keyof typeof stops,
  stops: TOUR ? all : all.filter(([feature]) => account === 'stage2000' && SHORT_TOUR.includes(feature)),
})).filter((leg) => leg.stops.length > 0);

async function play(leg: typeof legs[number], { onTestFinished }: TestContext): Promise<void> {
  const clock = { seconds: 0 };
  const now = () => EVENING + 1000 * clock.seconds;
  const [server, browser] = await Promise.all([serveBuild({ now, seed: 1 }), launchBrowser()]);
  onTestFinished(async () => void await Promise.all([browser.close(), server.close()]));
  // A prepared account has spent its gold, and a step of the five elements costs more than a day brings.
  server.game.edit((context) => context.grant([[itemType.coin, 1e6]]), {
    serverIndex: preparedServers[leg.account],
  });
  const device = TOUR === 'mouse' ? desktop : phone;
  const tab = await Tab.open(browser, undefined, { account: leg.account, device, lookedAt: !!TOUR });
  await tab.page.addInitScript(noteRequests);
  await tab.page.addInitScript(setClock, EVENING);
  await tab.page.goto(server.url);
  await tab.enter();
  await tab.hold();

  const tourist = new Tourist(tab, clock, async (name) => {
    await tab.draw();
    if (!TOUR) return;
    await tab.page.locator('canvas').screenshot({ path: `gallery/tour/${TOUR}/${leg.account}-${name}.png` });
  });
  for (const stop of leg.stops) {
    await tourist.visit(stop);
    expect(tab.errors, `the errors of ${stop[0]}`).toEqual([]);
    if (!TOUR) tab.byTouch = !tab.byTouch;
  }
}

test.concurrent.for(legs)('a browser opens and uses the features of $account', { timeout: 900_000 }, play);
