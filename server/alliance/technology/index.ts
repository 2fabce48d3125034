import { type Feature, zeros } from '../../core/index.ts';

/** Not built yet: nothing has been researched. */
export const technology: Feature = {
  login: () => ({ leagueData: { technology: zeros(3).map(() => ({ value: [] })) } }),
};
