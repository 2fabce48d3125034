/** What the built game costs in a real browser. */
import { build } from 'esbuild';
import { launchBrowser, serveBuild, Tab, type TabOptions } from '#testing/browser';
import type { Benchmarks } from '#testing/shapes';
import { forBrowsers } from '../client.ts';
import type { BattleFigures } from './page.ts';

/** Opens a blank tab for `work`, and closes everything after it. */
async function inTab<T>(
  account: TabOptions['account'],
  work: (tab: Tab, url: string) => Promise<T>,
): Promise<T> {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  try {
    const tab = await Tab.open(browser, undefined, { account }), result = await work(tab, server.url);
    if (tab.errors.length) throw new Error(tab.errors.join('\n'));
    return result;
  } finally {
    await Promise.all([browser.close(), server.close()]);
  }
}

const measureBytes = () =>
  inTab('afterTutorial', async (tab, url) => {
    const sizes: Promise<number>[] = [];
    tab.page.on(
      'requestfinished',
      (request) => sizes.push(request.sizes().then((size) => size.responseBodySize)),
    );
    const bytesWhenQuiet = async () => {
      for (let seen = -1; seen < sizes.length; await tab.page.waitForTimeout(2000)) seen = sizes.length;
      return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
    };
    // The figures load behind the start panel. Held back, they also show that the panel doesn't need them.
    let release = () => {};
    const released = new Promise<void>((resolve) => release = resolve);
    await tab.page.route('**/roleBundle.json', (route) => released.then(() => route.continue()));
    await tab.page.goto(url);
    await tab.waitFor('btn_start');
    const start = await bytesWhenQuiet();
    release();
    await tab.enter();
    await tab.skip(3);
    return { start, battle: await bytesWhenQuiet() };
  });

const measureFrames = () =>
  inTab('stage300', async (tab, url): Promise<BattleFigures> => {
    const { outputFiles } = await build({
      ...forBrowsers,
      entryPoints: ['tools/bench/page.ts'],
      write: false,
    });
    await tab.page.route(
      '**/game.js',
      (route) => route.fulfill({ contentType: 'text/javascript', body: outputFiles[0].text }),
    );
    await tab.page.goto(url);
    await tab.enter();
    return tab.page.evaluate(() => measureBattle());
  });

let bytes: ReturnType<typeof measureBytes> | undefined, frames: ReturnType<typeof measureFrames> | undefined;

export const benchmarks: Benchmarks = {
  'start-bytes': { atMost: 2_000_000, measure: async () => (await (bytes ??= measureBytes())).start },
  'battle-bytes': { atMost: 6_000_000, measure: async () => (await (bytes ??= measureBytes())).battle },
  'frame-ratio': { atMost: 1.5, measure: async () => (await (frames ??= measureFrames())).frameRatio },
  'draw-calls': { atMost: 40, measure: async () => (await (frames ??= measureFrames())).drawCalls },
  'texture-megabytes': {
    atMost: 192,
    measure: async () => (await (frames ??= measureFrames())).textureBytes / 2 ** 20,
  },
};
