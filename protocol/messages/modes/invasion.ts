/** The boss invasion: the daily boss, the world boss with its shop, and the bounty pass. */
import { bool, int, json, list, message, optional, ours, row, text, type Value } from '../../schema.ts';
import { ArrayList, CommonAward } from '../common.ts';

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

const boss = { bossId: int, bossHp: int, bossMaxHp: int };

/** `check` signs `bossId`, `killNum` and `maxHarm`, the highest hit. `allHarm` is the fight's whole damage. */
const result = { bossId: int, killNum: int, maxHarm: int, check: text, allHarm: int };

/** `general` is the skin that stands on the podium. */
const ranked = { id: int, name: text, headIcon: text, general: int };

// ---- The daily boss

/**
 * The player's damage today, in all and in his best fight, and the states of the boxes that it earns, in their order.
 */
const harm = { bossAllHarm: int, bossMaxHarm: int, bossAttackCount: int, bossBoxList: list(int) };

export const DailyBoss = json(100017, {
  reply: {
    ...boss,
    ...harm,
    selfRank: int,
    tiredNum: int,
    tiredMaxNum: int,
    tiredUpdateTime: int,
    tiredBuyCount: int,
    tiredMaxBuyCount: int,
  },
});

export const DailyBossRanking = json(100018, {
  reply: { rankList: list(message({ ...ranked, bossMaxHarm: int })) },
});

export const ClaimDailyBossBox = json(100019, {
  request: { id: int },
  reply: { id: int, award: CommonAward },
});
export const StartDailyBoss = json(100020, {
  request: { bossId: int },
  reply: { ...boss, bossAllHarm: int },
});
export const DailyBossResult = json(100021, {
  request: result,
  reply: { bossId: int, bossHp: int, ...harm, allHarm: int, repeat: ours(bool) },
});

export const BuyFatigue = json(100026, {
  request: { num: int },
  reply: { tired: int, tiredBuyCount: int, yxCoin: int },
});

// ---- The bounty pass

/** The states of the free track by level, and those of the paid one once it is bought. */
const tracks = list(row(int));
/** Without `bossPassAward`, nothing has changed. */
const pass = {
  bossPassAward: optional(tracks),
  bossPassLv: int,
  bossPassExp: int,
  endTime: optional(int),
};

export const BountyPassChanged = json(100022, { push: pass });
export const BountyPass = json(100023, { reply: pass });

/** `id` is the track: 1 free, 2 paid. */
export const ClaimBountyPass = json(100024, {
  request: { id: int, lv: int },
  reply: { bossPassAward: tracks, award: CommonAward },
});

// ---- The world boss

/** `worldBossShopData` has the purchases that are left, by row. */
export const EssenceShop = json(100059, { reply: { worldBossShopData: list(int) } });

export const BuyWithEssence = json(100060, {
  request: { id: int },
  reply: { id: int, animalEssenceCoin: int, award: CommonAward },
});

export const WorldBoss = json(100061, {
  reply: {
    ...boss,
    isOpen: bool,
    animalEssenceCoin: int,
    worldBossAllHarm: int,
    worldBossCdTime: int,
    worldBossCombatNum: int,
    selfRank: int,
  },
});

export const WorldBossRanking = json(100062, {
  reply: { rankList: list(message({ ...ranked, worldBossAllHarm: int })) },
});

export const WorldBossHealth = json(100063, { reply: { ...boss, isOpen: bool } });
export const StartWorldBoss = json(100064, { reply: { ...boss, worldBossAllHarm: int } });

export const WorldBossResult = json(100065, {
  request: result,
  reply: { bossHp: int, allHarm: int, award: CommonAward, repeat: ours(bool) },
});
