/** How items are numbered. One number, the item type, names a thing in rewards, costs, shops and icons. */

export type AwardPair = [type: number, count: number];

/** The counter of the player that holds each countable item type. */
export const counterKeys = {
  1: 'coin',
  2: 'yxCoin',
  3: 'ztCoin',
  4: 'mcCoin',
  5: 'jjCoin',
  6: 'expNum',
  7: 'zmCoin',
  9: 'zbCoin',
  10: 'pkCoin',
  11: 'relicCoin',
  12: 'skinCoin',
  13: 'adamaCoin',
  14: 'battleExp',
  17: 'slCoin',
  20: 'ropeNum',
  21: 'leatherRopeNum',
  22: 'goldRopeNum',
  23: 'copperHorseBrand',
  24: 'silverHorseBrand',
  25: 'goldHorseBrand',
  26: 'horseSoul',
  30: 'astrologyCoin',
  31: 'starSoulCoin',
  32: 'animalEssenceCoin',
  33: 'leagueCoin',
  34: 'gloryCoin',
  35: 'ascensionCoin',
  36: 'universalFragment',
  37: 'luckCion',
  39: 'treasureCoin',
  40: 'longZhu',
  41: 'firecrackers',
  42: 'luckyEggCoin',
  43: 'medalEgg',
  44: 'yjPoint',
  45: 'yaojiMedal',
  46: 'randomDice',
  47: 'dice',
  48: 'diceScore',
  49: 'voucher',
  1001: 'festivalPack1',
  1002: 'festivalPack2',
  1003: 'festivalPack3',
  2000: 'qinLong',
  2001: 'baiHu',
  2002: 'zhuQue',
  2003: 'xuanWu',
  2005: 'wxStone',
  2008: 'tokenStone',
  2009: 'coupon',
  2010: 'dragonScore',
  2011: 'dragonCoin',
  2015: 'xhKeys',
  2016: 'cbOrder',
  2017: 'oldCoin',
  2018: 'muBox',
  2019: 'tieBox',
  2020: 'tongBox',
  2021: 'yinBox',
  2022: 'jinBox',
  2023: 'tiePickaxe',
  2024: 'yinPickaxe',
  2025: 'jinPickaxe',
  2026: 'exploreFor',
  2027: 'kingCoin',
  2028: 'kingExp',
  2029: 'lingExp',
  2030: 'fishCoin',
  2031: 'noviceBait',
  2032: 'normalBait',
  2033: 'topBait',
  2035: 'wishStone',
  2036: 'wishCoin',
  2037: 'wishExp',
} as const;

/**
 * Derived from `counterKeys`, whose `as const` keeps the names literal. An entry added there
 * widens this union, and with it the keys of `itemType` and those that `AttrMap` may use.
 */
export type CounterKey = (typeof counterKeys)[keyof typeof counterKeys];

/** The item type of a counter: `itemType.coin`. */
export const itemType = Object.fromEntries(
  Object.entries(counterKeys).map(([type, key]) => [key, Number(type)]),
) as Record<CounterKey, number>;

/**
 * The same object under a wider type, so that an arbitrary number may index it and the result has
 * to be checked for undefined.
 */
const counters: Partial<Record<number, CounterKey>> = counterKeys;

/**
 * Gives undefined for a type that no counter holds, such as 15 or 101.
 */
export const counterOf = (type: number): CounterKey | undefined => counters[type];

/** The currencies that a server award names by their counter, in the order in which they are shown. */
export const AttrMap = {
  coin: { ptype: 1, name: '金币' },
  yxCoin: { ptype: 2, name: '妖鸡玉' },
  ztCoin: { ptype: 3, name: '石材' },
  mcCoin: { ptype: 4, name: '木材' },
  jjCoin: { ptype: 5, name: '鸡魂币' },
  expNum: { ptype: 6, name: '主公经验' },
  zmCoin: { ptype: 7, name: '招募令' },
  zbCoin: { ptype: 9, name: '强化石' },
  pkCoin: { ptype: 10, name: '挑战令' },
  relicCoin: { ptype: 11, name: '紫金陨铁' },
  skinCoin: { ptype: 12, name: '皮肤币' },
  adamaCoin: { ptype: 13, name: '金刚石' },
  battleExp: { ptype: 14, name: '天子令经验' },
  ropeNum: { ptype: 20, name: '绳索' },
  leatherRopeNum: { ptype: 21, name: '皮革索' },
  goldRopeNum: { ptype: 22, name: '金丝索' },
  copperHorseBrand: { ptype: 23, name: '铜马牌' },
  silverHorseBrand: { ptype: 24, name: '银马牌' },
  goldHorseBrand: { ptype: 25, name: '金马牌' },
  horseSoul: { ptype: 26, name: '坐骑精魄' },
  astrologyCoin: { ptype: 30, name: '占星令' },
  starSoulCoin: { ptype: 31, name: '星魂碎片' },
  animalEssenceCoin: { ptype: 32, name: '领主精华' },
  leagueCoin: { ptype: 33, name: '联盟勋章' },
  gloryCoin: { ptype: 34, name: '荣耀币' },
  ascensionCoin: { ptype: 35, name: '帝王令' },
  universalFragment: { ptype: 36, name: '万能碎片' },
  treasureCoin: { ptype: 39, name: '黄金钥匙' },
  longZhu: { ptype: 40, name: '龙珠' },
  firecrackers: { ptype: 41, name: '爆竹' },
  voucher: { ptype: 49, name: '代金券' },
  qinLong: { ptype: 2000, name: '青龙石' },
  baiHu: { ptype: 2001, name: '白虎石' },
  zhuQue: { ptype: 2002, name: '朱雀石' },
  xuanWu: { ptype: 2003, name: '玄武石' },
  coupon: { ptype: 2009, name: '美食券' },
  festivalPack1: { ptype: 1001, name: '元旦礼包' },
  festivalPack2: { ptype: 1002, name: '春节礼包' },
  festivalPack3: { ptype: 1003, name: '元宵礼包' },
} as const satisfies Partial<Record<CounterKey, { ptype: number; name: string }>>;

/**
 * Narrower than `CounterKey`: `slCoin` and `dice`, for example, are counters without an entry in
 * `AttrMap`, so not every counter key can look up a name there.
 */
export type CurrencyKey = keyof typeof AttrMap;

/**
 * Follows the order in which `AttrMap` is written, not the type numbers: the festival packs (1001
 * to 1003) come after `coupon` (2009). Moving an entry there moves it here.
 */
export const currencyKeys = Object.keys(AttrMap) as CurrencyKey[];

/**
 * Makes a test for a range with both ends included. It looks at the number alone, so a number in
 * the range passes whether or not such an item exists.
 */
const within = (first: number, last: number) => (type: number): boolean => type >= first && type <= last;

/**
 * Listed one by one because 17, which lies between them, is the counter `slCoin`.
 */
export const isLuckyBag = (type: number): boolean => type === 15 || type === 16 || type === 19;
/** A lord skin in the short form that awards use: 51 for skin 501. */
export const isLordSkinAward = within(51, 69);
/**
 * The full ids. The short forms from 51 to 69 fail this test, so an award has to go through
 * `lordSkinOfAward` first.
 */
export const isLordSkin = within(501, 699);
/**
 * These are the general ids 1 to 99, each raised by 100.
 */
export const isGeneral = within(101, 199);
export const isToken = within(3000, 3006);
export const isFish = within(4001, 4080);
export const isStarSoul = within(20001, 40045);
/**
 * In the numbering of `defaultSkinOf` this spans the generals 3 to 69, with up to 999 skins each.
 */
export const isGeneralSkin = within(103001, 169999);
export const isWeapon = within(301101, 302999);
export const isWing = within(401101, 402999);
/**
 * Mount ids have six digits, so they can't be mistaken for lord skins, which also begin with 5.
 */
export const isMount = within(501101, 502999);

/**
 * General 48 has the item type 148; `generalOfType` turns it back.
 */
export const generalType = (generalId: number): number => generalId + 100;
/**
 * Checks no range: a type that fails `isGeneral` still yields a number, as 27 yields -73.
 */
export const generalOfType = (type: number): number => type - 100;

/**
 * General 48 gives 148 * 1000 + 1 = 148001.
 */
export const defaultSkinOf = (generalId: number): number => generalType(generalId) * 1000 + 1;
/**
 * Drops the last three digits, so every skin of a general leads back to him: 148001 and 148002
 * both give 148, hence general 48.
 */
export const generalOfSkin = (skinId: number): number => generalOfType(Math.floor(skinId / 1000));

/**
 * Keeps the hundreds and the last digit: 603 becomes 10 * 6 + 3 = 63. The tens digit is lost, so
 * only ids with a 0 there survive the way back.
 */
export const lordSkinAward = (skinId: number): number => 10 * Math.floor(skinId / 100) + skinId % 10;
/**
 * Puts a 0 between the two digits again: 63 becomes 100 * 6 + 3 = 603.
 */
export const lordSkinOfAward = (type: number): number => 100 * Math.floor(type / 10) + type % 10;

/** The id of a divine weapon's first rank; the last digit of a weapon's id is its rank. */
export const primeWeaponId = (weaponId: number): number => weaponId - weaponId % 10 + 1;

/** Equipment rises one tier every 80 levels, up to tier 8. */
export const equipmentTier = (level: number): number => Math.min(8, Math.max(1, Math.ceil(level / 80)));
