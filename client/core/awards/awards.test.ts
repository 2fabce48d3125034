/*
 * Follows awards from the server's record through formatting and booking to the popup and tips.
 * Most tests start a fresh core with a small player record, pass an award to `credit`, and read
 * the result from `g_DataMgr`. The last two call the display functions instead, which must leave
 * the store as it was.
 */
import { expect, test, vi } from 'vitest';
import type { CommonAward } from '#protocol/messages/common';
import { startCore } from '#testing';
import { G } from '../G.ts';
import { g_DataMgr } from '../g_DataMgr.ts';
import { getAward } from '../GameConst.ts';
import { Tool } from '../Tool.ts';
import { vv } from '../vv.ts';
import { credit, keepItems } from './credit.ts';

/**
 * Fills nearly every list that a record can carry. General 9 appears as type 109 in pairs, and the
 * lord's skin 602 as type 62.
 */
const mixed: CommonAward = {
  yxCoin: 20,
  expNum: 5,
  coin: 100,
  goods: { 2005: 3 },
  SkinList: [103002],
  starSoulData: [{ sID: 20001, sNum: 2, sType: 1, sLv: 1 }],
  generalList: [{ wjId: 9, chipNum: 2 }],
  knapsack: [{ gID: 602, glv: 1, gNum: 1 }],
  weaponry: [{ WeaponryId: 301201, JjLevel: 1, Level: 1, ChipNum: 3 }],
};

test('an award becomes pairs or entries, each in their own order', () => {
  startCore();
  // The two copies of general 9 are split into two pairs, and the star soul is missing because
  // `getAward` does not list star souls.
  expect(getAward(mixed).join(' ')).toBe('109,1 109,1 62,1 1,100 6,5 2,20 2005,3 301201,3 103002,1');
  expect(getAward({ generalList: mixed.generalList }, undefined, false)).toEqual([[109, 2]]);
  // `wjNum` counts only together with a general's id: here 7, which gives type 107 ahead of the
  // 109 from `generalList`.
  expect(Tool.fmtAwardData({ ...mixed, wjNum: 4 }, 7).map(({ propType }) => propType))
    .toEqual([20001, 1, 2, 6, 2005, 107, 109, 301201, 103002, 62]);
});

test('skins and weapons come into the store, and join those that are there', () => {
  startCore({ weaponry: [{ WeaponryId: 301101, JjLevel: 2, ChipNum: 1 }] });
  credit({ gain: mixed });
  // The second booking meets items that are held already. The lord's skin goes from 1 to 2, the
  // weapon's shards from 1 to 1 + 4 = 5, and the general's skin is not added again.
  credit({ gain: [[602, 1], [301101, 4], [103002, 1]] });
  expect(g_DataMgr.pinfo).toMatchObject({
    knapsack: [{ gID: 602, gNum: 2 }],
    weaponry: [{ WeaponryId: 301102, ChipNum: 5 }, { WeaponryId: 301201, ChipNum: 2 }],
  });
  expect(g_DataMgr.zhugData.skinHasMap[602]).toBe(1);
  expect(g_DataMgr.generalRecord(3)?.skinList).toEqual([103001, 103002]);
});

test('gains and costs add up to one change, a balance holds them already, and unknown types change nothing', () => {
  startCore({ coin: 10, yxCoin: 7 });
  const changed = vi.fn();
  G.event.on('PinfoChange', changed);
  // Coins move by 100 + 50 - 20 = 130. The balance of 37 replaces the gain of 30 with 37 - 7,
  // which is 30 again; adding both would give 60.
  credit({
    gain: [[1, 100], [1, 50], [2, 30], [2018, 1], [0, 1], [28, 1], [999999, 1], [199, 1]],
    cost: { coin: 20 },
    balance: { yxCoin: 37 },
  });
  expect(changed.mock.calls).toEqual([[{ coin: 130, yxCoin: 30, muBox: 1 }]]);
});

test('copies of a general make him owned, become spares, or turn into soul coins', () => {
  startCore({ generalList: [{ wjId: 2, getType: 1, chipNum: 1 }, { wjId: 3, getType: 1, isDuiHuan: 1 }] });
  // Five copies each: general 1 is new and keeps no spares, general 2 goes from 1 to 6, and
  // general 3 has the exchange switch on, so his copies become soul coins.
  const { newGenerals } = credit({ gain: [[101, 5], [102, 5], [103, 5]] });
  expect([1, 2, 3].map(g_DataMgr.generalRecord)).toMatchObject([
    { getType: 1, chipNum: 0 },
    { chipNum: 6 },
    { chipNum: 0 },
  ]);
  expect(newGenerals).toEqual([1]);
  expect(g_DataMgr.pinfo.jjCoin).toBe(5 * G.gc.hero[3].dhnum);
});

test('a feature is handed what is gained and spent of the items that it keeps', () => {
  startCore();
  const SOUVENIR = 987_654;
  const keep = vi.fn();
  // Keepers sit in a list of the module, not of a run, so this one stays registered for the tests
  // below.
  keepItems((type) => type === SOUVENIR, keep);
  credit({ gain: { coin: 1, goods: { [SOUVENIR]: 3 } }, cost: [[SOUVENIR, 1]] });
  expect(keep.mock.calls.map(([, count]) => count)).toEqual([3, -1]);
});

test('formatting and showing an award change nothing', () => {
  const player = startCore();
  // Compares text, because a second reference to the same store would show its changes on both
  // sides.
  const before = JSON.stringify(g_DataMgr);
  for (const show of [getAward, Tool.showAward, Tool.gameOverAward, Tool.showAwardTips]) show(mixed);
  player.wait(3);
  expect(JSON.stringify(g_DataMgr)).toBe(before);
});

test('tips name what has a name, in its colour', () => {
  startCore();
  const tips = vi.spyOn(vv.configMgr, 'addTips').mockReturnValue();
  Tool.showAwardTips([[2, 30], [109, 1], [62, 1], [502601, 1]]);
  // The fourth item has neither a tip nor a general behind it, so it is skipped. White is the
  // fallback for a quality without a colour of its own.
  expect(tips.mock.calls.flat()).toEqual([
    '恭喜获得：<color=#ffb400>妖鸡玉×30</color>',
    '恭喜获得：<color=#ff0000>关羽×1</color>',
    '恭喜获得：<color=#ffffff>上古龙驹×1</color>',
  ]);
});
