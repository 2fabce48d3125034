import { type Feature, itemType } from '../../core/index.ts';

/** Not built yet: only the stones are kept. */
export const tokens: Feature = {
  handlers: { HeroToken: (context) => ({ heroTokenMap: {}, stone: context.count(itemType.tokenStone) }) },
};
