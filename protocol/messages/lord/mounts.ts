/** The lord's mounts. */
import { bool, int, list, message, type Value } from '../../schema.ts';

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
