import { type Feature, zeros } from '../../core/index.ts';

const today = { playCount: 5, dailyAward: zeros(3) };

/** Not built yet: the arena before the first duel. */
export const arena: Feature = {
  login: () => ({ zgData: { ...today, rankAward: zeros(6) } }),
  dailyPush: () => today,
};
