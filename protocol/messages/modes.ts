/** The challenge modes: bosses, the trial tower, caverns, the world boss and the demon-chicken road. */
import { bool, int, json, list, map, message, optional, text, type Value } from '../schema.ts';
import { SpawnEntry } from './battle/stages.ts';
import { ArrayList, CommonAward, CommonData } from './common.ts';

/** Handbook stars, video packs, and the progress of the trial tower (`sl`) and the three caverns (`yg`). */
export const StarData = message({
  starNum: int,
  sAwardID: int,
  videoCount: int,
  splbMap: list(CommonData),
  slID: int,
  slFreeCount: int,
  ygjkBar: list(int),
  ygjkData: list(int),
  ygjyBar: list(int),
  ygjyData: list(int),
  ygkdBar: list(int),
  ygkdData: list(int),
});
/**
 * The six cavern lists have the same names and types as in `ReplyGetCavernData`, so that reply can
 * renew them field by field.
 */
export type StarData = Value<typeof StarData>;

export const ApplyGetBossData = message({});
export const ReplyGetBossData = message({ bossTZNum: list(CommonData) });

export const ApplyTryBoss = message({ bossId: int });
export const ReplyTryBoss = message({ bossId: int });

/**
 * Reports a finished fight: the kills and the highest hit, with `check` as text beside them. The
 * boss is named again, so the report does not depend on the earlier `ApplyTryBoss`.
 */
export const ApplyBossResult = message({ bossId: int, killNum: int, maxHarm: int, check: text });
export const ReplyBossResult = message({ bossId: int, award: CommonAward });

/** A floor of the trial tower; `timi` is its time limit in seconds. */
export const SlConfigData = message({
  id: int,
  name: text,
  timi: int,
  reward: list(ArrayList),
  lvArr1: list(SpawnEntry),
  maptype: int,
  chapter: int,
  roadhp: optional(int),
  lv: optional(int),
});
export type SlConfigData = Value<typeof SlConfigData>;

export const ApplyGetTrialData = message({});
/**
 * Lists floors in `slConfig`, whereas `ReplyTryTrial` has a single floor under the same name.
 */
export const ReplyGetTrialData = message({
  slID: int,
  slFreeCount: int,
  slCoin: int,
  slBoxType: bool,
  slConfig: list(SlConfigData),
});

export const ApplyTryTrial = message({ slId: int });
/**
 * The attempts and coins come with the start of a fight. `ReplyTrialResult` has neither, so a
 * client must take them over here.
 */
export const ReplyTryTrial = message({ slFreeCount: int, slCoin: int, slConfig: SlConfigData });

export const ApplyTrialResult = message({ again: bool, slId: int, killNum: int, maxHarm: int, check: text });
export const ReplyTrialResult = message({ slId: int, slBoxType: bool, award: CommonAward });

export const ApplyBuySlCoin = message({ num: int });
export const ReplyBuySlCoin = message({ num: int, yxCoin: int });

export const ApplyOpenSlBox = message({});
export const ReplyOpenSlBox = message({ award: CommonAward });

export const ApplyGetCavernData = message({});
/**
 * A `Bar` and a `Data` list for each of the prefixes `ygjk`, `ygjy` and `ygkd`.
 */
export const ReplyGetCavernData = message({
  ygjkBar: list(int),
  ygjkData: list(int),
  ygjyBar: list(int),
  ygjyData: list(int),
  ygkdBar: list(int),
  ygkdData: list(int),
});

export const ApplyTryCavern = message({ id: int, lv: int });
export const ReplyTryCavern = message({ id: int, lv: int });

/**
 * Repeats the `id` and `lv` of `ApplyTryCavern`, so the report itself says which fight it ends.
 */
export const ApplyCavernResult = message({ id: int, lv: int, killNum: int, maxHarm: int, check: text });
export const ReplyCavernResult = message({ id: int, lv: int, award: CommonAward });

/**
 * The daily push renews `worldBossCombatNum` and `worldBossShopData` at its top level. `bossHp`
 * comes without a maximum, so it gives no share of health by itself.
 */
export const WorldBossData = message({
  animalEssenceCoin: int,
  bossBoxList: list(int),
  isOpen: bool,
  bossPassAward: list(ArrayList),
  bossPassLv: int,
  bossAttackCount: int,
  bossQuickKillAward: list(int),
  worldBossCombatNum: int,
  worldBossShopData: list(int),
  bossHp: int,
});
export type WorldBossData = Value<typeof WorldBossData>;

/** The name is one letter short on every server. */
export const ApplYjzlGetAward = message({ page: int, index: int, type: int });
/**
 * Both maps are plain lists of numbers here, but lists of `ArrayList` in `SignData`, so they
 * cannot simply replace the login's fields of the same names.
 */
export const ReplyYjzlGetAward = message({
  yjzlLqMap: list(int),
  yjzlVideoLqMap: list(int),
  award: CommonAward,
});

/**
 * Each entry of `data` has its own `startTime` and `endTime`, so one gate can be open while
 * another is shut. The score and the two reward lists are shared by the gates.
 */
export const CampGates = json(101301, {
  reply: {
    data: map(message({ type: int, level: int, startTime: int, endTime: int })),
    score: int,
    seniorBuy: bool,
    seniorReward: list(int),
    simpleReward: list(int),
    qinLong: int,
    baiHu: int,
    zhuQue: int,
    xuanWu: int,
  },
});

/**
 * A guard's `skinId` is a list in spite of its name. The single `endTime` covers the whole event,
 * not one treasure.
 */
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
