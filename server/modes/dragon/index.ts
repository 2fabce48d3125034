import { DragonTreasure } from '#protocol/messages/modes/dragon';
import { type Feature, itemType } from '../../core/index.ts';

/** Not built yet: only coins and points are kept. */
export const dragon: Feature = {
  handlers: {
    DragonTreasure: (context) =>
      DragonTreasure.reply.create({
        coin: context.count(itemType.dragonCoin),
        score: context.count(itemType.dragonScore),
      }),
  },
};
