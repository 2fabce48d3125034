import type { Feature } from '../../core/index.ts';

const today = { xycjNum: 10, xycjId: 1 };

/** Not built yet: all draws of the day are left. */
export const wheel: Feature = {
  login: () => ({ signData: today }),
  dailyPush: () => today,
};
