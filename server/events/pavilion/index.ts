import { Pavilion } from '#protocol/messages/events/pavilion';
import { type Feature, itemType } from '../../core/index.ts';

/** Not built yet: the event never runs, and only its currencies are kept. */
export const pavilion: Feature = {
  handlers: {
    Pavilion: (context) =>
      Pavilion.reply.create({ ...context.counters('cbOrder'), key: context.count(itemType.xhKeys) }),
  },
};
