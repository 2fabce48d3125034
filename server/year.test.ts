/*
 * Plays one account through a year on a series of servers that share a database file, each opened
 * for one jump of the clock and then closed. Wrapped features record which periods were finished
 * and which letters were sent meanwhile, while each visit records the letters its deeds should
 * earn. The two records are compared at the end, so a period or letter that is skipped, repeated
 * or out of order shows up.
 */
import { expect, test } from 'vitest';
import { contestLetters, takePart, unevenJumps } from '#testing/year';
import type { Feature, Period, PeriodEnd } from './core/index.ts';
import { features } from './features.ts';
import { preparedServers } from './game.ts';
import { temporaryFile } from './testFiles.ts';
import { testServer } from './testPlayer.ts';

/** The real features, with a note of every period that they finish and of the letters that they send for it. */
function watchedFeatures() {
  // Each hook gets its list when it is wrapped, so one that never finishes anything is still
  // checked, with an empty list.
  const finished = new Map<PeriodEnd, Period[]>();
  const letters: (Period & { title: string })[] = [];
  // Set only while a hook's `finish` runs, so that mail sent at other times is not taken for a
  // period's letter.
  let finishing: Period | undefined;
  const watched = (hook: PeriodEnd): PeriodEnd => {
    finished.set(hook, []);
    return {
      ...hook,
      finish(server, period) {
        finished.get(hook)?.push(finishing = period);
        hook.finish(server, period);
        finishing = undefined;
      },
    };
  };
  const postman: Feature = { onMail: (_, { title }) => finishing && letters.push({ title, ...finishing }) };
  const all = [
    ...features.map((feature) => ({ ...feature, periods: feature.periods?.map(watched) })),
    postman,
  ];
  return { features: all, finished, letters };
}

test('a year in uneven jumps, with restarts between them, settles every season and event once', () => {
  const { features, finished, letters } = watchedFeatures();
  const log: string[] = [];
  const database = temporaryFile();
  const who = { serverIndex: preparedServers.stage8600 };
  const earned: { title: string; time: number }[] = [];

  const visitAfter = (seconds: number) => {
    const game = testServer({ database, features }, log);
    game.moveClock(seconds);
    const calendar = game.edit((context) => context.calendar, who);
    earned.push(...takePart(game, who).map((title) => ({ title, time: calendar.now })));
    game.close();
    return calendar;
  };
  const first = visitAfter(0);
  const last = unevenJumps().map(visitAfter).at(-1)!;
  expect(log).toEqual([]);

  for (const [{ schedule }, periods] of finished) {
    const firstDue = first.period(schedule);
    // The period still running at the end is not counted: from index 7 to index 10, the periods 7,
    // 8 and 9 are due, which gives the offsets 0, 1, 2.
    const next = last.period(schedule);
    // An event that was over for good before the year began has nothing to settle.
    const count = firstDue.end <= first.now ? 0 : next.index - firstDue.index;
    expect(periods.map(({ index }) => index - firstDue.index)).toEqual([...Array(count).keys()]);
  }

  // A contest that was entered on the last day is still running, and has sent no letter yet.
  const due = earned.filter(({ time }) => time < last.now);
  expect(new Set(due.map(({ title }) => title))).toEqual(new Set(contestLetters));
  // The end is exclusive, so a deed at the moment when one period passes into the next belongs to
  // the later one.
  const lettersFor = ({ title, time }: typeof due[number]) =>
    letters.filter((letter) => letter.title === title && letter.start <= time && time < letter.end).length;
  expect(due.filter((deed) => lettersFor(deed) !== 1)).toEqual([]);

  const sent = letters.map(({ title, end }) => `${title} ${end}`);
  // Keeps each entry that has an equal one before it, so a title sent twice for the same period
  // end fails.
  expect(sent.filter((letter, index) => sent.indexOf(letter) < index)).toEqual([]);
});
