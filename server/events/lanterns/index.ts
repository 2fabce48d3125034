import { type Feature, zeros } from '../../core/index.ts';

/** Not built yet: the event never runs, and only its currencies are kept. */
export const lanterns: Feature = {
  login: (context) => ({ jinLong: { ...context.counters('longZhu', 'firecrackers'), opened: zeros(15) } }),
};
