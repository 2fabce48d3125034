/** The golden-dragon lanterns. */
import { purchases, rankRow, taskProgress } from '../../eventKit.ts';
import { int, json, list, message, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const JinLong = message({
  longZhu: int,
  firecrackers: int,
  startTime: int,
  endTime: int,
  payBox: purchases,
  /** For each lantern the id of its prize, or 0 while it is dark. */
  opened: list(int),
  taskProcesses: taskProgress,
});
export type JinLong = Value<typeof JinLong>;

/** What changes of the record during the event. This is only ever pushed. `longZhu` is the dragon pearls held. */
export const JinLongData = json(100130, {
  push: { taskProcesses: taskProgress, longZhu: int, firecrackers: int },
});

/** `id` is the number of firecrackers, 5 or 10. */
export const LightLanterns = json(100132, {
  request: { id: int },
  reply: { opened: list(int), award: CommonAward },
});

const { score, ...player } = rankRow;
/** This board names its score `LongZhu`. */
export const LanternRank = json(100129, {
  reply: { rank: list(message({ ...player, LongZhu: score })), userRank: int },
});
