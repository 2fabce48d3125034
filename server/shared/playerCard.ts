/** What anybody may see of a player. */
import type { Context, Feature } from '../core/index.ts';
import { namedPlayer, type Player } from './players.ts';

declare module '../core/context.ts' {
  interface Provider {
    /** How the asking player stands with another: 1 while his request waits, 2 for a friend, else 0. */
    friendStatus?(context: Context, other: Player): number;
  }
}

export const playerCard: Feature = {
  handlers: {
    CheckUserInfo(context, { id, serverIndex }) {
      const player = namedPlayer(context, id, serverIndex);
      return {
        id: player.serverIndex === context.serverIndex ? player.id : player.globalId,
        nikeName: player.name,
        headIcon: player.headIcon,
        Power: player.power,
        gkNum: player.stage,
        level: player.lord.level,
        generalList: player.lineUp,
        status: Math.max(
          0,
          ...context.features.map((feature) => feature.friendStatus?.(context, player) ?? 0),
        ),
      };
    },
  },
};
