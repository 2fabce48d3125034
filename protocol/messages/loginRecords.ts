/** Records of the login and the daily push that several features fill together. */
import { int, list, map, message, type Value } from '../schema.ts';
import { ArrayList, CommonData, TaskProcess } from './common.ts';
import { HsGoodData, JxGoodData } from './shop/market.ts';
import { NewServerEvents } from './shop/newServer.ts';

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
/**
 * The login nests this record as `signData`. The daily push repeats many of its names at the top
 * level, but does not list `signDay`, `signTime` or `signWeek` itself.
 */
export type SignData = Value<typeof SignData>;

/**
 * Purchase counters, with the new server's events spread flat among them. `PushDailyUpdate`
 * spreads the same `NewServerEvents.fields`, so a field added there reaches both messages.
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
 * The login's `commonManageData`. The welfare fields lie directly beside the blind box ones, so
 * the login has `commonManageData.dailyWelfare` where the daily push has `dailyWelfare`. Both
 * spread `WelfareData`, which is the one place to change such a field.
 */
export const CommonManageData = message({
  blindBoxData: list(ArrayList),
  blindBoxIndex: int,
  ...WelfareData.fields,
});
export type CommonManageData = Value<typeof CommonManageData>;

/** Handbook stars, video packs, and the progress of the trial tower (`sl`) and the three caverns (`yg`). */
export const StarData = message({
  starNum: int,
  sAwardID: int,
  videoCount: int,
  splbMap: list(CommonData),
  slID: int,
  slFreeCount: int,
  ygjkBar: list(int),
  ygjkData: list(int),
  ygjyBar: list(int),
  ygjyData: list(int),
  ygkdBar: list(int),
  ygkdData: list(int),
});
/**
 * The login nests this as `starData`. The daily push brings `slFreeCount` and all six cavern lists
 * again at its top level, under the same names.
 */
export type StarData = Value<typeof StarData>;
