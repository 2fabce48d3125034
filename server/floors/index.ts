import type { Room } from '../core/index.ts';

/** The floors building, with its ground floor. */
export const floors: Room = {
  login: () => ({
    czData: { loucID: 1, czList: [1], czLvData: [{ key: 1, value: 1 }], czTimeData: [{ key: 1, value: 0 }] },
  }),
};
