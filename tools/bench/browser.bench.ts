/** What the built game costs in a real browser. */
import { build } from 'esbuild';
import type { Tab } from '#testing/browser';
import type { Benchmarks } from '#testing/shapes';
import { forBrowsers } from '../client.ts';
import { inTab, shared } from './inTab.ts';

/** Only an isolated page has a clock that is fine enough for a single frame. */
const isolation = {
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Embedder-Policy': 'require-corp',
};

/** Enters the game with `page.ts` as its script. */
async function enterBenchPage(tab: Tab, url: string): Promise<void> {
  const { outputFiles } = await build({ ...forBrowsers, entryPoints: ['tools/bench/page.ts'], write: false });
  await tab.page.route(
    '**/code/game-*.js',
    (route) => route.fulfill({ contentType: 'text/javascript', body: outputFiles[0].text }),
  );
  await tab.page.goto(url);
  await tab.enter();
}

const measureCrowd = shared(() =>
  inTab('stage300', async (tab, url) => {
    await enterBenchPage(tab, url);
    return tab.page.evaluate(() => measureBattle());
  })
);

const measureStages = shared(() =>
  inTab('stage2000', async (tab, url) => {
    await enterBenchPage(tab, url);
    return tab.page.evaluate(() => measureRealStages());
  }, isolation)
);

/** Of the crowded scene and the real stages. */
const most = async (figure: 'drawCalls' | 'textureBytes') =>
  Math.max((await measureCrowd())[figure], (await measureStages())[figure]);

export const benchmarks: Benchmarks = {
  'frame-ratio': { atMost: 1.5, measure: async () => (await measureCrowd()).frameRatio },
  'hitch-ratio': { atMost: 5, measure: async () => (await measureStages()).hitchRatio },
  'draw-calls': { atMost: 40, measure: () => most('drawCalls') },
  'texture-megabytes': { atMost: 192, measure: async () => await most('textureBytes') / 2 ** 20 },
};
