/** The golden-dragon lanterns. */
import { eventKit, RankEntry } from '../../eventKit.ts';
import { int, json, list, map, message, type Value } from '../../schema.ts';
import { CommonAward, TaskProcess } from '../common.ts';

export const JinLong = message({
  longZhu: int,
  firecrackers: int,
  startTime: int,
  endTime: int,
  payBox: map(int),
  opened: list(int),
  taskProcesses: map(TaskProcess),
});
export type JinLong = Value<typeof JinLong>;

/** Only pushed. `longZhu` is the dragon pearls held; `opened` has the prize of each lit lantern, else 0. */
export const JinLongData = json(100130, {
  reply: { ...eventKit, opened: list(int), longZhu: int, firecrackers: int },
});

/** `id` is the number of firecrackers, 5 or 10. */
export const LightLanterns = json(100132, {
  request: { id: int },
  reply: { opened: list(int), award: CommonAward },
});

/** This board names its score `LongZhu`. */
export const LanternRank = json(100129, {
  reply: { rank: list(message({ ...RankEntry.fields, LongZhu: int })), userRank: int },
});
