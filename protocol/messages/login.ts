/** The login record and the daily push, to which every feature gives its part. */
import { purse } from '../purse.ts';
import { bool, int, list, map, message, optional, ours, text, type Value } from '../schema.ts';
import { LeagueData } from './alliance/membership.ts';
import { ThreeKingdomsData } from './alliance/campWar.ts';
import { ArrayList, CommonData, HorseData, Knapsack, StarSoulData, Weaponry } from './common.ts';
import { JinLong } from './events/lanterns.ts';
import { YaoJiJourney } from './events/journey.ts';
import { YaoJiRich } from './events/dice.ts';
import { YaoJiTreasure } from './events/treasureBoxes.ts';
import { CzData } from './modes/floors.ts';
import { FriendData } from './alliance/friends.ts';
import { CurSZData, LoginGeneral } from './generals/roster.ts';
import { RecruitScore } from './generals/contest.ts';
import { StarSoulShopSlot } from './generals/starSouls.ts';
import { SaddleHorseData } from './lord/mounts.ts';
import { ZgData } from './lord/profile.ts';
import { MailData, NoticeData } from './alliance/mail.ts';
import { ReplyGetCavernData } from './modes/caverns.ts';
import { WorldBossData } from './modes/invasion.ts';
import { MoreServerPkData } from './pvp/ladder.ts';
import { CommonManageData, OtherData, SignData, StarData, WelfareData } from './loginRecords.ts';
import { HsGoodData, JxGoodData } from './shop/market.ts';
import { NewServerEvents } from './shop/newServer.ts';
import { OtherPackage, PrivilegeCard } from './shop/store.ts';
import { ReplyGetCurTaskData, TaskData } from './shop/tasks.ts';

/**
 * Of these fields only `serverIndex` also stands in the reply. `token`, `dev` and `build` are sent
 * and not echoed, so a client that needs them later has to keep them itself.
 */
export const ApplyLogin = message({
  token: text,
  dev: int,
  serverIndex: int,
  /** The client's `platformName`. */
  build: ours(text),
});
/**
 * The state that a client starts from. The fields of `purse` are spread in, so the balances lie
 * beside `level` and `power`, while most features hang below a key of their own, such as
 * `signData` or `czData`. The daily push carries many of the same names without that nesting:
 * `signData.dailyFree` here is plain `dailyFree` there. A field that is renamed in one message
 * must be renamed in the other, or the two no longer match. `offBuy` is the one field declared
 * optional in this literal.
 */
export const ReplyLogin = message({
  id: int,
  serverIndex: int,
  createTime: int,
  newServerTime: int,
  timeNow: int,
  loginTime: int,
  msg: text,
  source: text,
  gravityIdType: int,
  serverType: int,
  ttSideBar: int,
  gameHubAward: list(int),
  nikeName: text,
  headIcon: text,
  level: int,
  power: int,
  zgPower: int,
  expNum: int,
  talent: int,
  talentResetNum: int,
  guideNum: int,
  gkNum: int,
  curjsChapeterId: int,
  isOpenNewTask: bool,
  curSZArr: list(CurSZData),
  XycWj: int,
  offBuy: optional(int),
  skipPay: int,
  ...purse,
  starSoulCoin: int,
  astrologyCoin: int,
  voucher: int,
  knapsack: list(Knapsack),
  weaponry: list(Weaponry),
  generalList: list(LoginGeneral),
  mailData: list(MailData),
  noticeData: list(NoticeData),
  horseData: list(HorseData),
  signData: SignData,
  otherData: OtherData,
  otherPackage: map(OtherPackage),
  privilegeCard: PrivilegeCard,
  starData: StarData,
  zgData: ZgData,
  czData: CzData,
  saddleHorseData: SaddleHorseData,
  friendData: FriendData,
  taskData: TaskData,
  threeKingdomsData: ThreeKingdomsData,
  starSoulData: list(StarSoulData),
  commonManageData: CommonManageData,
  leagueData: LeagueData,
  moreServerPkData: MoreServerPkData,
  yaoJiTreasure: YaoJiTreasure,
  recruitScore: RecruitScore,
  jinLong: JinLong,
  yaoJiJourney: YaoJiJourney,
  yaoJiRich: YaoJiRich,
  worldBossData: WorldBossData,
});
/**
 * Derived from the schema above, so a field added there appears in the type without a second edit.
 */
export type ReplyLogin = Value<typeof ReplyLogin>;

/**
 * Renews the daily part of the login's state in one flat record. Its fields belong to several
 * login records: `hsGoodList` to `signData`, `buyCoin` to `otherData`, `playCount` to `zgData`,
 * `xslbTime` to `czData`. A receiver therefore has to put each name back in its place. The spreads
 * share one namespace, in which a later key replaces an earlier one of the same name, so check for
 * clashes before adding a field to a spread record. `ygjyBar` and `ygjyData` are written out
 * because `ReplyGetCavernData` has only the `ygjk` and `ygkd` lists.
 */
export const PushDailyUpdate = message({
  ...ReplyGetCurTaskData.fields,
  paySpree: list(ArrayList),
  dailyPayCount: int,
  dailyPayList: list(int),
  maxNum: int,
  updateNum: int,
  sbUpdateNum: int,
  sbBuyStata: list(CommonData),
  newbieBox: int,
  getNewbieAward: bool,
  dailyFree: int,
  xycjNum: int,
  xycjId: int,
  hsGoodList: list(HsGoodData),
  hsBuyStata: list(int),
  jxGoodList: list(JxGoodData),
  jxBuyStata: list(int),
  shopUpdateNum: int,
  hsUpdateNum: int,
  signOneArr: list(int),
  yqlbStata: list(CommonData),
  bossTZNum: list(CommonData),
  perCardGet: bool,
  monthCardGet: bool,
  weekCardGet: bool,
  monthCardNum: int,
  weekCardNum: int,
  xslbTime: int,
  shareCount: int,
  jumpAdNum: int,
  freeCard: int,
  buyCoin: int,
  buyCoinCount: int,
  XycWj: int,
  slFreeCount: int,
  ...ReplyGetCavernData.fields,
  ygjyBar: list(int),
  ygjyData: list(int),
  playCount: int,
  buyPlayNum: int,
  maxBuyNum: int,
  dailyWinNum: int,
  dailyAward: list(int),
  starSoulDailyFree: int,
  starSoulShop: list(StarSoulShopSlot),
  xhUpdateNum: int,
  worldBossAllHarm: int,
  worldBossCdTime: int,
  worldBossShopData: list(int),
  worldBossCombatNum: int,
  ...ThreeKingdomsData.fields,
  ...NewServerEvents.fields,
  ...WelfareData.fields,
  YaoJiTreasurePayBox: list(int),
  YaoJiTreasureSign: list(int),
  YaoJiTreasureRefreshTimes: int,
});
export type PushDailyUpdate = Value<typeof PushDailyUpdate>;
