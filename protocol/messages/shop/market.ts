/** The black market with its three pages: `jx`, `hs` and `sb`. */
import { float, int, list, message, text, type Value } from '../../schema.ts';
import { CommonAward, CommonData } from '../common.ts';

/**
 * All fields but `intro` are whole numbers. The goods carry no id of their own, although
 * `ApplyBuyShopData` asks for an `id`.
 */
export const JxGoodData = message({ propType: int, intro: text, getNum: int, price: int });
export type JxGoodData = Value<typeof JxGoodData>;

export const HsGoodData = message({
  propType: int,
  intro: text,
  getNum: int,
  price: int,
  discount: float,
  discount1: float,
  glv: int,
});
export type HsGoodData = Value<typeof HsGoodData>;

export const ApplyGetCurShopData = message({});
/**
 * The only one of the three page replies with a `shopTime`, which a refresh sends again together
 * with the goods.
 */
export const ReplyGetCurShopData = message({
  jxBuyStata: list(int),
  jxGoodList: list(JxGoodData),
  shopTime: int,
  updateNum: int,
  maxUpdateNum: int,
});

export const ApplyUpdateShopData = message({});
export const ReplyUpdateShopData = message({ jxGoodList: list(JxGoodData), shopTime: int });

export const ApplyBuyShopData = message({ id: int });
export const ReplyBuyShopData = message({ id: int, yxCoin: int });

export const ApplyGetCurHsShopData = message({});
export const ReplyGetCurHsShopData = message({
  hsGoodList: list(HsGoodData),
  hsBuyStata: list(int),
  updateNum: int,
  maxUpdateNum: int,
});

export const ApplyUpdateHsShopData = message({});
/**
 * Only the goods come back, so `hsBuyStata` and `updateNum` keep their earlier values on the
 * client unless `ReplyGetCurHsShopData` is asked for again.
 */
export const ReplyUpdateHsShopData = message({ hsGoodList: list(HsGoodData) });

export const ApplyBuyHsShopData = message({ id: int });
export const ReplyBuyHsShopData = message({ id: int, jjCoin: int });

export const ApplyGetCurSbShopData = message({});
export const ReplyGetCurSbShopData = message({
  sbUpdateNum: int,
  sbBuyStata: list(CommonData),
  maxUpdateNum: int,
});

export const ApplyUpdateSbShopData = message({});
export const ReplyUpdateSbShopData = message({ sbBuyStata: list(CommonData) });

export const ApplyBuySbShopData = message({ id: int });
/**
 * Each page reports its own currency: `yxCoin` for `jx`, `jjCoin` for `hs` and `adamaCoin` here.
 * This is also the only purchase reply of the three with an award.
 */
export const ReplyBuySbShopData = message({ id: int, adamaCoin: int, award: CommonAward });
