import { Skewers } from '#protocol/messages/events/skewers';
import type { Feature } from '../../core/index.ts';

/** Not built yet: the event never runs, and only its currencies are kept. */
export const skewers: Feature = {
  handlers: {
    Skewers: (context) => Skewers.reply.create(context.counters('coupon')),
  },
};
