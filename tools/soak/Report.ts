/*
 * Turns the findings of jobs into console text. As each job is added, its violations are printed
 * if they show something new, and its findings go into running sums. The closing summary sets
 * those sums against the known prefabs and the calls that have a handler, so it covers just the
 * jobs added before it.
 */
import { allPrefabs } from '#engine';
import type { Call } from '#protocol/calls';
import { features } from '#server/features';
import { commandOf, type Job } from './jobs.ts';
import { type Findings, noFindings, type Violation } from './Journal.ts';
import { unreachable } from './unreachable.ts';

const MOST_DETAILS = 20;
const MOST_LINES_A_DETAIL = 6;

/** Two details that differ only in their numbers and values tell of the same fault. */
const gistOf = (detail: string) => detail.split(/\n| is | \{|^Shown:/)[0].replace(/\d+/g, '#');

const indented = (lines: string[]) => lines.map((line) => `    ${line}`);

/** The first detail of each gist, and how many there are like it. */
function condensed(details: string[]): string[] {
  // "slot 12 is 5" and "slot 7 is 9" both shorten to "slot #", so the first is shown with "(and 1
  // like it)".
  const gists = details.map(gistOf);
  return [...new Set(gists)].map((gist) => {
    const more = gists.filter((other) => other === gist).length - 1;
    // Later lines get the indent here, since `indented` puts it before the first line only.
    const text = details[gists.indexOf(gist)].split('\n').slice(0, MOST_LINES_A_DETAIL).join('\n    ');
    return more ? `${text} (and ${more} like it)` : text;
  });
}

export function describeViolation({ rule, details, trail, faults }: Violation, job: Job): string {
  const shown = condensed(details);
  // `splice` cuts the list before `push` runs: of 23 entries 20 stay, followed by "… and 3 more".
  if (shown.length > MOST_DETAILS) shown.push(`… and ${shown.splice(MOST_DETAILS).length} more`);
  const steps = trail.length > 1 ? ['  after:', ...indented(trail)] : [];
  return ['', `VIOLATION: ${rule}`, ...indented(shown), ...steps, `  replay: ${commandOf(job, faults)}`, '']
    .join('\n');
}

/** Prints each job as it ends, each kind of violation once, and the sums. */
export class Report {
  private readonly total = noFindings();
  private readonly told = new Set<string>();

  get isClean(): boolean {
    return this.total.violations.length === 0;
  }

  add(job: Job, { faults, taps, hostileRequests, violations, reached, accepted }: Findings): void {
    const { total } = this;
    for (const violation of violations) {
      // One new kind prints the whole violation, known details included. Repeats go unprinted but
      // still count in the sums.
      const kinds = violation.details.map((detail) => violation.rule + gistOf(detail));
      if (kinds.some((kind) => !this.told.has(kind))) console.log(describeViolation(violation, job));
      for (const kind of kinds) this.told.add(kind);
    }
    const what = 'seed' in job
      ? `Seed ${job.seed} on ${job.account} (${job.host}): ${taps} taps, ${faults} faults,`
      : `Calls on ${job.account}:`;
    console.log(`${what} ${hostileRequests} hostile requests, ${violations.length} violations`);
    total.faults += faults;
    total.taps += taps;
    total.violations.push(...violations);
    for (const path of reached) total.reached.add(path);
    for (const call of accepted) total.accepted.add(call);
  }

  finish(attacked: readonly Call[], isFocused: boolean): void {
    const { faults, taps, violations, reached, accepted } = this.total;
    const list = (title: string, names: string[]) =>
      names.length && console.log(`\n${title} (${names.length}): ${names.sort().join(' ')}`);
    // Without taps no window could be reached, so an empty list keeps them all from being named as
    // missed.
    const prefabs = taps ? allPrefabs() : [];
    const namesOf = (isReached: boolean) =>
      prefabs.filter(({ path }) => reached.has(path) === isReached).map(({ name }) => name);
    const missed = namesOf(false).filter((name) => !unreachable[name]);
    list('WINDOWS NEVER REACHED, which a player can open', missed);
    if (taps && !missed.length) console.log('\nEvery window that a player can open was reached.');
    list('Reached, though unreachable.ts names them', namesOf(true).filter((name) => unreachable[name]));
    if (isFocused) list('Windows reached', namesOf(true));
    // A call without a handler in any feature is left out, as its refusal tells nothing. One
    // acceptance in any job takes a call off the list.
    const isServed = (call: Call) => features.some(({ handlers }) => handlers?.[call]);
    list('Calls that were always refused', attacked.filter((call) => isServed(call) && !accepted.has(call)));
    console.log(`\nfaults: ${faults}, violations: ${violations.length}`);
  }
}
