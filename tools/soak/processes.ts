/** Each job gets a process of its own: it then replays exactly, and one that hangs can be ended. */
import { fork } from 'node:child_process';
import { closeSync, openSync, readFileSync, rmSync, writeSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { untilFree } from '../untilFree.ts';
import { doJob, type Job } from './jobs.ts';
import { type Findings, noFindings, TRAIL_LENGTH } from './Journal.ts';

/** A job that has taken no step for so long is in an endless loop. */
const HANG_SECONDS = 120;

/** Every fresh page leaves megabytes of tables behind; with more room for them, less time goes to collecting. */
const ROOMY_NURSERY = '--max-semi-space-size=64';
/** Every core has a job already, so a collector's extra threads would only wait for each other. */
const ONE_COLLECTOR = '--single-threaded-gc';

/** The file to which a job writes its steps. A process that never yields can't be relied on to send messages. */
const stepsFile = (pid = process.pid) => join(tmpdir(), `soak-steps-${pid}.txt`);

export function serveJob(): void {
  process.once('message', (job: Job) => {
    const file = openSync(stepsFile(), 'w');
    const findings = doJob(job, (step) => writeSync(file, `${step}\n`));
    closeSync(file);
    process.send?.(findings, () => process.exit());
  });
}

export function inProcess(job: Job, printsSteps: boolean): Promise<Findings> {
  const child = fork(process.argv[1], {
    serialization: 'advanced',
    execArgv: [ROOMY_NURSERY, ONE_COLLECTOR],
  });
  const steps = () => readFileSync(stepsFile(child.pid), { encoding: 'utf8', flag: 'a+' });
  let findings: Findings | undefined;
  let written = -1;
  const watchdog = setInterval(() => {
    const { length } = steps();
    if (length === written) child.kill('SIGKILL');
    written = length;
  }, HANG_SECONDS * 1000);
  child.on('message', (message: Findings) => findings = message).send(job);

  return new Promise((resolve) =>
    child.on('close', () => {
      const trail = steps().trimEnd().split('\n');
      const faults = trail.filter((step) => step.startsWith('FAULT')).length;
      clearInterval(watchdog);
      untilFree(() => rmSync(stepsFile(child.pid)));
      if (printsSteps) console.log(trail.join('\n'));
      const violation = {
        rule: 'The process hung or died',
        details: trail.slice(-1),
        trail: trail.slice(-TRAIL_LENGTH),
        faults,
      };
      resolve(findings ?? { ...noFindings(), faults, violations: [violation] });
    })
  );
}
