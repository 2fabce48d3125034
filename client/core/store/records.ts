/** The records of the store as they are before a login. */
import type { CavernRow } from '#content/tables/modes/caverns';
import { perRun } from '#engine';
import type {
  GeneralData,
  HsGoodData,
  JxGoodData,
  LoginGeneral,
  MailData,
  NoticeData,
} from '#protocol/messages/index';
import type { Keyed } from '#rules/tables';
import { clientOnly } from '../PDA.ts';
import { newPinfo } from './pinfo.ts';

const list = <Item = number>(...items: Item[]): Item[] => items;
const map = (entries: Keyed<number> = {}) => entries;
const unset = <Value>(): Value | undefined => undefined;
const week = () => list(0, 0, 0, 0, 0, 0, 0);

/** One general, owned (`getType` 1) or not. */
export interface GeneralRecord extends Omit<GeneralData, 'wjId' | 'starSoulData'> {
  id: number;
  /** The tier of each piece of equipment; it follows from the levels in `equipList`. */
  equip: number[];
}

/** What the server sent of a general, or a changed copy of his record. */
export type GeneralPatch = Partial<GeneralRecord & LoginGeneral>;

/** The templates. Each call gives a record of its own. */
export const g_Data = {
  pinfodata: newPinfo,

  generalData: (): GeneralRecord => ({
    id: 0,
    getType: 0,
    chipNum: 0,
    level: 0,
    limitLv: 20,
    pzLevel: 0,
    jjLevel: 0,
    jjStarLv: 0,
    starIsLq: 0,
    szState: 0,
    skillLv: 0,
    isDuiHuan: 0,
    equipList: [0, 0, 0, 0],
    equip: [1, 1, 1, 1],
    skinList: [],
    curSkinId: 0,
    power: 0,
  }),

  zgData: () => ({
    skinID: 501,
    level: 1,
    /** The three skill slots; -1 is empty. */
    szSkill: list(1, -1, -1),
    skillLvMap: map({ 1: 1 }),
    /** The level of each owned skin. */
    skinHasMap: map({ 501: 1 }),
    skillPoint: 0,
    /** How often the skills were reset. */
    pointCZNum: 0,
    /** The prime id of the worn weapon; 0 for none. */
    relicId: 0,
    battlePassOne: list(),
    battlePassTwo: list(),
    battlePassLv: 0,
    battlePassExp: 0,
    /** The assist slots: -1 locked, 0 empty, otherwise a general. */
    generalCheer: list(),
    /** The player's claims, fights and power in the arena. */
    jjcData: { dailyAward: list(), playCount: 0, rankAward: list(), zgPower: 0 },
  }),

  signData: () => ({
    signOneArr: week(),
    signAgainArr: week(),
    signDay: 0,
    signWeek: 1,
    signTime: 0,
    /** Free recruits left today. */
    dailyFree: 0,
    recruitCount: 0,
    maxPeak: 0,
    minPeak: 0,
    /** The lucky draw's tries left today. */
    xycjNum: 10,
    /** The lucky draw's current row. */
    xycjId: 0,
    // The two lists of the black market: goods, what was bought, refreshes used and allowed.
    hsGoodList: list<HsGoodData>(),
    hsBuyStata: list(),
    hsUpdateNum: 0,
    maxhsUpdateNum: 4,
    jxGoodList: list<JxGoodData>(),
    jxBuyStata: list(),
    shopUpdateNum: 0,
    maxmrjxUpdateNum: 4,
    /** The boss challenge's tries left, by boss. */
    bossTZNum: map(),
    /** The claimed rewards for invitations. */
    yqlbStata: map(),
    /** The claimed rewards for recruited players. */
    yqzmStata: map(),
    shareCount: 0,
    flboxNum: 5,
    jblqNum: 10,
    jylqNum: 10,
    xsflNum: 3,
    xslbNum: 2,
    xslbOpenType: 1,
    skinBuyStata: list(),
    /** How often the player has returned from a lost main stage today, on this device. */
    TCnum: 0,
    /** The popup after a battle may make its offers. */
    ifTwoDay: true,
  }),

  czData: () => ({
    /** The tower's floors that are built. */
    czList: list(),
    /** The level of each floor. */
    czLvData: map(),
    /** The seconds for which each floor has produced since it was last emptied. */
    czTimeData: map(),
    /** The highest floor that is unlocked. */
    loucID: 1,
    onlineTime: 0,
    leaveTime: 0,
    shopTime: 0,
    xslbTime: 0,
    /** What each floor has stored. */
    awardNum: map(),
  }),

  starData: () => ({
    /** The stars of the handbook. */
    starNum: 0,
    /** The row of the next reward for those stars. */
    sAwardID: 1,
    /** Videos watched. */
    videoCount: 0,
    /** The states of the packs for watched videos: 1 claimable, 2 claimed. */
    splbMap: map(),
    /** The trial's next floor. */
    slID: 1,
    /** The trial's free tries. */
    slFreeCount: 0,
    /** Whether the trial's box waits. */
    slBoxType: false,
    slCoin: 0,
    // The three caverns, by difficulty: what is unlocked (`Bar`) and the tries left (`Data`).
    ygjkBar: list(1, 0, 0),
    ygkdBar: list(1, 0, 0),
    ygjyBar: list(1, 0, 0),
    ygjkData: list(1, 1, 1),
    ygkdData: list(1, 1, 1),
    ygjyData: list(1, 1, 1),
    /** The cavern chosen for the coming battle. */
    fbkd: unset<CavernRow>(),
  }),

  buyData: () => ({
    /** The first-purchase bonuses that are left, by the row of the goods. */
    firstPay: list(),
    freeCard: 0,
    // The cards: days left (-1 for the lifetime card), and whether today's gift is taken.
    perCardNum: 0,
    perCardGet: false,
    monthCardNum: 0,
    monthCardGet: false,
    weekCardNum: 0,
    weekCardGet: false,
    firstGrade: list(),
    secondGrade: list(),
    thirdGrade: list(),
    /** Gold exchanges left today. */
    buyCoin: 0,
    /** Gold exchanges made today. */
    buyCoinCount: 0,
    /** Gold exchanges allowed a day without privileges. */
    allBuyNum: 13,
    /** Videos that may be skipped; -1 for all. */
    jumpAdNum: 0,
    YJZLOpen: list(),
    payMoney: 0,
    vipLv: 0,
    /** The reward of each VIP level: 1 claimable, 2 claimed. */
    getVipAward: list(),
  }),
};

/** The data of `g_DataMgr`. The files beside this one hold its operations. */
export const store = perRun(() => ({
  pinfo: g_Data.pinfodata(),
  generalSaveArr: list<GeneralRecord>(),
  /** The lord. */
  zhugData: g_Data.zgData(),
  /** Sign-in and the daily counters. */
  signData: g_Data.signData(),
  /** The floors of the tower. */
  chuZData: g_Data.czData(),
  /** The handbook's stars, and progress in the challenges. */
  starSaverData: g_Data.starData(),
  /** Purchases and privileges. */
  buyData: g_Data.buyData(),
  emailData: list<MailData>(),
  /** The notice board's entries, unread ones first. */
  noticeData: list<NoticeData>(),
  /** The notices that were read on this device. */
  noticeDataRead: list(),
}));

clientOnly(
  store,
  // Each login has its own time, and a lesson runs ahead of the step at which the server would resume it.
  'pinfo.loginTime',
  'pinfo.guideNum',
  'pinfo.zhengtIndex',
  // The arena's pass fetches its level and its experience as it opens.
  'zhugData.battlePassLv',
  'zhugData.battlePassExp',
  // The chapter as of the login; what is shown follows from `gkNum`.
  'pinfo.curjsChapeterId',
  'pinfo.dayUItc',
  // The device's day is not the server's.
  'pinfo.isBuyJump',
  'signData.TCnum',
  'signData.ifTwoDay',
  'starSaverData.fbkd',
  // What was read, and so the order of the notices, is the device's.
  'noticeData',
  'noticeDataRead',
);

export type Store = typeof store;

/** Copies the named fields that the source has, each as a value of its own. */
export function copyFields<Target, Key extends keyof Target>(
  target: Target,
  source: Partial<Pick<Target, NoInfer<Key>>>,
  keys: readonly Key[],
): void {
  for (const key of keys) {
    const value = source[key];
    if (value !== undefined) target[key] = (Array.isArray(value) ? [...value] : value) as Target[Key];
  }
}

/**
 * Like `copyFields`, for fields that are never 0 or empty: the wire gives those values for what the server left out.
 */
export function copySent<Target, Key extends keyof Target>(
  target: Target,
  source: Pick<Target, NoInfer<Key>>,
  keys: readonly Key[],
): void {
  copyFields(target, source, keys.filter((key) => String(source[key]) !== '' && source[key] !== 0));
}
