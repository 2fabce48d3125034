import type { ReplyLogin } from '#protocol/messages/login';

/** Steps in the middle of a lesson, and where a new login goes on. */
const resumptions: Record<number, number> = { 38: 40, 50: 300, 304: 306, 307: 308, 315: 317 };

/** Whoever has cleared so many stages is at least at that step. */
const leastSteps = [[260, 317], [230, 308], [200, 300], [100, 47], [30, 40]];

/** The ranch's lesson, which begins at its stage and must not be skipped for it. */
const RANCH_LESSON = 312;

/** The step at which the tutorial goes on after a login. The server is not told. */
export function repairedStep(
  { guideNum, gkNum, generalList, curSZArr }: ReplyLogin,
  restarts: boolean,
): number {
  let step = restarts && gkNum < 1 ? 0 : guideNum;
  if (step === 2 && generalList.length >= 2) step = 5;
  if (step === 5 && curSZArr.length >= 2) step = 7;
  step = resumptions[step] ?? step;
  if (gkNum >= 2000 && step === 322) step = 400;
  if (step === RANCH_LESSON) return step;
  return Math.max(step, leastSteps.find(([stages]) => gkNum >= stages)?.[1] ?? 0);
}
