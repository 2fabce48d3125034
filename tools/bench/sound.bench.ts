/** What would tire an ear: effects that bury the music, sounds and tunes that never change, blows heard late. */
import { build } from 'esbuild';
import type { Page } from 'playwright-core';
import { DEVICE_DELAY } from '#content/sound/effects/timing';
import { pieces } from '#content/sound/music/recipes';
import { assets, type Sound } from '#engine';
import { Chance } from '#rules/chance';
import { listen } from '#server/listen';
import type { Benchmarks } from '#testing/shapes';
import { launchBrowser } from '../browser.ts';
import { forBrowsers } from '../client.ts';
import { buildFolder } from '../folders.ts';
import { play } from '../robot/play.ts';
import { fight } from './fights.ts';
import { once } from './once.ts';
import { type Listening, mostRepeats } from './passages.ts';
import { mean } from './statistics.ts';

const accounts = [
  'stage30',
  'stage60',
  'stage150',
  'stage300',
  'stage600',
  'stage1000',
  'stage2000',
  'stage8600',
] as const;
const PIECE_SECONDS = 240;

/** Runs `work` beside a page that has `mixdown.ts`. */
async function besideMixer<T>(work: (page: Page) => Promise<T>): Promise<T> {
  const [server, browser] = await Promise.all([
    listen({ port: 0, staticDirs: [buildFolder], log() {} }),
    launchBrowser(),
  ]);
  try {
    const page = await browser.newPage();
    const url = `${server.url}/mixer.html`;
    const { outputFiles } = await build({
      ...forBrowsers,
      entryPoints: ['tools/bench/mixdown.ts'],
      write: false,
    });
    await page.route(
      url,
      (route) => route.fulfill({ contentType: 'text/html', body: '<title>Mixer</title>' }),
    );
    await page.goto(url);
    await page.addScriptTag({ type: 'module', content: outputFiles[0].text });
    return await work(page);
  } finally {
    await Promise.all([browser.close(), server.close()]);
  }
}

const measureFights = once(() => {
  const fights = accounts.map((account) => ({ account, ...fight(account) }));
  const chance = new Chance(1);
  const withTake = <Heard extends { sound: Sound }>(heard: Heard) => ({
    ...heard,
    take: chance.pick(heard.sound.takes),
  });
  const music = assets.get('sound', 'sound', 'gameBg')!;
  return besideMixer(async (page) => {
    const measure = (plays: { at: number; sound: Sound }[], seconds: number) =>
      page.evaluate(([heard, length]) => loudnessOf(heard, length), [plays.map(withTake), seconds] as const);
    const musicLoudness = await measure([{ at: 0, sound: music }], PIECE_SECONDS);
    const peaks = new Map<string, number>();
    const peakOf = async (take: string) => {
      const known = peaks.get(take) ?? await page.evaluate((file) => secondsToPeakOf(file), take);
      peaks.set(take, known);
      return known;
    };
    const figures: { overMusic: number; delay: number }[] = [];
    for (const { account, effects, blows, seconds } of fights) {
      const overMusic = await measure(effects, seconds) - musicLoudness;
      const delays: number[] = [];
      for (const { take, ahead } of blows.map(withTake))
        delays.push(1000 * Math.abs(await peakOf(take) + DEVICE_DELAY - ahead));
      figures.push({ overMusic, delay: mean(delays) });
      console.error(
        `${account}: effects ${overMusic.toFixed(1)} LU over music, blows ${mean(delays).toFixed(0)} ms off`,
      );
    }
    return figures;
  });
});

/** What is heard in the robot's first hour. */
const measureHour = once(async () => {
  const takes: string[] = [];
  const listened: Listening[] = [];
  const chance = new Chance(1);
  play({
    seed: 1,
    minutes: 60,
    watch({ device }) {
      const pieceOf = (music: Sound | undefined) =>
        Object.entries(pieces).find(([name]) =>
          assets.get('sound', 'sound', name)?.takes[0] === music?.takes[0]
        )?.[1];
      let piece = pieceOf(device.music);
      let since = device.clock.now;
      const change = (music?: Sound) => {
        if (piece) listened.push({ piece, seconds: (device.clock.now - since) / 1000 });
        [piece, since] = [pieceOf(music), device.clock.now];
      };
      Object.assign(device.audio, {
        playEffect(sound: Sound) {
          takes.push(chance.pick(sound.takes));
          return () => {};
        },
        playMusic: change,
        stopMusic: change,
      });
      device.clock.after(3599, change);
    },
  });
  const counts = new Map<string, number>();
  for (const take of takes) counts.set(take, 1 + (counts.get(take) ?? 0));
  return { commonest: 100 * Math.max(...counts.values()) / takes.length, repeats: mostRepeats(listened) };
});

const worst = (figure: 'overMusic' | 'delay') => async () =>
  Math.max(...(await measureFights()).map((fought) => fought[figure]));

export const benchmarks: Benchmarks = {
  /** In LU: how much louder the effects of a fight are than its music, in the worst prepared account. */
  'effects-over-music': { atMost: 4, measure: worst('overMusic') },
  /** In milliseconds: how far a blow is from the loudest moment of its sound, in the mean of the worst account. */
  'blow-delay': { atMost: 50, measure: worst('delay') },
  /** In percent of all effects of an hour: the one recording that is heard most often. */
  'commonest-take': { atMost: 5, measure: async () => (await measureHour()).commonest },
  /** How often an hour brings the same four bars. */
  'passage-repeats': { atMost: 24, measure: async () => (await measureHour()).repeats },
};
