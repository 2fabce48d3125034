import type { Feature } from '../../core/index.ts';

/** Not built yet: only its currencies are kept. */
export const ladder: Feature = {
  login: (context) => ({
    moreServerPkData: { ...context.counters('ascensionCoin', 'gloryCoin', 'universalFragment'), likeNum: 3 },
  }),
};
