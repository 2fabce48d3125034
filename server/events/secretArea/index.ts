import { SecretArea } from '#protocol/messages/events/secretArea';
import { type Feature, itemType } from '../../core/index.ts';

/** Not built yet: the event never runs, and only its currencies are kept. */
export const secretArea: Feature = {
  handlers: {
    SecretArea: (context) =>
      SecretArea.reply.create({
        layer: 1,
        coin: context.count(itemType.wishCoin),
        stone: context.count(itemType.wishStone),
        exp: context.count(itemType.wishExp),
      }),
  },
};
