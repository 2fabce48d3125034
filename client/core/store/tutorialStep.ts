import type { ReplyLogin } from '#protocol/messages/login';

const isSeated = ({ curSZArr }: ReplyLogin, general: number) => curSZArr.some(({ id }) => id === general);
const recordOf = ({ generalList }: ReplyLogin, general: number) =>
  generalList.find(({ wjId }) => wjId === general);

/** The lessons in order: the first step of each, what shows that its deed is done, and the step that then follows. */
const deeds: [step: number, isDone: (account: ReplyLogin) => boolean, next: number][] = [
  [0, (account) => account.gkNum >= 1 || isSeated(account, 1), 2],
  [2, ({ generalList }) => generalList.length >= 2, 5],
  [5, ({ curSZArr }) => curSZArr.length >= 2, 7],
  [7, (account) => (recordOf(account, 3)?.level ?? 0) > 0, 10],
  [10, ({ gkNum }) => gkNum >= 2, 13],
  [11, ({ gkNum }) => gkNum >= 2, 13],
  [13, (account) => recordOf(account, 2) !== undefined, 16],
  [16, (account) => isSeated(account, 2), 24],
  [25, ({ czData }) => czData.czList.length > 0, 29],
  [29, ({ otherData }) => otherData.xsTaskNum > 1, 33],
  [36, ({ zgData }) => zgData.skillLvMap.some(({ value }) => value > 1), 40],
  [40, ({ starData }) => starData.slID > 1, 44],
  [44, ({ signData }) => signData.bossHasDefeat.length > 0, 47],
  [47, ({ starData }) => starData.ygjkBar[1] > 0, 300],
  [300, ({ zgData }) => zgData.relicId > 0, 306],
  [308, ({ zgData }) => zgData.generalCheer.some((id) => id > 0), 312],
  [312, ({ horseData }) => horseData.length > 0, 317],
  [317, ({ saddleHorseData }) => saddleHorseData.equipHorse > 0, 322],
];

/** Skips the lessons whose deed is done: their finger would point at a dead button or a taken seat. */
export const stepAfterDeeds = (from: number, account: ReplyLogin): number =>
  deeds.reduce((step, [first, isDone, next]) => step === first && isDone(account) ? next : step, from);

/** Where a new login goes on if it finds the tutorial at a step in the middle of a lesson. */
const resumptions: Record<number, number> = { 1: 0, 38: 40, 50: 300, 304: 306, 307: 308, 315: 317 };

/** Pairs of cleared stages and the least tutorial step of a player who has cleared them. */
const leastSteps = [[260, 317], [230, 308], [200, 300], [100, 47], [30, 40]];

/** The first step of the ranch's lesson. It begins at 260 stages, for which `leastSteps` would skip it. */
const RANCH_LESSON = 312;

/** The step at which the tutorial goes on after a login. The server is not told. */
export function repairedStep(login: ReplyLogin): number {
  const { guideNum, gkNum } = login;
  if (gkNum < 1) return 0;
  const step = stepAfterDeeds(resumptions[guideNum] ?? guideNum, login);
  if (gkNum >= 2000 && step === 322) return 400;
  if (step === RANCH_LESSON) return step;
  return Math.max(step, leastSteps.find(([stages]) => gkNum >= stages)?.[1] ?? 0);
}
