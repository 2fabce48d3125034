/** What the built game costs in a real browser. */
import { build } from 'esbuild';
import { desktop, type Tab } from '#testing/browser';
import type { Benchmarks } from '#testing/shapes';
import { forBrowsers } from '../client.ts';
import { inTab } from './inTab.ts';
import { once } from './once.ts';
import type { FrameMark } from './page.ts';
import { median } from './statistics.ts';

/** The number of browsers whose median is the frame ratio. */
const BROWSERS = 5;

const FIGHT_SECONDS = 15;

interface TraceEvent {
  name: string;
  /** The processor time of its thread, in microseconds. */
  tts: number;
  args: { data?: { message?: string } };
}

/**
 * The 99th percentile of the frames that the page has marked so, over their median. In processor time, since on the
 * clock the slowest frames are those in which another process had its turn.
 */
function hitchRatioIn(events: TraceEvent[], mark: FrameMark): number {
  const [begins, ends] = ['begins', 'ends'].map((moment) =>
    events.filter(({ name, args }) => name === 'TimeStamp' && args.data?.message === `${mark} ${moment}`)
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

const fightCrowd = () =>
  inTab('stage300', async (tab, url) => {
    await enterBenchPage(tab, url);
    return tab.page.evaluate(() => measureBattle());
  });

const measureCrowd = once(fightCrowd);

/** The median of several browsers, since the frame of PixiJS alone takes longer in one than in the next. */
async function medianFrameRatio(): Promise<number> {
  const ratios = [(await measureCrowd()).frameRatio];
  while (ratios.length < BROWSERS) ratios.push((await fightCrowd()).frameRatio);
  return median(ratios);
}

const measureStages = once(() =>
  inTab('stage2000', async (tab, url) => {
    await enterBenchPage(tab, url);
    const browser = tab.page.context().browser()!;
    await browser.startTracing(tab.page, { categories: ['devtools.timeline'] });
    const load = await tab.page.evaluate(() => playRealStages());
    const { traceEvents } = JSON.parse((await browser.stopTracing()).toString());
    return {
      ...load,
      hitchRatio: hitchRatioIn(traceEvents, 'stage'),
      windowHitchRatio: hitchRatioIn(traceEvents, 'window'),
    };
  })
);

/** Frames a second of a fight, as a player sees it in a window of the usual size. */
const framesOfFight = (renderer: string) =>
  inTab('stage600', async (tab, url) => {
    await tab.page.goto(url);
    await tab.enter();
    // The day's announcement opens by itself.
    await tab.skip(3);
    await tab.closeOffers();
    await tab.tap('btn_levelStart');
    await tab.skip(5);
    return tab.page.evaluate(async (seconds) => {
      const { run } = inspected!;
      const { draw } = run;
      let frames = 0;
      run.draw = () => {
        frames++;
        draw.call(run);
      };
      await new Promise((end) => setTimeout(end, seconds * 1000));
      return frames / seconds;
    }, FIGHT_SECONDS);
  }, { device: desktop, settings: { renderer }, lookedAt: true });

/** How many times more frames a browser without a graphics card draws by itself than if WebGL is forced on it. */
const measureSoftware = async () => await framesOfFight('') / await framesOfFight('webgl');

/** The larger figure of the crowded scene and the real stages. */
const most = async (figure: 'drawCalls' | 'textureBytes') =>
  Math.max((await measureCrowd())[figure], (await measureStages())[figure]);

export const benchmarks: Benchmarks = {
  'frame-ratio': { atMost: 1.5, measure: medianFrameRatio },
  'hitch-ratio': { atMost: 4, measure: async () => (await measureStages()).hitchRatio },
  'window-hitch-ratio': { atMost: 20, measure: async () => (await measureStages()).windowHitchRatio },
  'software-ratio': { atLeast: 2.5, measure: measureSoftware },
  'draw-calls': { atMost: 40, measure: () => most('drawCalls') },
  'texture-megabytes': { atMost: 192, measure: async () => await most('textureBytes') / 2 ** 20 },
};
