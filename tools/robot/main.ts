/** Prints the diary of one seed, or a line of figures for each of several; with `--days`, a line a day. */
import { parseArgs } from 'node:util';
import { playCampaign } from './campaign.ts';
import type { Diary } from './Diary.ts';
import { type Habit, habits } from './errands/index.ts';
import { play } from './play.ts';

/**
 * With strict parsing by default, an unknown option throws here before any game starts. `minutes`
 * and `diary` have no effect once `--days` is given, while `after` and `sittings` matter only
 * then.
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    minutes: { type: 'string', default: '60' },
    days: { type: 'string' },
    after: { type: 'string', default: '0' },
    sittings: { type: 'string', default: '45,45' },
    habit: { type: 'string', default: 'keen' },
    heeds: { type: 'boolean' },
    diary: { type: 'boolean' },
  },
});
/**
 * Without a seed, seed 1 is played, and as the only one it prints its full diary too.
 */
const seeds = positionals.length ? positionals.map(Number) : [1];
const minutes = Number(values.minutes);
const sittings = values.sittings.split(',').map(Number);
const { heeds } = values;
const habit = values.habit as Habit;
// The cast above proves nothing by itself; this check is what stops a mistyped habit before the
// first game.
if (!(habit in habits)) throw new Error(`The habits are ${Object.keys(habits).join(', ')}.`);

function summary(diary: Diary): string {
  // Only full tens count: 60 minutes give 10, 20 and so on to 60, while 25 give just 10 and 20.
  const tens = Array.from({ length: Math.floor(minutes / 10) }, (_, index) => 10 * (index + 1));
  // A defeat counts against the stage after those won by that minute: with 12 won, stage 13 was
  // lost. A stage lost twice is listed twice.
  const lost = diary.minutesOf('lost').map((minute) => diary.count('won', minute) + 1);
  return [
    `stages every ten minutes ${tens.map((minute) => diary.count('won', minute)).join(' ')}`,
    `close calls ${diary.count('close')}`,
    `lost stages [${lost.join(' ')}]`,
    `most defeats in a row ${diary.longestRowOfDefeats}`,
    `longest wall ${diary.longestWall(minutes).toFixed(1)} min`,
    `longest without news ${diary.longestWithout(['news'], minutes).toFixed(1)} min`,
    `dead ends ${diary.count('stuck')}`,
  ].join(', ');
}

for (const seed of seeds) {
  if (values.days) {
    playCampaign({ seed, habit, heeds, sittings }, Number(values.days), Number(values.after));
    continue;
  }
  const diary = play({ seed, minutes, habit, heeds });
  if (values.diary || seeds.length === 1) console.log(diary.lines().join('\n'));
  console.log(`Seed ${seed}: ${summary(diary)}`);
}
