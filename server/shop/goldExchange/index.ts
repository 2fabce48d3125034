import type { Feature } from '../../core/index.ts';

const today = { buyCoin: 13 };

/** Not built yet: all exchanges of the day are left. */
export const goldExchange: Feature = {
  login: () => ({ otherData: today }),
  dailyPush: () => today,
};
