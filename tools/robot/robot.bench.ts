/** The pace of the first hour, as the worst of five seeds. */
import type { Benchmarks } from '#testing';
import { once } from '../bench/once.ts';
import type { Diary } from './Diary.ts';
import { play, type Session } from './play.ts';

const HOUR = 60;
const seeds = [1, 2, 3, 4, 5];

/** Those who raise or recruit badly, or take no gifts. They may lose, but not so often in a row that they leave. */
const careless = ['proud', 'loyal', 'fickle', 'dutiful', 'collecting', 'advised'] as const;

const hoursOf = (habit: Session['habit'], among = seeds) =>
  once(() => among.map((seed) => play({ seed, minutes: HOUR, habit })));

const keen = hoursOf('keen');
const lazy = hoursOf('lazy');
const carelessHours = once(() => careless.flatMap((habit) => hoursOf(habit, [1, 2])()));
const stages = (diary: Diary) => diary.count('won', HOUR);
const deadEnds = (diary: Diary) => diary.count('stuck');

export const benchmarks: Benchmarks = {
  'first-hour-stage': { atLeast: 40, measure: () => Math.min(...keen().map(stages)) },
  'longest-wall': {
    atMost: 6,
    measure: () => Math.max(...keen().map((diary) => diary.longestWall(HOUR))),
  },
  'lazy-stage': { atMost: 20, measure: () => Math.max(...lazy().map(stages)) },
  'defeats-in-a-row': {
    atMost: 8,
    measure: () => Math.max(...carelessHours().map((diary) => diary.longestRowOfDefeats)),
  },
  'dead-ends': {
    atMost: 0,
    measure: () => Math.max(...[...keen(), ...lazy(), ...carelessHours()].map(deadEnds)),
  },
};
