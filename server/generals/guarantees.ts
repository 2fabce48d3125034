/** The two guarantees of a draw, which recruiting and astrology share. */
import type { Chance } from '#rules/chance';

/** Draws in a row that gave nothing of the best grade (`maxPeak`), and nothing of the second best (`minPeak`). */
export interface Drought {
  maxPeak: number;
  minPeak: number;
}

interface Promised {
  /** Of so many draws in a row, at least one gives the grade. */
  within: number;
}

/** The grades of a draw, the best first. */
type Grades<Grade> = readonly [best: Grade & Promised, second: Grade & Promised, ...rest: Grade[]];

export function guaranteed<Grade>(
  [best, second]: Grades<Grade>,
  { maxPeak, minPeak }: Drought,
): Grade | undefined {
  const untilBest = best.within - maxPeak;
  const untilSecond = second.within - minPeak;
  if (untilBest <= 1) return best;
  // One draw cannot keep both promises, so where they would meet, the lesser is kept a draw early.
  return untilSecond <= 1 || (untilSecond === 2 && untilBest === 2) ? second : undefined;
}

/** The grade that a guarantee owes, or else one by weight. The draw is counted in `drought`. */
export function drawGrade<Grade>(
  chance: Chance,
  grades: Grades<Grade>,
  drought: Drought,
  weightOf: (grade: Grade) => number,
): Grade {
  const grade = guaranteed(grades, drought) ?? chance.weighted<Grade>(grades, weightOf);
  drought.maxPeak = grade === grades[0] ? 0 : drought.maxPeak + 1;
  drought.minPeak = grade === grades[1] ? 0 : drought.minPeak + 1;
  return grade;
}
