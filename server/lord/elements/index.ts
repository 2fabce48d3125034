import { type Feature, itemType } from '../../core/index.ts';

/** Not built yet: only the stones are kept. */
export const elements: Feature = {
  handlers: { FiveElements: (context) => ({ typeIdMap: {}, stone: context.count(itemType.wxStone) }) },
};
