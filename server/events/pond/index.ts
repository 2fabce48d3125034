import { FishPond } from '#protocol/messages/events/pond';
import { type Feature, itemType } from '../../core/index.ts';

const baits = [itemType.noviceBait, itemType.normalBait, itemType.topBait];

/** Not built yet: only coins and baits are kept. */
export const pond: Feature = {
  handlers: {
    FishPond: (context) =>
      FishPond.reply.create({
        coin: context.count(itemType.fishCoin),
        baitMap: Object.fromEntries(baits.map((type) => [type, context.count(type)])),
      }),
  },
};
