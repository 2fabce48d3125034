/** The lord's mounts. */
import { bool, int, json, list, message, optional, pair, type Value } from '../../schema.ts';
import { CommonAward, HorseData } from '../common.ts';

export const RacecourseTaskData = message({ id: int, num: int, finish: bool });
export type RacecourseTaskData = Value<typeof RacecourseTaskData>;

export const SaddleHorseData = message({
  equipHorse: int,
  ropeNum: int,
  leatherRopeNum: int,
  goldRopeNum: int,
  copperHorseBrand: int,
  silverHorseBrand: int,
  goldHorseBrand: int,
  horseSoul: int,
  racecourseUpdateNum: int,
  horseShopUpdateNum: int,
  horseTask: list(RacecourseTaskData),
});
export type SaddleHorseData = Value<typeof SaddleHorseData>;

export const RideMount = json(100047, { request: { id: int }, reply: { id: int } });
export const Dismount = json(100048, { request: { id: int } });

/** `lv` is the levels to gain, always 1; the reply's `horseSoul` was spent. */
export const LevelUpMount = json(100049, {
  request: { id: int, lv: int },
  reply: { horseSoul: int, horseData: HorseData },
});

/**
 * The reply has the mount as it is now: at the first level of the next stage, and without the shards that were spent.
 */
export const AdvanceMount = json(100125, { request: { id: int }, reply: { horseData: HorseData } });

/**
 * The reply's `horseData` already holds the `horseSlice` shards that came back. The horse soul that came back may stand
 * in `horseSoul` or in the `award`.
 */
export const ResetMount = json(100108, {
  request: { id: int },
  reply: { horseData: HorseData, horseSlice: int, horseSoul: optional(int), award: CommonAward },
});

/** `horses` has pairs of a mount's id and a count of its shards. */
export const DecomposeMounts = json(100124, {
  request: { horses: list(pair) },
  reply: { horses: list(pair), award: CommonAward },
});
