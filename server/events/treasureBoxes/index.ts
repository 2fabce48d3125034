import type { Feature } from '../../core/index.ts';

/** Not built yet: the event never runs, and only its currencies are kept. */
export const treasureBoxes: Feature = {
  login: (context) => ({ yaoJiTreasure: context.counters('treasureCoin') }),
};
