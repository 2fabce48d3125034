/** The main stages. */
import { bool, float, int, list, message, optional, ours, row, text, type Value } from '../../schema.ts';
import { wavesOf } from '../../waves.ts';
import { ArrayList, CommonAward } from '../common.ts';

/** One enemy of a wave: its unit id, level, delay in seconds and lane; or the same without the level. */
export const SpawnEntry = message({ value: list(float) });
export type SpawnEntry = Value<typeof SpawnEntry>;

/** A main stage. Each `reward` row is an item type and a count; `lv` overrides the level of every unit. */
export const GkConfigData = message({
  id: int,
  chapter: int,
  lvArr1: list(SpawnEntry),
  maptype: int,
  reward: list(ArrayList),
  roadhp: optional(int),
  lv: optional(int),
});
export type GkConfigData = Value<typeof GkConfigData>;

/** A level of the war or of a camp gate, which travels as JSON. */
export const LevelConfig = message({
  id: int,
  maptype: int,
  roadhp: optional(int),
  lv: optional(int),
  ...wavesOf(row(float)),
});
export type LevelConfig = Value<typeof LevelConfig>;

/** `gkNum` is the stage that is asked for. */
export const ApplyGetGkConfig = message({ gkNum: int });
export const ReplyGetGkConfig = message({ gkConfig: GkConfigData });

export const ApplyTryChapter = message({});
/** `gkNum` is the stage to play. */
export const ReplyTryChapterEnd = message({ gkNum: int, gkConfig: GkConfigData });

/** `again` is the second claim after a video. The reply's `gkNum` counts the stages cleared. */
export const ApplyChapterEnd = message({ again: bool, gkId: int, killNum: int, maxHarm: int, check: text });
export const ReplyChapterEnd = message({ gkNum: int, award: CommonAward, repeat: ours(bool) });

export const ApplyHarmUpdate = message({ harmType: int, harmIndex: int, HarmValue: int });
export const ReplyHarmUpdate = message({});

export const ApplyAddSpeed = message({});
export const ReplyAddSpeed = message({});
