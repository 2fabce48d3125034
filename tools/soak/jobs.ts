/** The two kinds of work, each of which one process does at a time. */
import { allCalls, type Call } from '#protocol/calls';
import { preparedServers } from '#server/game';
import { type AccountName, enrich } from './accounts.ts';
import { Cheater } from './Cheater.ts';
import { type Findings, Journal } from './Journal.ts';
import { OPENING_TIME, openings } from './openings/index.ts';
import { Run, type RunPlan } from './Run.ts';

/** Hostile values for every call whose name holds one of the words, whether or not a window sends it. */
interface CallsPlan {
  words: string[];
  account: AccountName;
}

export type Job = RunPlan | CallsPlan;

export const callsMatching = (words: readonly string[]): Call[] =>
  allCalls().filter((call) =>
    words.some((word) => word === 'all' || call.toLowerCase().includes(word.toLowerCase()))
  );

function attackCalls({ words, account }: CallsPlan, journal: Journal): void {
  const cheater = new Cheater(journal, preparedServers[account], OPENING_TIME, 1);
  if (account !== 'new') cheater.edit(enrich);
  const { situation } = cheater;
  for (const call of callsMatching(words)) {
    const opening = account === 'stage2000' && openings[call];
    if (opening) cheater.attackFrom(opening, call, situation);
    else cheater.attackBlindly(call, situation);
  }
  cheater.close();
}

export function doJob(job: Job, onNote?: (step: string) => void): Findings {
  const journal = new Journal(onNote);
  if ('words' in job) attackCalls(job, journal);
  else {
    const run = new Run(job, journal);
    run.play();
    run.cheat();
  }
  return journal.findings;
}

/** The command that does a job again, as far as its first `faults` faults. */
export function commandOf(job: Job, faults: number): string {
  if ('words' in job) return `npm run soak -- --calls ${job.words} --account ${job.account}`;
  const { seed, account, host, focus, scene } = job;
  const options = Object.entries({
    seed,
    faults: Math.min(faults + 1, job.faults),
    account,
    host,
    focus: focus.join(),
    scene,
  });
  return `npm run soak -- ${options.flatMap(([name, value]) => value ? `--${name} ${value}` : []).join(' ')}`;
}
