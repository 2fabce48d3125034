import type { Feature } from '../../core/index.ts';

/** Not built yet: a player who has joined no alliance. */
export const membership: Feature = {
  login: (context) => ({ leagueData: { ...context.counters('leagueCoin'), signCount: 1 } }),
};
