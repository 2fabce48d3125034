/** What the built game costs in a real browser. */
import { build } from 'esbuild';
import type { Tab } from '#testing/browser';
import type { Benchmarks } from '#testing/shapes';
import { forBrowsers } from '../client.ts';
import { inTab } from './inTab.ts';
import { once } from './once.ts';
import { median } from './statistics.ts';

interface TraceEvent {
  name: string;
  /** The processor time of its thread, in microseconds. */
  tts: number;
  args: { data?: { message?: string } };
}

/**
 * The 99th percentile of the frames that the page has marked, over their median. In processor time, since on the
 * clock the slowest frames are those in which another process had its turn.
 */
function hitchRatioIn(trace: Buffer): number {
  const events: TraceEvent[] = JSON.parse(trace.toString()).traceEvents;
  const [begins, ends] = ['frame begins', 'frame ends'].map((mark) =>
    events.filter(({ name, args }) => name === 'TimeStamp' && args.data?.message === mark)
      .map(({ tts }) => tts).sort((a, b) => a - b)
  );
  const times = ends.map((end, frame) => end - begins[frame]).sort((a, b) => a - b);
  return times[Math.floor(times.length * 0.99)] / median(times);
}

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

const measureCrowd = once(() =>
  inTab('stage300', async (tab, url) => {
    await enterBenchPage(tab, url);
    return tab.page.evaluate(() => measureBattle());
  })
);

const measureStages = once(() =>
  inTab('stage2000', async (tab, url) => {
    await enterBenchPage(tab, url);
    const browser = tab.page.context().browser()!;
    await browser.startTracing(tab.page, { categories: ['devtools.timeline'] });
    const load = await tab.page.evaluate(() => playRealStages());
    return { ...load, hitchRatio: hitchRatioIn(await browser.stopTracing()) };
  })
);

/** The larger figure of the crowded scene and the real stages. */
const most = async (figure: 'drawCalls' | 'textureBytes') =>
  Math.max((await measureCrowd())[figure], (await measureStages())[figure]);

export const benchmarks: Benchmarks = {
  'frame-ratio': { atMost: 1.5, measure: async () => (await measureCrowd()).frameRatio },
  'hitch-ratio': { atMost: 5, measure: async () => (await measureStages()).hitchRatio },
  'draw-calls': { atMost: 40, measure: () => most('drawCalls') },
  'texture-megabytes': { atMost: 192, measure: async () => await most('textureBytes') / 2 ** 20 },
};
