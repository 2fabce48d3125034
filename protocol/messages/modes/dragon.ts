/** The dragon treasure. */
import { bool, int, json, list, map, message } from '../../schema.ts';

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
});
