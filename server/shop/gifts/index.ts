import type { Feature } from '../../core/index.ts';

/** Not built yet: no gift was claimed. */
export const gifts: Feature = {
  login: () => ({ signData: { flboxNum: 5, jblqNum: 10, jylqNum: 10 } }),
};
