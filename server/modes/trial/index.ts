import type { Feature } from '../../core/index.ts';

const tries = { slFreeCount: 5 };

/** Not built yet: the tower before the first try. */
export const trial: Feature = {
  login: () => ({ starData: { slID: 1, ...tries } }),
  dailyPush: () => tries,
};
