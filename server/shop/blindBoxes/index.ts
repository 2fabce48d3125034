import { type Feature, zeros } from '../../core/index.ts';

/** Not built yet: no box was opened. */
export const blindBoxes: Feature = {
  login: () => ({
    commonManageData: { blindBoxIndex: 1, blindBoxData: zeros(3).map(() => ({ value: [] })) },
  }),
};
