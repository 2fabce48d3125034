/** The limited-time packs. An entry, such as one general, is a list of packs that are sold one after another. */
import { type AwardPair, generalOfSkin, generalType, itemType } from '#rules/items';
import { type PackType, packTypes } from '#rules/limitedPacks';
import { skinsFrom, SkinSuit } from '../generals/skins.ts';
import { type Priced, priced, rowList } from '../rows.ts';
import { bags, worth } from './packValue.ts';

/** A limited-time offer; `kim` is what it holds. */
export interface LimitedPackRow extends Priced {
  describe: string;
  kim: AwardPair[];
}

const { yxCoin: jade, zmCoin: recruits, relicCoin: iron, horseSoul, goldRopeNum } = itemType;
/**
 * Prices in fen, one for each pack of an entry, in the order of sale.
 */
const cheap = [328, 648, 968];
const dear = [648, 1288, 1888];
/**
 * The index of the third pack. It must follow the length of the price lists, or the skin and the
 * mount would land in the wrong pack or in none.
 */
const LAST = 2;

function entry(
  firstId: number,
  describe: string,
  prices: number[],
  holds: (fen: number, step: number) => AwardPair[],
): LimitedPackRow[] {
  // The packs take consecutive ids from `firstId`, so entries in the same table need first ids at
  // least as far apart as they have packs.
  return prices.map((fen, step) => ({ ...priced(firstId + step, fen), describe, kim: holds(fen, step) }));
}

/** The last pack begins with the general's skin, and each ends with the general. */
const generalEntry = (firstId: number, describe: string, prices: number[], skin: number) =>
  entry(firstId, describe, prices, (fen, step) => [
    step === LAST ? [skin, 1] : worth(fen, step, recruits)[0],
    ...worth(fen, step, jade),
    [generalType(generalOfSkin(skin)), step + 1],
  ]);

/**
 * The bag is reckoned at twice the price, and the jade and recruits at the price itself: the pack
 * for 648 fen asks for a bag's worth of 1296.
 */
const resourceEntry = (firstId: number, bag: number) =>
  entry(
    firstId,
    '豪华资源礼包',
    cheap,
    (fen, step) => [...worth(2 * fen, step, bag), ...worth(fen, step, jade, recruits)],
  );

/**
 * The mount takes the place of the ropes in the last pack.
 */
const mountEntry = (firstId: number, mount: number) =>
  entry(firstId, '坐骑礼包', dear, (fen, step) => [
    ...worth(fen, step, horseSoul, jade),
    step === LAST ? [mount, 1] : worth(fen, step, goldRopeNum)[0],
  ]);

/**
 * The three packs hold 1, 2 and 3 of the weapon, six in all.
 */
const weaponEntry = (firstId: number, weapon: number) =>
  entry(firstId, '神兵礼包', dear, (fen, step) => [...worth(fen, step, iron, jade), [weapon, step + 1]]);

const beastSkins = SkinSuit[0].base;

/**
 * The beast skins are left out because they have entries of their own below. The first ids are 1,
 * 11, 21 and so on.
 */
const legends = skinsFrom('limitedPacks').filter((skin) => !beastSkins.includes(skin))
  .map((skin, index) => generalEntry(10 * index + 1, '传说武将礼包', cheap, skin));
const myths = [155002, 153002, 154002].map((skin, index) =>
  generalEntry(131 + 10 * index, '神话武将礼包', dear, skin)
);
/**
 * One price makes an entry of a single pack, so the ids can follow each other directly from 31.
 */
const beasts = beastSkins.map((skin, index) =>
  entry(31 + index, '神兽皮肤礼包', [1998], (fen) => [...worth(fen, 0, jade, recruits), [skin, 1]])
);

/**
 * Flattened by one level, from entries to packs, because the shipped table is a single list of
 * rows.
 */
export const period = rowList([...legends, ...myths].flat());
export const ssskin = beasts.flat();

export const hhspecies = resourceEntry(41, bags.gold);
export const hhjihun = resourceEntry(51, bags.souls);
export const hhequip = resourceEntry(61, bags.whetstones);

export const jzmb = mountEntry(91, 502301);
export const wdlb = mountEntry(121, 502401);
export const lylb = mountEntry(101, 502501);

export const tslb = weaponEntry(111, 301901);
export const bslz = weaponEntry(71, 302001);
export const elqs = weaponEntry(81, 302101);

/**
 * Here the packs stay grouped by entry, which the flat tables do not show. These are the same row
 * objects, so a change to one shows in both.
 */
export const limitedEntries: Record<PackType, LimitedPackRow[][]> = {
  [packTypes.legends]: legends,
  [packTypes.resources]: [hhspecies, hhjihun, hhequip],
  [packTypes.mounts]: [jzmb, wdlb, lylb],
  [packTypes.weapons]: [tslb, bslz, elqs],
  [packTypes.beasts]: beasts,
  [packTypes.myths]: myths,
};
