import type { Feature } from '../../core/index.ts';

/** Not built yet: no boss invades. */
export const invasion: Feature = {
  login: (context) => ({
    worldBossData: { ...context.counters('animalEssenceCoin'), bossPassAward: [{ value: [] }] },
  }),
};
