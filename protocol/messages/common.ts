/** Records that many messages nest. */
import { bool, int, list, map, message, optional, type Value } from '../schema.ts';

/** One entry of a key/value list. */
export const CommonData = message({ key: int, value: int });
export type CommonData = Value<typeof CommonData>;

/** One row of a list of lists. */
export const ArrayList = message({ value: list(int) });
export type ArrayList = Value<typeof ArrayList>;

/** Progress of one task of an event. */
export const TaskProcess = message({ num: int, hasTaken: bool });
export type TaskProcess = Value<typeof TaskProcess>;

/** A lord skin: its id, level and spare copies. */
export const Knapsack = message({ gID: int, glv: int, gNum: int });
export type Knapsack = Value<typeof Knapsack>;

/** A divine weapon: its base id, level, rank and pieces. */
export const Weaponry = message({ WeaponryId: int, Level: int, JjLevel: int, ChipNum: int });
export type Weaponry = Value<typeof Weaponry>;

/** A mount: its id, level and shards. */
export const HorseData = message({ sID: int, sLv: int, sNum: int });
export type HorseData = Value<typeof HorseData>;

/** An inscription (star soul): its id, the pieces that are not worn, its colour and its level. */
export const StarSoulData = message({ sID: int, sNum: int, sType: int, sLv: int });
export type StarSoulData = Value<typeof StarSoulData>;

/** Copies of one general in an award. */
export const GeneralCopies = message({ wjId: int, chipNum: int });
export type GeneralCopies = Value<typeof GeneralCopies>;

/** A reward. It omits what it does not give; `goods` holds counts by item type. */
export const CommonAward = message({
  coin: optional(int),
  expNum: optional(int),
  yxCoin: optional(int),
  zmCoin: optional(int),
  mcCoin: optional(int),
  ztCoin: optional(int),
  jjCoin: optional(int),
  zbCoin: optional(int),
  skinCoin: optional(int),
  relicCoin: optional(int),
  pkCoin: optional(int),
  adamaCoin: optional(int),
  battleExp: optional(int),
  slCoin: optional(int),
  bossBattleExp: optional(int),
  astrologyCoin: optional(int),
  starSoulCoin: optional(int),
  animalEssenceCoin: optional(int),
  horseSoul: optional(int),
  ropeNum: optional(int),
  leatherRopeNum: optional(int),
  goldRopeNum: optional(int),
  leagueCoin: optional(int),
  voucher: optional(int),
  goods: optional(map(int)),
  generalList: optional(list(GeneralCopies)),
  wjNum: optional(int),
  weaponry: optional(list(Weaponry)),
  SkinList: optional(list(int)),
  knapsack: optional(list(Knapsack)),
  horseData: optional(list(HorseData)),
  starSoulData: optional(list(StarSoulData)),
  getStarSoulData: optional(list(StarSoulData)),
  copperHorseBrand: optional(int),
  silverHorseBrand: optional(int),
  goldHorseBrand: optional(int),
  gloryCoin: optional(int),
  ascensionCoin: optional(int),
  universalFragment: optional(int),
  treasureCoin: optional(int),
  longZhu: optional(int),
  firecrackers: optional(int),
  qinLong: optional(int),
  baiHu: optional(int),
  zhuQue: optional(int),
  xuanWu: optional(int),
  coupon: optional(int),
  festivalPack1: optional(int),
  festivalPack2: optional(int),
  festivalPack3: optional(int),
});
export type CommonAward = Value<typeof CommonAward>;
