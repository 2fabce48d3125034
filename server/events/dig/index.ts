import { RelicDig } from '#protocol/messages/events/dig';
import { type Feature, itemType } from '../../core/index.ts';

const pickaxes = [itemType.tiePickaxe, itemType.yinPickaxe, itemType.jinPickaxe];

/** Not built yet: only coins and pickaxes are kept. */
export const dig: Feature = {
  handlers: {
    RelicDig: (context) =>
      RelicDig.reply.create({
        floor: 1,
        level: 1,
        coin: context.count(itemType.oldCoin),
        Hoe: Object.fromEntries(pickaxes.map((type) => [type, { Num: context.count(type) }])),
      }),
  },
};
