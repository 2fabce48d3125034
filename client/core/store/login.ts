/** Fills the store from the login record. */
import { host } from '#engine';
import type { ReplyLogin } from '#protocol/messages/login';
import { gameMgr } from '../managers/GameMgr.ts';
import { hooks } from '../services.ts';
import { session } from '../session.ts';
import { deepCopy, transformation } from '../util/collections.ts';
import { openDeviceDay, storedObject, takeNotices } from './device.ts';
import type { Pinfo } from './pinfo.ts';
import { copyFields, g_Data, type Store, store } from './records.ts';
import { repairedStep } from './tutorialStep.ts';
import { getGod, getGodRelic } from './weapons.ts';

const TOP_LORD_LEVEL = 3000, TOP_FLOOR = 30;

/** Where earlier versions of the client kept the star record. */
const OLD_STAR_KEY = '20221221-116teststarData1';

/** For fields that are never 0 or empty: the wire gives those values for what the server left out. */
function copySent<Target, Key extends keyof Target>(
  target: Target,
  source: Pick<Target, NoInfer<Key>>,
  keys: readonly Key[],
): void {
  copyFields(target, source, keys.filter((key) => String(source[key]) !== '' && source[key] !== 0));
}

function playerInfo(login: ReplyLogin): Pinfo {
  const packs = (id: number) => login.otherPackage[id]?.num ?? 0;
  const pinfo: Pinfo = {
    ...g_Data.pinfodata(),
    playerId: login.id,
    nickname: login.nikeName || '主公',
    guideNum: repairedStep(login),
    xycWj: login.XycWj,
    offBuy: login.offBuy === 0 || login.offBuy === 1 ? login.offBuy : true,
    weaponry: getGod(login.weaponry),
    zhaomuJunmp: host.storage.get('zhaomuJunmp') === 'true',
    animalEssenceCoin: login.worldBossData.animalEssenceCoin,
    leagueCoin: login.leagueData.leagueCoin,
    treasureCoin: login.yaoJiTreasure.treasureCoin,
    yjPoint: login.yaoJiJourney.heart,
    festivalPack1: packs(1001),
    festivalPack2: packs(1002),
    festivalPack3: packs(1003),
  };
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
  return pinfo;
}

function lordRecord(login: ReplyLogin, pinfo: Pinfo): Store['zhugData'] {
  const { zgData } = login, { dailyAward, playCount, rankAward } = zgData;
  const lord = {
    ...g_Data.zgData(),
    level: Math.min(TOP_LORD_LEVEL, pinfo.level),
    skillPoint: login.talent,
    pointCZNum: login.talentResetNum,
    relicId: getGodRelic(pinfo.weaponry, zgData.relicId) ?? 0,
    jjcData: { dailyAward, playCount, rankAward, zgPower: login.zgPower },
  };
  copySent(lord, zgData, ['skinID', 'szSkill']);
  copyFields(lord, zgData, ['battlePassOne', 'battlePassTwo', 'generalCheer']);
  if (zgData.skillLvMap.length) lord.skillLvMap = transformation(zgData.skillLvMap);
  for (const { gID, glv } of login.knapsack) lord.skinHasMap[gID] = glv;
  return lord;
}

function signRecord({ signData }: ReplyLogin): Store['signData'] {
  const sign = {
    ...g_Data.signData(),
    bossTZNum: transformation(signData.bossTZNum),
    yqlbStata: transformation(signData.yqlbStata),
    yqzmStata: transformation(signData.yqzmStata),
  };
  copySent(sign, signData, ['signOneArr', 'signAgainArr', 'signDay', 'signWeek']);
  copyFields(sign, signData, [
    'signTime',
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
  return sign;
}

function floorsRecord({ czData }: ReplyLogin): Store['chuZData'] {
  const floors = {
    ...g_Data.czData(),
    czLvData: transformation(czData.czLvData),
    czTimeData: transformation(czData.czTimeData),
    loucID: Math.min(TOP_FLOOR, czData.loucID || 1),
  };
  copyFields(floors, czData, ['czList', 'onlineTime', 'leaveTime', 'shopTime', 'xslbTime']);
  return floors;
}

function starRecord({ starData }: ReplyLogin): Store['starSaverData'] {
  const stars = {
    ...g_Data.starData(),
    ...storedObject(host.storage.get(OLD_STAR_KEY)),
    splbMap: transformation(starData.splbMap),
    slID: starData.slID || 1,
  };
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
  return stars;
}

function purchaseRecord(login: ReplyLogin): Store['buyData'] {
  const purchases = g_Data.buyData();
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
  return purchases;
}

export function initSaveData(): void {
  if (!session.gameLoadData) return;
  // The store changes what it holds; the login record stays as it came.
  const login = deepCopy(session.gameLoadData);
  store.pinfo = playerInfo(login);
  store.zhugData = lordRecord(login, store.pinfo);
  store.signData = signRecord(login);
  store.chuZData = floorsRecord(login);
  store.starSaverData = starRecord(login);
  store.buyData = purchaseRecord(login);
  store.emailData = login.mailData;
  gameMgr.curSLid = store.starSaverData.slID;
  takeNotices(login.noticeData);
  openDeviceDay();
  hooks.emit('storeFilled', session.gameLoadData);
}
