/** The pace of the whole game, as the worst of three seeds that play side by side. Only `npm run bench long` runs it. */
import type { Benchmarks } from '#testing';
import { once } from '../bench/once.ts';
import { runBundled } from '../bundled.ts';
import { type Campaign, dayOfLastStage, readCampaign } from './campaign.ts';
import { unusedFeatures } from './usage.ts';

const MOST_DAYS = 45;
const seeds = [1, 2, 3];

async function play(seed: number): Promise<Campaign> {
  if (!await runBundled(`import '#tools/robot/main';`, [`${seed}`, '--days', `${MOST_DAYS + 7}`]))
    throw new Error(`The run of seed ${seed} broke off.`);
  return readCampaign({ seed });
}

const playAll = once(() => Promise.all(seeds.map(play)));

const worst = (figure: (campaign: Campaign) => number) => async () =>
  Math.max(...(await playAll()).map(figure));

/** The most days in a row without a new stage, until the last one is cleared. */
function longestStall(campaign: Campaign): number {
  const stages = campaign.stages.slice(0, dayOfLastStage(campaign) || undefined);
  return Math.max(...stages.map((stage, day) => day - stages.indexOf(stage)));
}

function countUnused({ answered }: Campaign): number {
  const unused = unusedFeatures(answered);
  if (unused.length) console.error(`Never used: ${unused.join(', ')}`);
  return unused.length;
}

export const benchmarks: Benchmarks = {
  'days-to-2000': { atMost: MOST_DAYS, measure: worst((campaign) => dayOfLastStage(campaign) || Infinity) },
  'longest-stall': { atMost: 1, measure: worst(longestStall) },
  'features-unused': { atMost: 0, measure: worst(countUnused) },
  'long-dead-ends': {
    atMost: 0,
    measure: worst(({ entries }) => entries.filter(({ kind }) => kind === 'stuck').length),
  },
};
