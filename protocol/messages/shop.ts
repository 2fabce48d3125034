/** Shops, black market, cards, funds, sign-in and welfare. */
import { bool, float, int, json, list, map, message, text, type Value } from '../schema.ts';
import { ArrayList, CommonAward, CommonData, TaskProcess } from './common.ts';

/**
 * Prices are whole numbers and there is no discount, unlike in `HsGoodData`, so code that handles
 * both kinds of goods must not expect one here.
 */
export const JxGoodData = message({ propType: int, intro: text, getNum: int, price: int });
export type JxGoodData = Value<typeof JxGoodData>;

/**
 * The first four fields match `JxGoodData`, so by structure a value of this type also fits where
 * that one is expected. The two discounts are floats and can hold fractions, while `price` is
 * whole.
 */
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

/** The daily counters of many features. */
export const SignData = message({
  bossTZNum: list(CommonData),
  dailyFree: int,
  flboxNum: int,
  hsBuyStata: list(int),
  hsGoodList: list(HsGoodData),
  hsUpdateNum: int,
  jblqNum: int,
  jxBuyStata: list(int),
  jxGoodList: list(JxGoodData),
  jylqNum: int,
  maxPeak: int,
  minPeak: int,
  recruitCount: int,
  shareCount: int,
  shopUpdateNum: int,
  signAgainArr: list(int),
  signDay: int,
  signOneArr: list(int),
  signTime: int,
  signWeek: int,
  skinBuyStata: list(int),
  xsflNum: int,
  xslbNum: int,
  xslbOpenType: int,
  xycjId: int,
  xycjNum: int,
  yqlbStata: list(CommonData),
  yqzmStata: list(CommonData),
  yjzlLqMap: list(ArrayList),
  yjzlVideoLqMap: list(ArrayList),
  sbUpdateNum: int,
  sbBuyStata: list(CommonData),
  bossSweepNum: int,
  bossHasDefeat: list(CommonData),
});
export type SignData = Value<typeof SignData>;

/** The new-server events of the week and of the month. */
export const NewServerEvents = message({
  newMonthEventData: list(ArrayList),
  newMonthEventList: list(int),
  newMonthEventNum: int,
  newMonthEventTime: int,
  newWeekEventData: list(ArrayList),
  newWeekEventList: list(int),
  newWeekEventNum: int,
  newWeekEventTime: int,
});
export type NewServerEvents = Value<typeof NewServerEvents>;

/**
 * The event fields are spread in, not nested, so `newWeekEventNum` is read straight from this
 * record. A field of the same name written above the spread would be overridden by it without an
 * error from the object literal.
 */
export const OtherData = message({
  buyCoin: int,
  buyCoinCount: int,
  firstPay: list(int),
  freeCard: int,
  jumpAdNum: int,
  xsTaskNum: int,
  xsTaskCount: int,
  paySpree: list(ArrayList),
  dailyPayCount: int,
  dailyPayList: list(int),
  ...NewServerEvents.fields,
});
export type OtherData = Value<typeof OtherData>;

export const OtherPackage = message({ num: int });
export type OtherPackage = Value<typeof OtherPackage>;

/**
 * The three grade lists also form the whole of `ReplyGetValueFundList`, under the same names, so
 * that reply can be merged into this record without mapping.
 */
export const PrivilegeCard = message({
  YJZLOpen: list(int),
  firstGrade: list(int),
  secondGrade: list(int),
  thirdGrade: list(int),
  getVipAward: list(int),
  monthCardGet: bool,
  monthCardNum: int,
  payMoney: int,
  perCardGet: bool,
  perCardNum: int,
  vipLv: int,
  weekCardGet: bool,
  weekCardNum: int,
  jjCoinFund: list(int),
  relicCoinFund: list(int),
  zbCoinFund: list(int),
  newbieBox: int,
  getNewbieAward: bool,
});
export type PrivilegeCard = Value<typeof PrivilegeCard>;

/** The welfare packs that the daily push renews. */
export const WelfareData = message({
  dailyWelfare: map(int),
  dailyVideoTime: int,
  dailyVideo: int,
  dailyVideoNum: int,
  inviteTask: map(TaskProcess),
  openServerRank: map(int),
  newPeoPleBox: int,
  sevenDaySign: list(int),
});
export type WelfareData = Value<typeof WelfareData>;

/**
 * Flattens the welfare fields next to the two blind-box fields. A field added to `WelfareData`
 * therefore appears here as well, and its name must not clash with `blindBoxData` or
 * `blindBoxIndex`.
 */
export const CommonManageData = message({
  blindBoxData: list(ArrayList),
  blindBoxIndex: int,
  ...WelfareData.fields,
});
export type CommonManageData = Value<typeof CommonManageData>;

export const ApplyGetCurShopData = message({});
/**
 * `jxBuyStata` and `jxGoodList` have the same names and types as in `SignData`, but the refresh
 * counter is `updateNum` here and there is no field of that name there.
 */
export const ReplyGetCurShopData = message({
  jxBuyStata: list(int),
  jxGoodList: list(JxGoodData),
  shopTime: int,
  updateNum: int,
  maxUpdateNum: int,
});

export const ApplyUpdateShopData = message({});
/**
 * Brings new goods and a time, but neither `jxBuyStata` nor the refresh counters. A client that
 * needs those after a refresh can't read them from this reply.
 */
export const ReplyUpdateShopData = message({ jxGoodList: list(JxGoodData), shopTime: int });

export const ApplyBuyShopData = message({ id: int });
/**
 * Has no award, only the `id` and a coin value, so what was gained isn't listed here.
 * `ReplyBuySbShopData` differs in this and does carry an award.
 */
export const ReplyBuyShopData = message({ id: int, yxCoin: int });

export const ApplyGetCurHsShopData = message({});
/**
 * Like the `jx` reply, but without `shopTime`, so a countdown can't be drawn from this message.
 */
export const ReplyGetCurHsShopData = message({
  hsGoodList: list(HsGoodData),
  hsBuyStata: list(int),
  updateNum: int,
  maxUpdateNum: int,
});

export const ApplyUpdateHsShopData = message({});
export const ReplyUpdateHsShopData = message({ hsGoodList: list(HsGoodData) });

export const ApplyBuyHsShopData = message({ id: int });
export const ReplyBuyHsShopData = message({ id: int, jjCoin: int });

export const ApplyGetCurSbShopData = message({});
/**
 * Has no list of goods, and `sbBuyStata` holds `CommonData` records where the other two shops have
 * plain numbers. Code that reads the purchases of those shops as integers can't be reused for it.
 */
export const ReplyGetCurSbShopData = message({
  sbUpdateNum: int,
  sbBuyStata: list(CommonData),
  maxUpdateNum: int,
});

export const ApplyUpdateSbShopData = message({});
/**
 * The refresh answers with the purchase records alone; the counter `sbUpdateNum` comes only with
 * `ReplyGetCurSbShopData`.
 */
export const ReplyUpdateSbShopData = message({ sbBuyStata: list(CommonData) });

export const ApplyBuySbShopData = message({ id: int });
export const ReplyBuySbShopData = message({ id: int, adamaCoin: int, award: CommonAward });

export const ApplySignIn = message({ isVideo: bool });
/**
 * Repeats both fields of `ReplyGetSignInData` and adds the award, so one routine can update the
 * calendar from either reply.
 */
export const ReplySignIn = message({ signOneArr: list(int), signDay: int, award: CommonAward });

export const ApplyGetSignInData = message({});
export const ReplyGetSignInData = message({ signOneArr: list(int), signDay: int });

export const ApplyGetLuckyDrawCount = message({});
export const ReplyGetLuckyDrawCount = message({ xycjId: int, xycjNum: int });

export const ApplyLuckyDraw = message({});
/**
 * `id` and `xycjId` are separate values and must not be taken for each other; the second has the
 * name used in `ReplyGetLuckyDrawCount`. The remaining `xycjNum` is not part of this reply.
 */
export const ReplyLuckyDraw = message({ id: int, xycjId: int });

export const ApplyGetPrivilege = message({ vType: int });
export const ReplyGetPrivilege = message({ vType: int, award: CommonAward });

export const ApplyGetVipAward = message({ vipLv: int });
export const ReplyGetVipAward = message({ vipLv: int, award: CommonAward });

export const ApplyBuyCoin = message({ bType: int });
/**
 * `coin` and `double` are two separate lists, and the schema doesn't tie their lengths together.
 * `allCoin` comes as a field of its own, so it needn't be summed from them.
 */
export const ReplyBuyCoin = message({ coin: list(int), double: list(int), allCoin: int, yxCoin: int });

export const ApplyGetValueFund = message({ vType: int, vId: int, vIndex: int });
/**
 * Carries the award alone, without the grade lists. Those come with `ReplyGetValueFundList`, whose
 * request has no fields and so can't be narrowed to one fund.
 */
export const ReplyGetValueFund = message({ award: CommonAward });

export const ApplyGetValueFundList = message({});
export const ReplyGetValueFundList = message({
  firstGrade: list(int),
  secondGrade: list(int),
  thirdGrade: list(int),
});

export const ApplyGetDailyPayAward = message({ id: int });
export const ReplyGetDailyPayAward = message({ award: CommonAward });

export const ApplyGetNewbieBox = message({});
export const ReplyGetNewbieBox = message({ award: CommonAward });

export const ApplyCheckTimeLimitBox = message({});
export const ReplyCheckTimeLimitBox = message({});

/**
 * Each value in `payBox` is an inline record with a list of choices and a count. It has no name of
 * its own, so its type can only be taken from this definition.
 */
export const CustomPacks = json(101801, {
  reply: { payBox: map(message({ choice: list(int), times: int })), weekTaskTaken: map(TaskProcess) },
});
