import { SmashEggs } from '#protocol/messages/events/eggs';
import { type Feature, itemType } from '../../core/index.ts';

/** Not built yet: the event never runs, and only its currencies are kept. */
export const eggs: Feature = {
  handlers: {
    SmashEggs: (context) =>
      SmashEggs.reply.create({
        ...context.counters('luckyEggCoin'),
        medal: context.count(itemType.medalEgg),
      }),
  },
};
