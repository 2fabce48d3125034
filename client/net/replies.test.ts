/** Replies of features whose windows come later already keep the store true. */
import { expect, test, vi } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { vv } from '#core/vv';
import { replyFrame, type ReplyName, type ReplyOf } from '#protocol/calls';
import type { Draft } from '#protocol/schema';
import { startGame } from '#testing';

function startReceiving() {
  const game = startGame({ account: 'stage300' });
  // The replies come unasked, so a test reaches the handlers without opening a window. `Draft`
  // lets it name only the fields that matter to it.
  return <Name extends ReplyName>(name: Name, reply: Draft<ReplyOf<Name>>) =>
    game.network.inject(replyFrame(name, reply as ReplyOf<Name>));
}

test('a divine weapon is stored under the id of its rank, through raising and resetting', () => {
  const receive = startReceiving();
  const { pinfo, zhugData } = g_DataMgr;
  const { adamaCoin } = pinfo;
  // Rank 3 moves the id on by two: 301101 + 3 - 1 = 301103.
  receive('UpWeaponry', { weaponry: { WeaponryId: 301101, Level: 20, JjLevel: 3 }, adamaCoin: 5 });
  expect([pinfo.weaponry[0].WeaponryId, pinfo.adamaCoin]).toEqual([301103, adamaCoin]);
  receive('PutOnWeaponry', { id: 301101, isPutOn: false });
  receive('PutOnWeaponry', { id: 301101, isPutOn: true });
  expect(zhugData.relicId).toBe(301101);
  // The reply names 301101 while 301103 is held. They are matched by their prime id, so the entry
  // is replaced and no second one is added.
  receive('ResetWeaponry', { weaponry: { WeaponryId: 301101, Level: 1, JjLevel: 1 } });
  expect(pinfo.weaponry).toMatchObject([{ WeaponryId: 301101, Level: 1 }]);
});

test('the lord rises no higher than his table', () => {
  startReceiving()('PlayerUpgrade', { level: 9999 });
  // The table's length is the highest level, so the test still holds when the table grows.
  expect(g_DataMgr.zhugData.level).toBe(vv.gameMgr.zgList.zgList.length);
});

test('a bought skin reaches its general', () => {
  startReceiving()('BuyGeneralSkin', { id: 1, award: { SkinList: [103002] } });
  // 103002 belongs to general 3. It is appended, and the skin owned before stays.
  expect(g_DataMgr.generalRecord(3)?.skinList).toEqual([103001, 103002]);
});

test('a floor of the trial is kept once', () => {
  const receive = startReceiving();
  // Both replies carry level 4. The second finds it in the list and adds nothing; `toMatchObject`
  // would fail on an array of two.
  for (const slCoin of [2, 1])
    receive('TryTrial', { slCoin, slConfig: { id: 4, timi: 60, lvArr1: [{ value: [1, 0.5, 1] }] } });
  expect(vv.gameMgr.slLevelList).toMatchObject([{ id: 4, timi: 60, lvArr1: [{ value: [1, 0.5, 1] }] }]);
});

test('a draw is announced by its size, an empty one not at all', () => {
  const receive = startReceiving();
  const [once, ten] = [vi.fn(), vi.fn()];
  G_gameEvent.on('RecruitOnce', once);
  G_gameEvent.on('RecruitTen', ten);
  for (const length of [0, 1, 10, 10])
    receive('Recruit', { generalList: Array.from({ length }, () => ({ wjId: 1 })) });
  // Of the sizes 0, 1, 10 and 10, the first emits nothing, the second `RecruitOnce`, and the last
  // two `RecruitTen`.
  expect([once.mock.calls.length, ten.mock.calls.length]).toEqual([1, 2]);
});
