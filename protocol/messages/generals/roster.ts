/** Generals: owning, seats, growth and the handbook. */
import { bool, int, json, list, map, message, optional, type Value } from '../../schema.ts';
import { ArrayList, CommonAward, StarSoulData } from '../common.ts';

/** A seated general: `posx` is the row, `posy` the column. */
export const CurSZData = message({ id: int, posx: int, posy: int });
export type CurSZData = Value<typeof CurSZData>;

/**
 * The full record of a general. `LoginGeneral` spreads these fields, and the replies that fetch or
 * reset generals nest the record, so a field added here without `optional` becomes part of all of
 * them.
 */
export const GeneralData = message({
  wjId: int,
  getType: int,
  limitLv: int,
  pzLevel: int,
  szState: int,
  level: int,
  chipNum: int,
  jjLevel: int,
  skillLv: int,
  isDuiHuan: int,
  jjStarLv: int,
  starIsLq: int,
  equipList: list(int),
  skinList: list(int),
  curSkinId: int,
  power: int,
  /** The worn star souls, 3 rows of 9 slots. Without it, those that the client knows stay. */
  starSoulData: optional(list(ArrayList)),
});
export type GeneralData = Value<typeof GeneralData>;

/** A general as the login tells him: only there with the steps of forging of his four pieces. */
export const LoginGeneral = message({ ...GeneralData.fields, foundryDeplete: list(int) });
export type LoginGeneral = Value<typeof LoginGeneral>;

/**
 * Serves both directions of resolving: the request lists ids with numbers, and the reply returns a
 * list of the same shape beside `jjCoin`.
 */
export const ResolveData = message({ id: int, num: int });
export type ResolveData = Value<typeof ResolveData>;

export const ApplyGetAllGeneral = message({});
export const ReplyGetAllGeneral = message({ generalList: list(GeneralData) });

export const ApplyGetGeneral = message({ id: int });
export const ReplyGetGeneral = message({ general: GeneralData });

export const ApplyGeneralIntoBattle = message({ id: int, posx: int, posy: int });
/**
 * The seats come as a list of the same shape as when a general leaves, so both replies can be
 * handled by the same code.
 */
export const ReplyGeneralIntoBattle = message({ curSZArr: list(CurSZData) });

export const ApplyGeneralLeaveBattle = message({ id: int });
export const ReplyGeneralLeaveBattle = message({ curSZArr: list(CurSZData) });

export const ApplyUpLevel = message({ id: int, lv: int });
/**
 * `general` is a cut-down record with four fields and no id. The receiver has to remember from its
 * request whose level went up, and must merge the fields into the general it holds, since
 * replacing him would lose his equipment and skins.
 */
export const ReplyUpLevel = message({
  general: message({ level: int, limitLv: int, power: int, szState: int }),
  coin: int,
  jjCoin: int,
});

export const ApplyUpQuality = message({ id: int });
export const ReplyUpQuality = message({ id: int, num: int, power: int });

export const ApplyResetGeneral = message({ id: int });
/**
 * The award's fields are spread beside `general`, not nested under `award`, so `coin` is read from
 * the reply itself. They are optional, and one that is missing means that nothing of it was given.
 * A new field of `CommonAward` must not be called `general` or `changeStarSoulData`: the spread
 * comes last and would replace the one declared here.
 */
export const ReplyResetGeneral = message({
  general: GeneralData,
  changeStarSoulData: list(StarSoulData),
  ...CommonAward.fields,
});

export const ApplyResolveGeneral = message({ generalList: list(ResolveData) });
export const ReplyResolveGeneral = message({ generalList: list(ResolveData), jjCoin: int });

export const ApplySetAutoResolve = message({ id: int, isAuto: bool });
/**
 * Has no id, so the general comes from the request. The name also lacks the `Set` of
 * `ApplySetAutoResolve`, which matters when looking for the pair.
 */
export const ReplyAutoResolve = message({ isAuto: bool });

export const ApplyUpGeneralEquip = message({ id: int, index: int, lv: int });
/**
 * `equipList` is a list although the request names a single piece by `index`. The shape equals
 * that of `ReplyAllUpGeneralEquip`, and neither names the general.
 */
export const ReplyUpGeneralEquip = message({ power: int, equipList: list(int), zbCoin: int, jjCoin: int });

export const ApplyAllUpGeneralEquip = message({ id: int, lv: int });
export const ReplyAllUpGeneralEquip = message({ power: int, equipList: list(int), zbCoin: int, jjCoin: int });

export const ApplyResetGeneralEquip = message({ id: int, index: int });
/**
 * Spreads the award as `ReplyResetGeneral` does, so `power` and `equipList` are also names that
 * `CommonAward` must not take.
 */
export const ReplyResetGeneralEquip = message({ power: int, equipList: list(int), ...CommonAward.fields });

export const ApplyAllResetGeneralEquip = message({ id: int });
export const ReplyAllResetGeneralEquip = message({ power: int, equipList: list(int), ...CommonAward.fields });

/** One step of divine forging. `equipIndex` counts from 0; `cost` holds counts by item type. */
export const ForgeEquip = json(100139, {
  request: { generalId: int, equipIndex: int },
  reply: { foundryDeplete: list(int), cost: map(int), power: int },
});

export const ApplyUseGeneralSkin = message({ generalId: int, skinId: int });
export const ReplyUseGeneralSkin = message({ generalId: int, skinId: int, power: int });

export const ApplyBuyGeneralSkin = message({ id: int });
/**
 * Here the award is nested under `award`, unlike in the replies to resets, so the two kinds need
 * different reading.
 */
export const ReplyBuyGeneralSkin = message({ id: int, yxCoin: int, award: CommonAward });

export const ApplyGetStar = message({ id: int });
/**
 * `general` holds just the two star fields and no id; merge them into the general that the request
 * named.
 */
export const ReplyGetStar = message({ starNum: int, general: message({ jjStarLv: int, starIsLq: int }) });

export const ApplyGetStarAward = message({});
export const ReplyGetStarAward = message({ award: CommonAward });
