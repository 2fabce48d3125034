import { KingRoad } from '#protocol/messages/pvp/kingRoad';
import type { Feature } from '../../core/index.ts';

/** Not built yet: only its tickets are kept. */
export const kingRoad: Feature = {
  handlers: {
    KingRoad: (context) => KingRoad.reply.create(context.counters('kingCoin')),
  },
};
