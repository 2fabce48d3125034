/** The three forms of a reward: the server's record, pairs as in tables, and entries as in the reward popup. */
import type { AwardEntry } from './entry.ts';
import { chance } from '#engine';
import type { CommonAward } from '#protocol/messages/common';
import {
  type AwardPair,
  type CounterKey,
  counterKeys,
  generalType,
  itemType,
  lordSkinAward,
} from '#rules/items';

export type Counters = Partial<Record<CounterKey, number>>;

/** A record may name any counter, not only those that travel in a `CommonAward`. */
type AwardRecord = CommonAward & Counters;

export type Award = AwardRecord | readonly Readonly<AwardPair>[];

const BOUNTY_EXPERIENCE = 27;

const isPairs = (award: Award): award is readonly Readonly<AwardPair>[] => Array.isArray(award);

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
  'coin',
  'expNum',
  'yxCoin',
  'zmCoin',
  'mcCoin',
  'ztCoin',
  'jjCoin',
  'zbCoin',
  'skinCoin',
  'relicCoin',
  'pkCoin',
  'adamaCoin',
  'battleExp',
  'slCoin',
  'bossBattleExp',
  'astrologyCoin',
  'starSoulCoin',
  'animalEssenceCoin',
  'horseSoul',
  'ropeNum',
  'leatherRopeNum',
  'goldRopeNum',
  'leagueCoin',
  'voucher',
] as const;

const typeOf = (currency: (typeof pairCurrencies)[number]): number =>
  currency === 'bossBattleExp' ? BOUNTY_EXPERIENCE : itemType[currency];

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
  const currencies = pairCurrencies.map((key): AwardPair => [typeOf(key), award[key] ?? 0]);
  return [
    ...generals,
    ...lordSkinsOf(award),
    ...currencies.filter(([, count]) => count),
    ...goodsOf(award),
    ...weaponsOf(award),
    ...skinsOf(award),
  ];
}

/** All items of an award. `generalId` says whose copies `wjNum` counts. */
export function pairsOf(award: Award, generalId?: number): AwardPair[] {
  if (isPairs(award)) return award.map(([type, count]) => [type, count]);
  const counters = Object.entries(counterKeys).map((
    [type, key],
  ): AwardPair => [Number(type), award[key] ?? 0]);
  counters.push([BOUNTY_EXPERIENCE, award.bossBattleExp ?? 0]);
  const copies: AwardPair[] = generalId ? [[generalType(generalId), award.wjNum ?? 0]] : [];
  const given = ([, count]: AwardPair) => count > 0;
  return [
    ...piecesOf(award.starSoulData?.length ? award.starSoulData : award.getStarSoulData),
    ...counters.filter(given),
    ...goodsOf(award),
    ...copies.filter(given),
    ...(award.generalList ?? []).map(({ wjId, chipNum }): AwardPair => [generalType(wjId), chipNum]),
    ...weaponsOf(award),
    ...piecesOf(award.horseData),
    ...skinsOf(award),
    ...lordSkinsOf(award),
  ];
}

/** Formats an award as entries. */
export function fmtAwardData(award: Award, generalId?: number): AwardEntry[] {
  return pairsOf(award, generalId).map(([propType, getNum]) => ({ propType, getNum }));
}
