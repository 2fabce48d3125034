/** The horse ranch ("racecourse"), with its shop and tasks. */
import { int, json, list, message, optional, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';
import { RacecourseTaskData } from './mounts.ts';

/** A mount's id with a count: on the field its health, in the shop its stock. */
export const RanchHorse = message({ id: int, num: int });
export type RanchHorse = Value<typeof RanchHorse>;

const field = { racecourseBuyStata: list(RanchHorse), racecourseExp: int, racecourseLv: int };
const horseTask = list(RacecourseTaskData);
/** How many ropes of each kind can still be bought today. */
const ropeQuotas = { ropeBuyNum: int, leatherRopeBuyNum: int, goldRopeBuyNum: int };

/** The ranch's record. `horseSoul` is all that the player holds. */
export const RanchData = json(100043, {
  reply: {
    ...field,
    ...ropeQuotas,
    horseSoul: int,
    /** Renewals by hand: those of a day, and those left. */
    maxUpdateNum: int,
    racecourseUpdateNum: int,
    /** For each pack, 1 until it is bought. */
    horseBox: list(int),
    horseTask,
  },
});

export const RenewRanch = json(100044, { reply: field });

/** `horseId` is the horse's place in the field, from 1; 0 for a miss, whose reply has no field. */
export const Lasso = json(100045, {
  request: { horseId: int, ropeId: int },
  reply: {
    ...field,
    horseId: int,
    ropeId: int,
    racecourseChangeStata: optional(RanchHorse),
    horseTask,
    award: CommonAward,
  },
});

/** The reply's `yxCoin` was spent. */
export const BuyRopes = json(100046, {
  request: { id: int, num: int },
  reply: { ...ropeQuotas, yxCoin: int, num: int },
});

export const RanchShop = json(100039, {
  reply: { maxUpdateNum: int, horseUpdateNum: int, horseShopBuyStata: list(RanchHorse) },
});

export const RenewRanchShop = json(100040, { reply: { horseShopBuyStata: list(RanchHorse) } });

/** `id` is the slot, from 1; the reply's brands were spent. */
export const BuyAtRanchShop = json(100041, {
  request: { id: int },
  reply: {
    id: int,
    copperHorseBrand: int,
    silverHorseBrand: int,
    goldHorseBrand: int,
    racecourseExp: int,
    award: CommonAward,
  },
});

export const ClaimRanchTask = json(100117, {
  request: { id: int },
  reply: { horseTask, award: CommonAward },
});
