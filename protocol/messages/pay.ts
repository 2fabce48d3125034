/** Orders, and the videos and shares that stand in for money. */
import { bool, int, json, list, map, message, optional, ours, text, type Value } from '../schema.ts';
import { CommonAward } from './common.ts';

export const ApplyCreateOrder = message({
  goodsType: int,
  goodsId: optional(int),
  device: int,
  channel: int,
  payType: int,
  gameArea: text,
  appVersion: optional(text),
  engineVersion: optional(text),
});
/** `amount` is in fen. */
export const ReplyCreateOrder = message({
  amount: int,
  billNo: text,
  imgUrl: text,
  timestamp: text,
  paySign: text,
  orderStr: text,
  remark: text,
  gameSign: text,
});
export type ReplyCreateOrder = Value<typeof ReplyCreateOrder>;

export const ApplyCancelOrder = message({ billNo: text });
export const ReplyCancelOrder = message({});

export const ApplyFinishOrder = message({ billNo: text });

/** What was bought, by whichever route. `payType` is the goods type. Without a `goodsId`, that of the order holds. */
export const Receipt = message({
  payType: int,
  goodsId: int,
  award: CommonAward,
  valueFund: list(int),
  valueMap: map(int),
  NumChange: int,
});
export type Receipt = Value<typeof Receipt>;

/**
 * The receipt of an order, which also comes unasked. It doesn't say of which order; `repeat` says whether that one was
 * granted before.
 */
export const ReplyFinishOrder = message({
  ...Receipt.fields,
  inAppPurchaseData: text,
  repeat: ours(bool),
});
export type ReplyFinishOrder = Value<typeof ReplyFinishOrder>;

/** `code` 1 says that the vouchers are too few, and without it `voucher` is what is left. */
export const VoucherPurchase = json(100138, {
  request: { goodsType: int, goodsId: int },
  reply: { code: int, voucher: int, ...Receipt.fields },
});

export const ReplyPayFail = message({ msgId: int });

export const ApplyUpdateH5Order = message({});
export const ReplyUpdateH5Order = message({});

export const ApplyWxUpdatePay = message({});
export const ReplyWxUpdatePay = message({});

export const ReplyPushVipUp = message({ payMoney: int, vipLv: int, getVipAward: list(int) });

export const PushDailyPay = message({ dailyPayCount: int, dailyPayList: list(int) });
export type PushDailyPay = Value<typeof PushDailyPay>;

export const ApplyVideoCommonData = message({ share: bool, video: bool, double: bool });
export const ReplyVideoCommonData = message({});

export const ApplyTryJumpAd = message({});
export const ReplyTryJumpAd = message({ result: bool });

export const ApplyShareSucceed = message({ shardUserId: int });
export const ReplyShareSucceed = message({});

export const ApplyGetShareAward = message({ type: int, id: int });
export const ReplyGetShareAward = message({});

export const ApplyGetVideoBoxStatus = message({});
export const ReplyGetVideoBoxStatus = message({});

export const ApplyGetVideoBoxAward = message({ id: int });
export const ReplyGetVideoBoxAward = message({});
