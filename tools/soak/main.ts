/** Reads the options, and shares the jobs among the cores. README.md tells the options. */
import { randomInt } from 'node:crypto';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { withMemoryFor } from '../processes.ts';
import { accountNames, accountOf, type HostName, hostOf, hosts } from './accounts.ts';
import { callsMatching, type Job } from './jobs.ts';
import { inProcess, serveJob } from './processes.ts';
import { Report } from './Report.ts';
import { type SceneName, scenes } from './scenes.ts';

const FAULTS = 1000;
const FAULTS_A_SEED = 50;
/** Beyond so many, the seeds grow longer: a monkey that knows its way gets deeper, and a warm process is faster. */
const MOST_SEEDS = 40;
/** The accounts that try all calls: a beginner, and those who between them have met every feature and event. */
const CALLERS = ['new', 'stage60', 'stage600', 'stage1000', 'stage2000', 'stage8600'] as const;
/**
 * Each run has seeds of its own, which follow this one. It is a multiple of 3, since every third seed plays only in the
 * evening, and every third without full counters.
 */
const FORMER_SEED = 3 * randomInt(1_000_000);
/** The seed with which the scenes are played: at all hours, and with full counters. */
const SCENE_SEED = FORMER_SEED + 2;

const text = { type: 'string' } as const;
const { values } = parseArgs({
  options: {
    cores: text,
    faults: text,
    seed: text,
    focus: text,
    account: text,
    host: text,
    scene: text,
    calls: text,
    steps: { type: 'boolean' },
  },
});

function fail(sentence: string): never {
  console.error(sentence);
  process.exit(2);
}

function numberOf(option: 'cores' | 'faults' | 'seed', usual: number): number {
  const number = Number(values[option] ?? usual);
  return Number.isInteger(number) && number > 0 ? number : fail(`--${option} takes a whole number above 0.`);
}

function oneOf<Name extends string>(option: 'account' | 'host' | 'scene', names: Name[]): Name | undefined {
  const given = values[option];
  if (given === undefined) return undefined;
  return names.find((name) => name === given) ?? fail(`--${option} takes one of ${names.join(', ')}.`);
}

const account = oneOf('account', accountNames);
const host = oneOf('host', Object.keys(hosts) as HostName[]);
const sceneNames = Object.keys(scenes) as SceneName[];
const scene = oneOf('scene', sceneNames);
const focus = values.focus?.split(',') ?? [];
const isNarrow = !!(values.seed ?? values.focus ?? scene);
const words = values.calls?.split(',') ?? (isNarrow ? [] : ['all']);

function monkeyJobs(): Job[] {
  if (values.calls && !isNarrow && !values.faults) return [];
  const faults = numberOf('faults', values.seed || scene ? FAULTS_A_SEED : FAULTS);
  const staged = scene ? [scene] : isNarrow ? [] : sceneNames;
  const most = values.seed ? 1 : Math.min(MOST_SEEDS, Math.ceil(faults / FAULTS_A_SEED));
  const seeds = Array.from(
    { length: scene ? 0 : Math.max(1, most - staged.length) },
    (_, index) => FORMER_SEED + index + 1,
  );
  const plan = { focus, faults: Math.ceil(faults / (staged.length + seeds.length)) };
  return [
    ...staged.map((name) => ({
      ...plan,
      seed: numberOf('seed', SCENE_SEED),
      account: scenes[name].account,
      host: 'browser' as const,
      scene: name,
    })),
    ...seeds.map((usual) => numberOf('seed', usual)).map((seed) => ({
      ...plan,
      seed,
      account: account ?? accountOf(seed, focus.length > 0),
      host: host ?? hostOf(seed, focus.length > 0),
    })),
  ];
}

function callJobs(): Job[] {
  if (!words.length) return [];
  if (!callsMatching(words).length) fail(`No call has ${words.join(' or ')} in its name.`);
  return (account ? [account] : CALLERS).map((name) => ({
    words,
    account: name,
  }));
}

async function soak(): Promise<void> {
  const jobs = [...callJobs(), ...monkeyJobs()];
  const report = new Report();
  await Promise.all(
    Array.from({ length: numberOf('cores', withMemoryFor(availableParallelism())) }, async () => {
      for (let job = jobs.shift(); job; job = jobs.shift())
        report.add(job, await inProcess(job, !!values.steps));
    }),
  );
  report.finish(callsMatching(words), focus.length > 0);
  if (!report.isClean) process.exitCode = 1;
}

if (process.send) serveJob();
else await soak();
