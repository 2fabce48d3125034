/** Fills the store from the login record. What only the client knows is left alone by a reconnect. */
import { host } from '#engine';
import type { ReplyLogin } from '#protocol/messages/login';
import { session } from '../session.ts';
import { deepCopy, transformation } from '../util/collections.ts';
import { announcePinfo } from './counters.ts';
import { openDeviceDay, storedObject, takeNotices } from './device.ts';
import { saveGeneralArr } from './generals.ts';
import type { PinfoNumberKey } from './pinfo.ts';
import { copyFields, copySent, g_Data, store } from './records.ts';
import { repairedStep } from './tutorialStep.ts';
import { getGod, getGodRelic } from './weapons.ts';
import { vv } from '../vv.ts';

/**
 * Caps only the lord's level: at player level 3200 the lord stands at 3000, while `pinfo.level`
 * keeps 3200.
 */
const TOP_LORD_LEVEL = 3000;
const TOP_FLOOR = 30;

/** Where earlier versions of the client kept the star record. */
const OLD_STAR_KEY = '20221221-116teststarData1';

/** `Object.assign`, with the fields checked against the record's. */
const write = <Target extends object>(target: Target, fields: Partial<NoInfer<Target>>): Target =>
  Object.assign(target, fields);

function takePlayerInfo(login: ReplyLogin): void {
  const packs = (id: number) => login.otherPackage[id]?.num ?? 0;
  const { pinfo } = store;
  // Values whose name, place or form differs from the record's are set here; the lists below take
  // those that share a name. `offBuy` keeps a 0 or a 1, and anything else becomes true.
  write(pinfo, {
    playerId: login.id,
    nickname: login.nikeName || '主公',
    xycWj: login.XycWj,
    offBuy: login.offBuy === 0 || login.offBuy === 1 ? login.offBuy : true,
    weaponry: getGod(login.weaponry),
    animalEssenceCoin: login.worldBossData.animalEssenceCoin,
    leagueCoin: login.leagueData.leagueCoin,
    treasureCoin: login.yaoJiTreasure.treasureCoin,
    yjPoint: login.yaoJiJourney.heart,
    festivalPack1: packs(1001),
    festivalPack2: packs(1002),
    festivalPack3: packs(1003),
  });
  // `takeLord` derives the lord's level from this `level`, so it has to be in the store by then.
  copySent(pinfo, login, ['level', 'curjsChapeterId']);
  copyFields(pinfo, login, [
    'headIcon',
    'expNum',
    'power',
    'gkNum',
    'createTime',
    'loginTime',
    'curSZArr',
    'isOpenNewTask',
    'skipPay',
    'knapsack',
    'coin',
    'yxCoin',
    'ztCoin',
    'mcCoin',
    'jjCoin',
    'zmCoin',
    'zbCoin',
    'pkCoin',
    'relicCoin',
    'skinCoin',
    'adamaCoin',
    'astrologyCoin',
    'starSoulCoin',
    'voucher',
  ]);
  copyFields(pinfo, login.otherData, ['xsTaskNum', 'xsTaskCount']);
  copyFields(pinfo, login.saddleHorseData, [
    'ropeNum',
    'leatherRopeNum',
    'goldRopeNum',
    'copperHorseBrand',
    'silverHorseBrand',
    'goldHorseBrand',
    'horseSoul',
  ]);
  copyFields(pinfo, login.moreServerPkData, ['gloryCoin', 'ascensionCoin', 'universalFragment']);
  copyFields(pinfo, login.jinLong, ['longZhu', 'firecrackers']);
  copyFields(pinfo, login.yaoJiRich, ['yaojiMedal', 'randomDice', 'dice', 'diceScore']);
}

function takeLord(login: ReplyLogin): void {
  const { pinfo } = store;
  const { zgData } = login;
  const { dailyAward, playCount, rankAward } = zgData;
  // `skinHasMap` starts from the defaults again, on a reconnect too, and the loop at the end puts
  // the player's own skins over them. `level` and `weaponry` are read from `pinfo`, not from the
  // login.
  const lord = write(store.zhugData, {
    skinHasMap: g_Data.zgData().skinHasMap,
    level: Math.min(TOP_LORD_LEVEL, pinfo.level),
    skillPoint: login.talent,
    pointCZNum: login.talentResetNum,
    relicId: getGodRelic(pinfo.weaponry, zgData.relicId) ?? 0,
    jjcData: { dailyAward, playCount, rankAward, zgPower: login.zgPower },
  });
  copySent(lord, zgData, ['skinID', 'szSkill']);
  copyFields(lord, zgData, ['battlePassOne', 'battlePassTwo', 'generalCheer']);
  // An empty list leaves the map as it stands: the defaults when a player enters, the present
  // levels on a reconnect.
  if (zgData.skillLvMap.length) lord.skillLvMap = transformation(zgData.skillLvMap);
  for (const { gID, glv } of login.knapsack) lord.skinHasMap[gID] = glv;
}

function takeDailyCounters({ signData }: ReplyLogin): void {
  // `write` returns its target, so `sign` is the store's own record. Fields that aren't named here
  // survive a reconnect, such as `TCnum`, which comes from the device.
  const sign = write(store.signData, {
    bossTZNum: transformation(signData.bossTZNum),
    yqlbStata: transformation(signData.yqlbStata),
    yqzmStata: transformation(signData.yqzmStata),
  });
  copySent(sign, signData, ['signAgainArr', 'signWeek']);
  copyFields(sign, signData, [
    'dailyFree',
    'recruitCount',
    'maxPeak',
    'minPeak',
    'xycjNum',
    'xycjId',
    'hsGoodList',
    'hsBuyStata',
    'hsUpdateNum',
    'jxGoodList',
    'jxBuyStata',
    'shopUpdateNum',
    'shareCount',
    'flboxNum',
    'jblqNum',
    'jylqNum',
    'xsflNum',
    'xslbNum',
    'xslbOpenType',
    'skinBuyStata',
  ]);
}

function takeFloors({ czData }: ReplyLogin): void {
  // A `loucID` of 0 becomes 1, and one of 34 becomes 30.
  const floors = write(store.chuZData, {
    czLvData: transformation(czData.czLvData),
    czTimeData: transformation(czData.czTimeData),
    loucID: Math.min(TOP_FLOOR, czData.loucID || 1),
  });
  copyFields(floors, czData, ['czList', 'onlineTime', 'leaveTime', 'shopTime', 'xslbTime']);
}

function takeStars({ starData }: ReplyLogin): void {
  const stars = write(store.starSaverData, {
    splbMap: transformation(starData.splbMap),
    slID: starData.slID || 1,
  });
  copyFields(stars, starData, ['starNum', 'videoCount', 'slFreeCount']);
  copySent(stars, starData, [
    'sAwardID',
    'ygjkBar',
    'ygkdBar',
    'ygjyBar',
    'ygjkData',
    'ygkdData',
    'ygjyData',
  ]);
}

function takePurchases(login: ReplyLogin): void {
  const purchases = store.buyData;
  copyFields(purchases, login.otherData, ['firstPay', 'freeCard', 'buyCoin', 'buyCoinCount', 'jumpAdNum']);
  copyFields(purchases, login.privilegeCard, [
    'perCardNum',
    'perCardGet',
    'monthCardNum',
    'monthCardGet',
    'weekCardNum',
    'weekCardGet',
    'firstGrade',
    'secondGrade',
    'thirdGrade',
    'YJZLOpen',
    'payMoney',
    'vipLv',
    'getVipAward',
  ]);
}

function takeLogin(record: ReplyLogin): void {
  // The store changes what it holds; the login record stays as it came.
  const login = deepCopy(record);
  // The order matters: `takeLord` reads the level and the weapons that `takePlayerInfo` has just
  // put into `pinfo`.
  for (const take of [takePlayerInfo, takeLord, takeDailyCounters, takeFloors, takeStars, takePurchases])
    take(login);
  store.emailData = login.mailData;
  takeNotices(login.noticeData);
}

/** Starts the store afresh, as a player enters. The generals follow when their table has come. */
export function initSaveData(): void {
  const login = session.gameLoadData;
  if (!login) return;
  // Replaces the records whole, so nothing of an earlier player stays in them. The old star record
  // goes over the defaults, and `takeLogin` then writes the login's values over both. `guideNum`
  // and `zhaomuJunmp` are set here because `takeLogin` doesn't touch them, which is also why a
  // reconnect keeps them.
  write(store, {
    pinfo: {
      ...g_Data.pinfodata(),
      guideNum: repairedStep(login),
      zhaomuJunmp: host.storage.get('zhaomuJunmp') === 'true',
    },
    zhugData: g_Data.zgData(),
    signData: g_Data.signData(),
    chuZData: g_Data.czData(),
    starSaverData: { ...g_Data.starData(), ...storedObject(host.storage.get(OLD_STAR_KEY)) },
    buyData: g_Data.buyData(),
  });
  takeLogin(login);
  // Has to follow `takeLogin`, which puts the login's `slID` into the record, or 1 if there is
  // none.
  vv.gameMgr.curSLid = store.starSaverData.slID;
  // Sets `TCnum` and `isBuyJump` in the new records; run before they were replaced, it would lose
  // both.
  openDeviceDay();
}

/**
 * Brings the store up to date after a reconnect: writes into the records as they stand, and announces the counters that
 * have moved.
 */
export function refreshSaveData(login: ReplyLogin): void {
  const { pinfo } = store;
  // Holds the numbers themselves, because `takeLogin` changes this same `pinfo` object and the old
  // values would be gone afterwards.
  const before = Object.entries(pinfo).filter(([, value]) => typeof value === 'number');
  takeLogin(login);
  // Runs before the announcement, so that listeners to the counters already find the rebuilt
  // generals.
  saveGeneralArr(login.generalList);
  // With 500 coins before and 650 now, `coin` gives 150. A counter that stood still gives 0 and is
  // filtered out below.
  const moves = before.map(([key, value]) => [key, pinfo[key as PinfoNumberKey] - value]);
  // Only announces. The store already holds the new values, so `setPinfoBy` would add each
  // difference a second time.
  announcePinfo(Object.fromEntries(moves.filter(([, delta]) => delta)));
}
