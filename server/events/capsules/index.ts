import { Capsules } from '#protocol/messages/events/capsules';
import { type Feature, itemType } from '../../core/index.ts';

/** Not built yet: the event never runs, and only its currencies are kept. */
export const capsules: Feature = {
  handlers: {
    Capsules: (context) => Capsules.reply.create({ GachaCoin: context.count(itemType.luckCion) }),
  },
};
