import type { Feature } from '../../core/index.ts';

const today = { newPeoPleBox: 1 };

/** Not built yet: the first pack is on offer. */
export const newcomer: Feature = {
  login: () => ({ commonManageData: today }),
  dailyPush: () => today,
};
