/** What a player waits for. With TRAFFIC=1 it also lists every request until the first battle. */
import type { Request } from 'playwright-core';
import { mainButtonNames, mainButtons } from '#core/navigation/mainButtons';
import { phone, type Tab } from '#testing/browser';
import type { Benchmarks } from '#testing/shapes';
import { inTab } from './inTab.ts';
import { once } from './once.ts';
import { secureLine } from './secureLine.ts';
import { Traffic } from './Traffic.ts';

const PATIENCE = { timeout: 120_000 };

/** Waits until a node of this name is shown, and the scene has all its pictures and characters. */
const untilComplete = ({ page }: Tab, name: string) =>
  page.waitForFunction(
    (wanted) => {
      const scene = globalThis.inspected?.stage.scene;
      const shown: string[] = [];
      scene?.walk((node) => node.activeInHierarchy && shown.push(node.name));
      return scene && !scene.awaitsPictures && shown.includes(wanted)
        && inspected?.run.missingIn(scene) === 0;
    },
    name,
    PATIENCE,
  );

/**
 * What a first and a second visit load. The player lingers on the start panel, so that all counts which is fetched
 * behind it.
 */
const measureVisits = once(() =>
  inTab('new', async (tab, url) => {
    const traffic = await Traffic.watch(tab.page);
    async function visit() {
      traffic.forget();
      await tab.page.goto(url, { waitUntil: 'commit' });
      await untilComplete(tab, 'btn_start');
      const startBytes = traffic.bytes;
      await traffic.untilQuiet();
      await tab.enter();
      // Where the tutorial's finger points: the last thing to appear.
      await untilComplete(tab, 'spot');
      if (process.env.TRAFFIC) console.error(`${traffic}`);
      return { startBytes, bytes: traffic.bytes, requests: traffic.requests };
    }
    const first = await visit();
    await traffic.untilQuiet();
    return { first, second: await visit() };
  })
);

/**
 * How many files a visit fetches twice. On a slow line, the page has the panel's files fetched ahead, and the game
 * reads them half-way.
 */
const fetchedTwiceInVisit = () =>
  inTab('new', async (tab, url) => {
    const line = await secureLine(url, { megabits: 1.6, roundTrip: 60 });
    try {
      await tab.page.goto(line.url, { waitUntil: 'commit' });
      await untilComplete(tab, 'btn_start');
      const twice = [...line.asked].filter(([path, times]) => times > 1 && path.startsWith('/assets/'));
      for (const [path, times] of twice) console.error(`${path} was fetched ${times} times`);
      return twice.length;
    } finally {
      line.close();
    }
  }, { device: { ...phone, ignoreHTTPSErrors: true } });

/** The files that five visits fetch twice. That depends on the moment, so one visit proves little. */
async function fetchedTwice(): Promise<number> {
  let sum = 0;
  for (let visit = 0; visit < 5; visit++) sum += await fetchedTwiceInVisit();
  return sum;
}

/**
 * The seconds until the server-list service answers a newcomer on a very slow line, who presses start as soon as the
 * button stands and the game's first large file is on its way behind it. After 15 s he is told that nobody answers.
 */
const answerInVisit = () =>
  inTab('new', async (tab, url) => {
    const { page } = tab;
    const line = await secureLine(url, { megabits: 0.4, roundTrip: 60 });
    // A newcomer has no last server, whose look-up would keep the button back until the line is free.
    await page.addInitScript('delete localStorage.LastLoginServer1');
    try {
      const loading = page.waitForRequest(/\/packs\//, PATIENCE);
      await page.goto(line.url, { waitUntil: 'commit' });
      await tab.waitFor('btn_start', 120);
      await loading;
      await tab.tap('yjsjdi');
      const isEntry = (request: Request) => request.url().includes('get_server?');
      const ended = Promise.race([
        page.waitForEvent('requestfinished', isEntry),
        page.waitForEvent('requestfailed', isEntry),
      ]);
      await tab.tap('btn_start');
      const request = await ended;
      return request.failure() ? Infinity : request.timing().responseEnd / 1000;
    } finally {
      line.close();
    }
  }, { device: { ...phone, ignoreHTTPSErrors: true } });

/** The longest of three visits, since the answer's luck depends on the moment. */
async function answerToSlowStart(): Promise<number> {
  const seconds: number[] = [];
  while (seconds.length < 3) seconds.push(await answerInVisit());
  return Math.max(...seconds);
}

/** How much the first frame of the game lacks when the player presses start at once. */
const lateInFirstFrame = () =>
  inTab('new', async (tab, url) => {
    await Traffic.watch(tab.page);
    await tab.page.goto(url);
    await tab.waitFor('btn_start');
    await tab.untilShown();
    const missing = tab.page.evaluate(() =>
      new Promise<number>((tell) => {
        const { run, stage } = inspected!;
        run.onSceneShown = () => tell(run.missingIn(stage.scene));
      })
    );
    await tab.enter();
    return missing;
  });

/**
 * How much the windows behind the shelf's buttons lack half a second after a tap, on another account than those that
 * the build rehearses with. A window that isn't shown counts as one.
 */
const lateAfterTaps = () =>
  inTab('stage600', async (tab, url) => {
    const { page } = tab;
    await Traffic.watch(page);
    await page.goto(url);
    await tab.enter();
    await page.waitForTimeout(30_000);
    let late = 0;
    for (const name of mainButtonNames.filter((button) => mainButtons[button].place === 'shelf')) {
      // Offers open one after the other.
      await page.waitForFunction(
        () => {
          const { windows } = inspected!;
          const open = windows.getLayerNode()?.shownChildren.length;
          windows.hideAll();
          return !open;
        },
        undefined,
        { ...PATIENCE, polling: 500 },
      );
      if (!await tab.placeOf(name)) continue;
      const missing = page.evaluate(async () => {
        await new Promise((tapped) => document.addEventListener('pointerup', tapped, { once: true }));
        await new Promise((over) => setTimeout(over, 500));
        const { run, windows } = inspected!;
        const layer = windows.getLayerNode()!;
        return run.missingIn(layer) || Number(layer.shownChildren.every((root) => root.awaitsPictures));
      });
      await tab.tap(name);
      if (await missing) console.error(`${name}: ${await missing} missing`);
      late += await missing;
    }
    return late;
  });

export const benchmarks: Benchmarks = {
  'start-bytes': { atMost: 1_200_000, measure: async () => (await measureVisits()).first.startBytes },
  'battle-bytes': { atMost: 3_500_000, measure: async () => (await measureVisits()).first.bytes },
  'battle-requests': { atMost: 80, measure: async () => (await measureVisits()).first.requests },
  'revisit-requests': { atMost: 20, measure: async () => (await measureVisits()).second.requests },
  'slow-start-seconds': { atMost: 5, measure: answerToSlowStart },
  'fetched-twice': { atMost: 0, measure: fetchedTwice },
  'late-pictures': { atMost: 0, measure: async () => await lateInFirstFrame() + await lateAfterTaps() },
};
