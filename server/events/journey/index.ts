import { type Feature, itemType } from '../../core/index.ts';

/** Not built yet: the event never runs, and only its currencies are kept. */
export const journey: Feature = {
  login: (context) => ({ yaoJiJourney: { heart: context.count(itemType.yjPoint) } }),
};
