import { type Feature, zeros } from '../../core/index.ts';

const today = { sevenDaySign: [1, ...zeros(6)] };

/** Not built yet: the first day is on offer. */
export const sevenDays: Feature = {
  login: () => ({ commonManageData: today }),
  dailyPush: () => today,
};
