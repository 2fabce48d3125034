/**
 * The three forms of a reward: the server's record, pairs as in tables, and entries as in the reward popup.
 * Formatting a server's record also puts its lord skins, weapons and mounts into the store, so it is done once.
 */
import type { AwardEntry } from './entry.ts';
import { chance } from '#engine';
import type { CommonAward } from '#protocol/messages/common';
import { AttrMap, type AwardPair, currencyKeys, generalType, lordSkinAward } from '#rules/items';
import { hooks } from '../services.ts';
import { store } from '../store/records.ts';
import { ownedWeapon } from '../store/weapons.ts';

export type Award = CommonAward | readonly Readonly<AwardPair>[];

const isPairs = (award: Award): award is readonly Readonly<AwardPair>[] => Array.isArray(award);

function mergeLordSkins({ knapsack = [] }: CommonAward): void {
  for (const skin of knapsack) {
    const held = store.pinfo.knapsack.find(({ gID }) => gID === skin.gID);
    if (held) held.gNum += skin.gNum;
    else {
      store.pinfo.knapsack.push({ ...skin });
      store.zhugData.skinHasMap[skin.gID] = 1;
    }
  }
}

/** Puts the divine weapons of an award into the store. The first copy of one is the weapon itself. */
export function getweaponry({ weaponry = [] }: CommonAward): void {
  for (const weapon of weaponry) {
    const owned = ownedWeapon(weapon.WeaponryId);
    if (owned) owned.ChipNum += weapon.ChipNum;
    else store.pinfo.weaponry.push({ ...weapon, ChipNum: weapon.ChipNum - 1 });
  }
}

const goodsOf = ({ goods = {} }: CommonAward) =>
  Object.entries(goods).map(([type, count]): AwardPair => [Number(type), count]);
const lordSkinsOf = ({ knapsack = [] }: CommonAward) =>
  knapsack.map(({ gID, gNum }): AwardPair => [lordSkinAward(gID), gNum]);
const weaponsOf = ({ weaponry = [] }: CommonAward) =>
  weaponry.map(({ WeaponryId, ChipNum }): AwardPair => [WeaponryId, ChipNum]);
const skinsOf = ({ SkinList = [] }: CommonAward) => SkinList.map((id): AwardPair => [id, 1]);
const piecesOf = (list: { sID: number; sNum: number }[] = []) =>
  list.map(({ sID, sNum }): AwardPair => [sID, sNum]);

/** The currencies that `getAward` lists, in its order. */
const pairCurrencies = [
  ['coin', 1],
  ['expNum', 6],
  ['yxCoin', 2],
  ['zmCoin', 7],
  ['mcCoin', 4],
  ['ztCoin', 3],
  ['jjCoin', 5],
  ['zbCoin', 9],
  ['skinCoin', 12],
  ['relicCoin', 11],
  ['pkCoin', 10],
  ['adamaCoin', 13],
  ['battleExp', 14],
  ['slCoin', 17],
  ['bossBattleExp', 27],
  ['astrologyCoin', 30],
  ['starSoulCoin', 31],
  ['animalEssenceCoin', 32],
  ['horseSoul', 26],
  ['ropeNum', 20],
  ['leatherRopeNum', 21],
  ['goldRopeNum', 22],
  ['leagueCoin', 33],
  ['voucher', 49],
] as const;

/** Formats a server's award as pairs, generals first and shuffled; with `split`, one pair for each copy. */
export function getAward(award: CommonAward | undefined, _unused?: undefined, split = true): AwardPair[] {
  if (!award) return [];
  const { generalList = [] } = award;
  const generals = generalList.flatMap(({ wjId, chipNum }): AwardPair[] =>
    split
      ? Array.from({ length: Math.max(1, chipNum) }, () => [generalType(wjId), 1])
      : [[generalType(wjId), chipNum]]
  );
  if (generalList.length > 1) chance.shuffle(generals);
  const currencies = pairCurrencies.map(([key, type]): AwardPair => [type, award[key] ?? 0]);
  mergeLordSkins(award);
  getweaponry(award);
  return [
    ...generals,
    ...lordSkinsOf(award),
    ...currencies.filter(([, count]) => count),
    ...goodsOf(award),
    ...weaponsOf(award),
    ...skinsOf(award),
  ];
}

function pairsOf(award: CommonAward, generalId?: number): AwardPair[] {
  const currencies = currencyKeys.map((key): AwardPair => [AttrMap[key].ptype, award[key] ?? 0]);
  const copies: AwardPair[] = generalId ? [[generalType(generalId), award.wjNum ?? 0]] : [];
  const given = ([, count]: AwardPair) => count > 0;
  return [
    ...piecesOf(award.starSoulData?.length ? award.starSoulData : award.getStarSoulData),
    ...currencies.filter(given),
    ...goodsOf(award),
    ...copies.filter(given),
    ...(award.generalList ?? []).map(({ wjId, chipNum }): AwardPair => [generalType(wjId), chipNum]),
    ...weaponsOf(award),
    ...piecesOf(award.horseData),
    ...skinsOf(award),
    ...lordSkinsOf(award),
  ];
}

/** The entries of an award, without touching the store. `generalId` says whose copies `wjNum` counts. */
export function listAward(award: Award, generalId?: number): AwardEntry[] {
  return (isPairs(award) ? award : pairsOf(award, generalId)).map(([propType, getNum]) => ({
    propType,
    getNum,
  }));
}

/** Formats an award as entries, which `gotAward` or the reward popup then credits. */
export function fmtAwardData(award: Award, generalId?: number): AwardEntry[] {
  if (!isPairs(award)) {
    getweaponry(award);
    if (award.horseData?.length) hooks.emit('mountsAwarded', award.horseData);
    mergeLordSkins(award);
  }
  return listAward(award, generalId);
}
