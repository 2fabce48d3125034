/** Which pictures stand for an item type. */
import {
  AttrMap,
  type CurrencyKey,
  currencyKeys,
  generalOfType,
  isGeneral,
  isGeneralSkin,
  isLordSkin,
  isLordSkinAward,
  isLuckyBag,
  isMount,
  isStarSoul,
  isWeapon,
  isWing,
  lordSkinAward,
  lordSkinOfAward,
  primeWeaponId,
} from '#rules/items';
import { G } from '../G.ts';
import { g_skinAtlas } from '../resPath.ts';

export interface ItemLook {
  icon: string;
  frame: string;
  /** The icon's size as a share of the cell's. */
  size: number;
  /** Whether the icon sits a little up and to the left, clear of the count. */
  shifted: boolean;
}

/** The type under which the table `tips` knows an item. */
export const tipIdOf = (type: number): number => isLordSkinAward(type) ? lordSkinOfAward(type) : type;

const prop = (name: string) => `${g_skinAtlas.prop}/${name}`;

const frameOfQuality = (quality: number | undefined, shift = 0) => quality && `zb_${quality + shift}`;

export function lookOf(type: number): ItemLook {
  const look = (icon: string, size: number, shifted: boolean, frame?: string | 0): ItemLook => ({
    icon,
    size,
    shifted,
    frame: `${g_skinAtlas.pzk}/${frame || G.gc.tips[tipIdOf(type)]?.icon || 'zb_3'}`,
  });
  const own = prop(`prop_${type}`);
  if (isLuckyBag(type)) return look(prop(`buy_${type - 11}`), 0.6, false);
  if (isLordSkin(type)) return look(prop(`bprop_${lordSkinAward(type)}`), 0.84, true);
  if (type <= 50 || (type >= 200 && type < 2050)) return look(own, 0.7, true);
  if (isLordSkinAward(type)) return look(prop(`bprop_${type}`), 0.84, true);
  if (isGeneral(type)) {
    const id = generalOfType(type);
    return look(`${g_skinAtlas.hIcon}/head_${id}`, 0.84, true, frameOfQuality(G.gc.hero[id]?.quality));
  }
  if (isGeneralSkin(type)) return look(own, 0.84, true);
  if (isWeapon(type)) {
    return look(
      prop(`god_min_${primeWeaponId(type)}`),
      0.6,
      false,
      frameOfQuality(G.gc.heroEquip[type]?.quality, -1),
    );
  }
  // A pair of wings is wide and flat, so it needs the cell's whole width.
  if (isWing(type)) return look(own, 0.96, false);
  if (isMount(type)) return look(own, 0.84, false, frameOfQuality(G.gc.mount[type]?.quality, 1));
  if (isStarSoul(type) && G.gc.davids[type])
    return look(`image/mingwen/${G.gc.davids[type].icon}`, 0.7, true);
  return look(own, 0.6, false);
}

/** An item's icon without a frame. Wings and mounts have theirs beside those of the weapons. */
export const bareIconOf = (type: number): string =>
  type > 301100 ? prop(`god_min_${primeWeaponId(type)}`) : lookOf(type).icon;

export const getKeyByPtype = (type: number): CurrencyKey | undefined =>
  currencyKeys.find((key) => AttrMap[key].ptype === type);
