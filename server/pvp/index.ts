import { KingRoad } from '#protocol/messages/pvp';
import { type Feature, zeros } from '../core/index.ts';

const arenaDay = { playCount: 5, dailyAward: zeros(3) };

/** The arena, the ladder and the king's road, as they stand before the first duel. */
export const pvp: Feature = {
  login: (context) => ({
    zgData: { ...arenaDay, rankAward: zeros(6) },
    moreServerPkData: { ...context.counters('ascensionCoin', 'gloryCoin', 'universalFragment'), likeNum: 3 },
  }),
  dailyPush: () => arenaDay,

  handlers: {
    KingRoad: (context) => KingRoad.reply.create(context.counters('kingCoin')),
  },
};
