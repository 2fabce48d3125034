import { afterEach, expect, test, vi } from 'vitest';
import type { CommonAward } from '#protocol/messages/common';
import { startCore } from '#testing';
import { G } from '../G.ts';
import { g_DataMgr } from '../g_DataMgr.ts';
import { getAward } from '../GameConst.ts';
import { services } from '../services.ts';
import { Tool } from '../Tool.ts';
import { vv } from '../vv.ts';

const { showReward } = services;
afterEach(() => services.showReward = showReward);

const mixed: CommonAward = {
  yxCoin: 20,
  expNum: 5,
  coin: 100,
  goods: { 2005: 3 },
  SkinList: [103002],
  starSoulData: [{ sID: 20001, sNum: 2 }],
  generalList: [{ wjId: 9, chipNum: 2 }],
  knapsack: [{ gID: 602, glv: 1, gNum: 1 }],
  weaponry: [{ WeaponryId: 301201, JjLevel: 1, Level: 1, ChipNum: 3 }],
};

test('an award becomes pairs or entries, each in their own order', () => {
  startCore();
  expect(getAward(mixed).join(' ')).toBe('109,1 109,1 62,1 1,100 6,5 2,20 2005,3 301201,3 103002,1');
  expect(getAward({ generalList: mixed.generalList }, undefined, false)).toEqual([[109, 2]]);
  expect(Tool.fmtAwardData({ ...mixed, wjNum: 4 }, 7).map(({ propType }) => propType))
    .toEqual([20001, 1, 2, 6, 2005, 107, 109, 301201, 103002, 62]);
});

test('formatting brings skins and weapons into the store, and joins them with those that are there', () => {
  startCore({ weaponry: [{ WeaponryId: 301101, JjLevel: 2, ChipNum: 1 }] });
  Tool.fmtAwardData(mixed);
  expect(g_DataMgr.pinfo.weaponry[1].ChipNum).toBe(2);
  Tool.fmtAwardData({
    knapsack: mixed.knapsack,
    weaponry: [{ WeaponryId: 301101, JjLevel: 1, Level: 1, ChipNum: 4 }],
  });
  expect(g_DataMgr.pinfo).toMatchObject({
    coin: 0,
    knapsack: [{ gID: 602, gNum: 2 }],
    weaponry: [{ WeaponryId: 301102, ChipNum: 5 }, { WeaponryId: 301201 }],
  });
  expect([g_DataMgr.zhugData.skinHasMap[602], mixed.knapsack?.[0].gNum, mixed.weaponry?.[0].ChipNum]).toEqual(
    [1, 1, 3],
  );
});

test('counters add up to one change, and unknown types change nothing', () => {
  startCore();
  const changed = vi.fn();
  G.event.on('PinfoChange', changed);
  g_DataMgr.gotAward(
    Tool.fmtAwardData([[1, 100], [1, 50], [2018, 1], [0, 1], [28, 1], [999999, 1], [199, 1]]),
    2,
  );
  expect(changed.mock.calls).toEqual([[{ coin: 300, muBox: 2 }]]);
});

test('copies of a general make him owned, become spares, or turn into soul coins', () => {
  startCore({ generalList: [{ wjId: 2, getType: 1, chipNum: 1 }, { wjId: 3, getType: 1, isDuiHuan: 1 }] });
  Tool.creditAward([[101, 5], [102, 5], [103, 5]]);
  expect([1, 2, 3].map(g_DataMgr.generalRecord)).toMatchObject([
    { getType: 1, chipNum: 0 },
    { chipNum: 6 },
    { chipNum: 0 },
  ]);
  expect(g_DataMgr.pinfo.jjCoin).toBe(5 * G.gc.hero[3].dhnum);
});

test('an award whose window is gone is credited whole, without a popup', () => {
  startCore();
  services.showReward = vi.fn();
  Tool.creditAward(mixed);
  expect(g_DataMgr.pinfo).toMatchObject({ coin: 100, wxStone: 3, knapsack: [{ gID: 602, gNum: 1 }] });
  expect(services.showReward).not.toHaveBeenCalled();
});

test('an award that the store has already is shown without touching it', () => {
  startCore();
  services.showReward = vi.fn();
  const before = structuredClone(g_DataMgr.pinfo);
  Tool.showCreditedAward(mixed);
  expect(g_DataMgr.pinfo).toEqual(before);
  expect(services.showReward).toHaveBeenCalledWith(expect.objectContaining({ credited: true }));
});

test('tips credit an award and name what has a name, in its colour', () => {
  startCore();
  const tips = vi.spyOn(vv.configMgr, 'addTips').mockReturnValue();
  Tool.showAwardTips([[2, 30], [109, 1], [62, 1], [502601, 1]]);
  expect(g_DataMgr.pinfo.yxCoin).toBe(30);
  expect(tips.mock.calls.flat()).toEqual([
    '恭喜获得：<color=#ffb400>妖鸡玉×30</color>',
    '恭喜获得：<color=#ff0000>关羽×1</color>',
    '恭喜获得：<color=#ffffff>上古龙驹×1</color>',
  ]);
});
