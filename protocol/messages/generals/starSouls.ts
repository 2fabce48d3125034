/** Star souls: wearing them, decomposing them, and the shop that sells them for fragments. */
import { int, json, list, message, row, type Value } from '../../schema.ts';
import { CommonAward, StarSoulData } from '../common.ts';

/** A slot of the shop: the star soul on offer, and how often it can still be bought. */
export const StarSoulShopSlot = message({ id: int, num: int });
export type StarSoulShopSlot = Value<typeof StarSoulShopSlot>;

const starSoulShop = list(StarSoulShopSlot);
/** The entries of the bag that have changed, with their new counts. */
const changeStarSoulData = list(StarSoulData);

export const StarSoulShop = json(100027, { reply: { starSoulShop, xhUpdateNum: int, maxUpdateNum: int } });
export const RefreshStarSoulShop = json(100028, { reply: { starSoulShop } });
/** `id` is the place in the shop, from 1. */
export const BuyStarSoul = json(100029, { request: { id: int }, reply: { award: CommonAward } });

/** `xhType` is the row and `xhIndex` the column of a slot, both from 1. */
const slot = { xhType: int, xhIndex: int, generalId: int };
const worn = { changeStarSoulData, starSoulData: list(row(int)) };

export const WearStarSoul = json(100035, { request: { ...slot, xhId: int }, reply: worn });
export const TakeOffStarSoul = json(100036, { request: slot, reply: worn });
export const TakeOffAllStarSouls = json(100037, { request: { generalId: int }, reply: worn });

export const ResolveStarSouls = json(100038, {
  request: { starSoulList: list(message({ id: int, num: int })) },
  reply: { changeStarSoulData, starSoulCoin: int },
});
