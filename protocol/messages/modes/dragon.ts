/** The dragon treasure. */
import { exchangeCall, rankCall } from '../../eventKit.ts';
import { bool, int, json, list, map, message, signal } from '../../schema.ts';
import { TeamFight } from '../combatLog.ts';

/** A guard's `skinId` is his skin and his level; `refreshToday` counts renewals. */
export const DragonTreasure = json(101701, {
  reply: {
    treasure: list(
      message({ cfgId: int, guard: list(message({ skinId: list(int) })), power: int, hasDefeated: bool }),
    ),
    usedFriend: list(int),
    shop: map(int),
    refreshToday: int,
    endTime: int,
    coin: int,
    score: int,
  },
  push: signal,
});

export const RenewTreasures = json(101702, { reply: {} });

/** `id` is the treasure's `cfgId`. */
export const RaidTreasure = json(101703, {
  request: { id: int, friendIds: list(int) },
  reply: TeamFight.fields,
});
export const DragonRank = rankCall(101704);
export const DragonExchange = exchangeCall(101705);
