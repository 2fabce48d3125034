import { type Feature, zeros } from '../core/index.ts';

/** A player who has joined no alliance and no camp. */
export const alliance: Feature = {
  login: (context) => ({
    leagueData: {
      ...context.counters('leagueCoin'),
      signCount: 1,
      technology: zeros(3).map(() => ({ value: [] })),
    },
  }),
};
