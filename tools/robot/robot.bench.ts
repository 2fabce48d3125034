/** The pace of the first hour, as the worst of five seeds. */
import type { Benchmarks } from '#testing';
import type { Diary } from './Diary.ts';
import { play, type Session } from './play.ts';

const HOUR = 60;
const seeds = [1, 2, 3, 4, 5];

/** Gives figures of the first hours by habit. They are played when a figure is first asked for, and only once. */
function hoursOf(habit: Session['habit']): (figure: (diary: Diary) => number) => number[] {
  let diaries: Diary[] | undefined;
  return (figure) => (diaries ??= seeds.map((seed) => play({ seed, minutes: HOUR, habit }))).map(figure);
}

const keen = hoursOf('keen');
const lazy = hoursOf('lazy');
const stages = (diary: Diary) => diary.count('won', HOUR);
const deadEnds = (diary: Diary) => diary.count('stuck');

export const benchmarks: Benchmarks = {
  'first-hour-stage': { atLeast: 40, measure: () => Math.min(...keen(stages)) },
  'longest-wall': {
    atMost: 6,
    measure: () => Math.max(...keen((diary) => diary.longestWithout('won', HOUR))),
  },
  'lazy-stage': { atMost: 20, measure: () => Math.max(...lazy(stages)) },
  'dead-ends': { atMost: 0, measure: () => Math.max(...keen(deadEnds), ...lazy(deadEnds)) },
};
