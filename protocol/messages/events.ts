/** The timed events of the login record. */
import { bool, int, list, map, message, type Value } from '../schema.ts';
import { TaskProcess } from './common.ts';

export const BonusPreview = message({ id: int, received: bool });
export type BonusPreview = Value<typeof BonusPreview>;

/** The treasure-box event. */
export const YaoJiTreasure = message({
  treasureCoin: int,
  bonusPreview: list(BonusPreview),
  refreshTimes: int,
  sign: list(int),
  startTime: int,
  endTime: int,
  taskProcesses: map(TaskProcess),
});
export type YaoJiTreasure = Value<typeof YaoJiTreasure>;

/** The golden-dragon lanterns. */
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

/** The seven-day journey. */
export const YaoJiJourney = message({
  heart: int,
  endTime: int,
  taskMap: map(int),
  takenMap: map(int),
  heartTaken: list(int),
});
export type YaoJiJourney = Value<typeof YaoJiJourney>;

/** The dice board. */
export const YaoJiRich = message({
  dice: int,
  randomDice: int,
  yaojiMedal: int,
  diceScore: int,
  startTime: int,
  endTime: int,
});
export type YaoJiRich = Value<typeof YaoJiRich>;

/** The egg-smashing event. */
export const LuckyEgg = message({ luckyEggCoin: int, medalEgg: int, startTime: int, endTime: int });
export type LuckyEgg = Value<typeof LuckyEgg>;
