import type { Feature } from '../../core/index.ts';

const today = { dailyVideoNum: 5 };

/** Not built yet: nothing was claimed. */
export const dailyWelfare: Feature = {
  login: () => ({ commonManageData: today }),
  dailyPush: () => today,
};
