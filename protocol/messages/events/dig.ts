/** The manor's relic dig. */
import { eventKit } from '../../eventKit.ts';
import { bool, int, json, list, map, message } from '../../schema.ts';

export const RelicDig = json(102401, {
  reply: {
    ...eventKit,
    coin: int,
    floor: int,
    level: int,
    boxNum: int,
    rule: int,
    relicTreasures: list(message({ id: int, status: int, isBox: bool, quality: int })),
    Hoe: map(message({ Num: int, Durable: int })),
    dailyTask: list(message({ id: int, num: int, finish: bool })),
  },
});
