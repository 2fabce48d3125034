/*
 * Logs made-up accounts in and checks what `g_DataMgr` then holds, announces and keeps on the
 * device. The tests share that one manager, so each begins with `startEngine` or `startCore`
 * before it touches a record. The values given to `logIn` stand for the server's message.
 * Afterwards the tests change records through the manager and read the result back from the store,
 * from emitted events or after another login.
 */
import { describe, expect, test, vi } from 'vitest';
import { GeneralData } from '#protocol/messages/generals/roster';
import { PushDailyUpdate } from '#protocol/messages/login';
import { GENERAL_COUNT } from '#rules/roles';
import { logIn, startCore, startEngine } from '#testing';
import { G } from '../G.ts';
import { g_DataMgr } from '../g_DataMgr.ts';
import { gameGGSet, getWjEquipIdt } from '../GameConst.ts';
import { hooks, services } from '../services.ts';
import { Tool } from '../Tool.ts';
import { vv } from '../vv.ts';
import { X } from '../X.ts';

describe('a login', () => {
  test('fills the records, with defaults for what it leaves out', () => {
    startEngine();
    logIn({
      level: 3500,
      czData: { loucID: 35 },
      otherPackage: { 1001: { num: 2 } },
      knapsack: [{ gID: 503, glv: 4 }],
      starData: { slID: 12 },
      signData: { xycjNum: 0, bossTZNum: [{ key: 1, value: 2 }] },
    });
    // Level 3500 is stored as 3000 and floor 35 as 30, so both are capped. A sent 0 counts as a
    // value: `xycjNum` loses the template's 10. Skin 503 joins the default 501 instead of
    // replacing it.
    expect(g_DataMgr).toMatchObject({
      pinfo: { nickname: '主公', offBuy: true, festivalPack1: 2, festivalPack2: 0 },
      zhugData: { level: 3000, skinID: 501, szSkill: [1, -1, -1], skinHasMap: { 501: 1, 503: 4 } },
      signData: { xycjNum: 0, bossTZNum: { 1: 2 } },
      chuZData: { loucID: 30 },
    });
    expect([g_DataMgr.slID, vv.gameMgr.curSLid]).toEqual([12, 12]);
  });

  // The server's 301201 at rank 3 becomes 301201 + 3 - 1 = 301203. The second `initSaveData` must
  // not add the 2 again, which would give 301205. The shard update still names the prime id and
  // has to find the converted entry. Weapon 301301 isn't owned, so it can't stay worn.
  test.each([[301201, 301201], [301301, 0]])('converts weapons once, and wears %d as %d', (relicId, worn) => {
    startEngine();
    logIn({ weaponry: [{ WeaponryId: 301201, JjLevel: 3 }], zgData: { relicId } });
    g_DataMgr.initSaveData();
    g_DataMgr.setPinfoSbBy([{ WeaponryId: 301201, ChipNum: 9 }]);
    expect(g_DataMgr.pinfo.weaponry).toMatchObject([{ WeaponryId: 301203, ChipNum: 9 }]);
    expect(g_DataMgr.zhugData.relicId).toBe(worn);
  });

  // Deeds chain: at step 10 with 30 stages, 10 leads to 13, 16 and 24, and the least step for 30
  // stages then lifts 24 to 40. Step 38 resumes at 40 and step 50 at 300. Step 312 stays although
  // 300 stages would ask for at least 317, and 322 turns into 400 only from 2000 stages on.
  test.each([
    [0, 7, 0],
    [1, 2, 7],
    [20, 38, 40],
    [20, 50, 300],
    [30, 10, 40],
    [250, 100, 308],
    [300, 10, 317],
    [300, 312, 312],
    [1999, 322, 322],
    [2000, 322, 400],
  ])('after %d stages at step %d goes on at step %d', (gkNum, guideNum, step) => {
    startEngine();
    // Two owned and seated generals complete the deeds of steps 2, 5, 13 and 16. Step 7 asks for
    // general 3, who is missing, so the second row stops there.
    logIn({ gkNum, guideNum, generalList: [{ wjId: 1 }, { wjId: 2 }], curSZArr: [{ id: 1 }, { id: 2 }] });
    expect(g_DataMgr.pinfo.guideNum).toBe(step);
  });

  test.each([[0, 0], [1, 2]])('after %d stages leaves %d generals seated', (gkNum, left) => {
    const generalList = [1, 2].map((wjId) => ({ wjId, getType: 1, szState: 1 }));
    startCore();
    logIn({ gkNum, guideNum: 1, generalList, curSZArr: [{ id: 1 }, { id: 2 }] });
    const { request } = services;
    // The stub replies at once, so code that waits for the answer has run before the assertions
    // read the seats.
    services.request = vi.fn((_call, _body, replied) => replied());
    g_DataMgr.initSaveGeneralData(vv.gameMgr.generalList);
    services.request = request;
    // A seat is recorded twice, as `szState` of the general and as an entry of `curSZArr`; both
    // must agree.
    const seated = g_DataMgr.generalSaveArr.filter(({ szState }) => szState);
    expect([seated.length, g_DataMgr.pinfo.curSZArr.length]).toEqual([left, left]);
  });
});

describe('counters', () => {
  // The spy is set after the login, so the login's own events aren't recorded. The returned
  // function empties the record as it reads it, and thus gives just the events since its last
  // call.
  function listen() {
    startCore({ coin: 100, gkNum: 1, guideNum: 3, yxCoin: 99 });
    const emit = vi.spyOn(G.event, 'emit');
    return () => emit.mock.calls.splice(0);
  }

  test('announce what was added, and nothing when nothing changed', () => {
    const events = listen();
    const change = { coin: -50, gkNum: 1 };
    // Adding 0 or NaN and setting a field to the value it has already must all stay silent.
    g_DataMgr.setPinfoBy({ coin: 0, yxCoin: NaN });
    g_DataMgr.setPinfoTo({ guideNum: 3 });
    expect(events()).toEqual([]);
    g_DataMgr.setPinfoBy(change);
    expect(events()).toEqual([
      ['coin_change', -50],
      ['gkNum_change', 1],
      ['NeedRefreshAttr', change],
      ['PinfoChange', change],
    ]);
    // `setPinfoTo` takes the new value but announces the difference: from 3 to 5 is 2.
    g_DataMgr.setPinfoTo({ guideNum: 5 });
    expect(events()).toEqual([['guideNum_change', 2], ['PinfoChange', { guideNum: 2 }]]);
  });

  // Without a start at 0, adding to a missing field would give NaN.
  test('that no login sets start at 0', () => {
    listen();
    g_DataMgr.setPinfoBy({ battleExp: 5, muBox: 1 });
    expect(g_DataMgr.pinfo).toMatchObject({ battleExp: 5, muBox: 1 });
  });

  // Exactly 99 of 99 is enough. The shortage of `[1, 101]` gives no tip because the second
  // argument is left out, and in the object only `coin` falls short, so the final list holds two
  // tips.
  test('say what the player lacks', () => {
    listen();
    const tips = vi.spyOn(vv.configMgr, 'addTips').mockReturnValue();
    expect([Tool.isEnough([2, 99], true), Tool.isEnough([28, 5], true), Tool.isEnough([1, 101])]).toEqual([
      true,
      true,
      false,
    ]);
    expect([Tool.isEnough([2, 100], true), Tool.isEnough({ yxCoin: 1, coin: 101 }, true)]).toEqual([
      false,
      false,
    ]);
    expect(tips.mock.calls).toEqual([['妖鸡玉不足'], ['金币不足']]);
  });
});

// `shareCount` falls to 0 although the push doesn't set it, and today's card gift can be taken
// again. The recruit total, the lifetime card's -1 and the unlocked caverns must survive.
test('the daily push replaces the daily values and leaves the others', () => {
  startEngine();
  logIn({
    signData: { recruitCount: 4, shareCount: 3 },
    privilegeCard: { perCardNum: -1, perCardGet: true },
  });
  g_DataMgr.updataTimeData(
    PushDailyUpdate.create({ dailyFree: 1, playCount: 5, bossTZNum: [{ key: 2, value: 1 }] }),
  );
  expect(g_DataMgr).toMatchObject({
    signData: { recruitCount: 4, shareCount: 0, dailyFree: 1, bossTZNum: { 2: 1 } },
    buyData: { perCardNum: -1, perCardGet: false },
    zhugData: { jjcData: { playCount: 5 } },
    starSaverData: { ygkdBar: [1, 0, 0] },
  });
});

describe('the device', () => {
  test("keeps the day's flags until its midnight, and those of the server for good", () => {
    const { device } = startEngine();
    // Logs in anew before reading, so the values come from what the device has kept.
    const flags = () => (logIn(), [g_DataMgr.signData.TCnum, g_DataMgr.pinfo.isBuyJump, g_DataMgr.getUITC()]);
    logIn();
    g_DataMgr.saveTs(3);
    g_DataMgr.setBuyJump(true);
    g_DataMgr.saveUITC('sign');
    g_DataMgr.saveUITC('spcj');
    expect(flags()).toMatchObject([3, true, { sign: true, spcj: true }]);
    device.clock.now += 86_400_000;
    // The second login after midnight shows that the reset lasts. `sign` expires with the day,
    // `spcj` doesn't.
    expect([flags(), flags()]).toMatchObject(Array(2).fill([0, false, { sign: false, spcj: true }]));
  });

  // Reading 7 twice must not list it twice. Unread 6 leads in both orders; `gameGGSet` also puts 7
  // before 5, the later `createdAt` first.
  test('remembers which notices were read', () => {
    startEngine();
    const noticeData = [5, 6, 7].map((id) => ({ id, createdAt: id }));
    for (const id of [7, 5, 7]) g_DataMgr.saveNoticeData(id);
    logIn({ noticeData });
    expect([g_DataMgr.noticeData, gameGGSet(g_DataMgr.noticeData)].map((list) => list.map(({ id }) => id)))
      .toEqual([[6, 5, 7], [6, 7, 5]]);
  });

  // `{` and `%` don't parse as JSON, while `null` and `7` parse to something that is neither a
  // list nor an object. Either way the login must go through with the defaults.
  test.each(['{', 'null', '7', '%'])('survives %s under its keys', (junk) => {
    const { stored } = startEngine().device;
    for (const key of ['noticeData', 'towDay', 'UITC', 'BuyJump', 'TCnum']) stored.set(key, junk);
    logIn({ noticeData: [{ id: 1 }] });
    expect(g_DataMgr).toMatchObject({
      noticeDataRead: [],
      signData: { TCnum: 0 },
      pinfo: { isBuyJump: false },
    });
  });
});

describe('general records', () => {
  test('exist for every general, owned or not', () => {
    startCore({
      generalList: [{ wjId: 9, getType: 1, equipList: [0, 81, 560, 561], skinList: [109001, 109004] }],
    });
    expect(g_DataMgr.generalSaveArr).toHaveLength(GENERAL_COUNT);
    // An unowned general doesn't keep the bare template: his `pzLevel` and first skin are filled
    // in.
    expect(g_DataMgr.generalRecord(3)).toMatchObject({
      getType: 0,
      pzLevel: 3,
      skinList: [103001],
      curSkinId: 103001,
    });
    // Levels 0, 81, 560 and 561 give ids ending in 1, 2, 7 and 8, so a new tier begins between 560
    // and 561.
    expect(getWjEquipIdt(9)).toEqual([101001, 105002, 104007, 106008]);
    expect(X.getSkinSuit(vv.gameMgr.skin[109004].type)).toEqual([109004]);
  });

  test('take a changed copy without sharing its lists, and a rebuild', () => {
    startCore();
    const equipList = [81, 0, 0, 0];
    g_DataMgr.saveGeneralData({ ...g_DataMgr.generalRecord(3), jjStarLv: 2, equipList });
    // Changing the caller's list after the save must not reach the record. Its `equip` was worked
    // out from level 81, which is tier 2.
    equipList[0] = 1;
    expect(g_DataMgr.generalRecord(3)).toMatchObject({
      jjStarLv: 2,
      equipList: [81, 0, 0, 0],
      equip: [2, 1, 1, 1],
    });
    g_DataMgr.saveGeneralArr([GeneralData.create({ wjId: 4, getType: 1 })]);
    // General 3 isn't in the new list, so his `jjStarLv` is back at 0. `generalRecord` is passed
    // on bare and has to work without `this`.
    expect([3, 4].map(g_DataMgr.generalRecord)).toMatchObject([
      { jjStarLv: 0 },
      { getType: 1, equip: [1, 1, 1, 1] },
    ]);
  });

  // Both saves concern the same general, so only the first makes him new: one refresh at step 30,
  // none at step 20.
  test.each([[20, 0], [30, 1]])(
    'at step %d, a new general refreshes the seats %d times',
    (guideNum, times) => {
      startCore({ gkNum: 1, guideNum });
      const refreshed = vi.fn();
      hooks.on('seatsChanged', refreshed);
      for (const level of [1, 2]) g_DataMgr.saveGeneralData({ wjId: 3, getType: 1, level });
      hooks.off('seatsChanged', refreshed);
      expect(refreshed).toHaveBeenCalledTimes(times);
    },
  );
});
