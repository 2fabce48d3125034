/** A lesson is a run of steps that begins on the main screen. */
import { stepsWithWindow } from '#core/guide';
import { nextOf, steps } from './steps.ts';

/** The stages that must be cleared before a lesson begins, by the lesson's first step. */
// dprint-ignore
const stagesBefore: Record<number, number | undefined> = {
  0: 0, 2: 1, 5: 1, 7: 1, 10: 1, 11: 1, 13: 2, 16: 2, 24: 2, 25: 3, 29: 3, 33: 3, 36: 7,
  40: 30, 44: 60, 47: 100, 300: 200, 306: 200, 308: 230, 312: 260, 317: 260, 322: 1000, 400: 2000,
};

const firstSteps = Object.keys(stagesBefore).map(Number);

export function stepsOfLesson(first: number): number[] {
  const run = [first];
  for (let step = nextOf(first); steps[step] && !steps[step]?.at; step = nextOf(step)) run.push(step);
  return run;
}

/** A lesson whose windows are not all part of the game waits for them. */
export function isDue(step: number, gkNum: number): boolean {
  return gkNum >= (stagesBefore[step] ?? Infinity)
    && stepsOfLesson(step).slice(1).every((later) => stepsWithWindow.has(later));
}

/** The steps from which there is nothing left to teach in their lesson, with the step at which to go on. */
// dprint-ignore
const asGoodAsOver: Record<number, number | undefined> = {
  35: 36, 38: 40, 304: 306, 305: 306, 315: 317, 316: 317, 324: 327, 325: 327, 402: 403, 403: 404,
};

/** Where to go on when the lesson was broken off at a step. */
export const restartOf = (step: number): number =>
  asGoodAsOver[step] ?? firstSteps.findLast((first) => first <= step) ?? 0;

/** Up to `last`, the skip button leads to `to`. After some skips the next lesson begins at once. */
const skips = [
  { first: 26, last: 29, to: 29, leads: true },
  { first: 30, last: 33, to: 33, leads: true },
  { first: 35, last: 36, to: 36 },
  { first: 37, last: 40, to: 40 },
  { first: 41, last: 44, to: 44 },
  { first: 45, last: 47, to: 47 },
  { first: 48, last: 300, to: 300 },
  { first: 301, last: 306, to: 306, leads: true },
  { first: 307, last: 308, to: 308 },
  { first: 309, last: 312, to: 312 },
  { first: 312.1, last: 317, to: 317, leads: true },
  { first: 318, last: 322, to: 322 },
  { first: 323, last: 327, to: 327 },
  { first: 400, last: 404, to: 405 },
];

export const skipOf = (guideNum: number) =>
  skips.find(({ first, last }) => first <= guideNum && guideNum <= last);
