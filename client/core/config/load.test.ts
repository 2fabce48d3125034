/*
 * Checks that the shipped tables and documents load, and that their contents can be found under
 * `G.gc` and `vv.gameMgr`. Loading finishes on a later step of the test engine, so tests that load
 * by themselves call `step` before they look at callbacks. The others start a full core, and may
 * file small documents over the shipped ones.
 */
import { expect, test, vi } from 'vitest';
import { documentNames, tableNames } from '#rules/tables';
import { startCore, startEngine, takeErrors } from '#testing';
import { G } from '../G.ts';
import { vv } from '../vv.ts';
import { X } from '../X.ts';
import { fileDocument, loadDocument, loadTable } from './load.ts';

test('every table and document that ships loads, and is counted once', () => {
  const player = startEngine();
  const counted = vi.fn();
  for (const name of documentNames) loadDocument(name, counted);
  for (const name of tableNames) loadTable(name, counted);
  // No callback may run during the load call itself, not even for the last name.
  expect(counted).not.toHaveBeenCalled();
  player.step();
  expect(counted).toHaveBeenCalledTimes(documentNames.length + tableNames.length);
});

test('tables are found by key, and documents where their readers look', () => {
  startCore();
  // Object keys are strings, so a number and its text find the same row.
  expect(G.gc.Item[1]).toBe(G.gc.Item['1']);
  expect(G.gc.xhstore[20005].price).toBe(6030);
  expect(G.gc.bagItemList[4]).toEqual(['1001', '1002', '1003']);
  expect(G.gc.bagItemList[2]).toBeUndefined();
  expect(G.gc.overlord[0]).toHaveLength(2);
  expect(G.gc.encourage.species).toBe(10_000_000);
  // `toBe` asks for the same object, not an equal one: general 9 is the ninth row of the list.
  expect(G.gc.hero[9]).toBe(vv.gameMgr.generalList[8]);
  expect(G.gc.fishCodex_A[4001].name).toBe('塘鳢鱼');
  expect(vv.gameMgr.zgList.zgList).toHaveLength(3000);
  expect(G.gc.rules[3].title).toBe('联盟规则');
});

test('documents of a series and the first-charge days are numbered', () => {
  startCore();
  const price = { price: 1, PriceShows: '' };
  // The plain `Treasure` comes first in its series, so the ending C means number 4, while `fundJ`
  // is number 10.
  fileDocument('TreasureC', {
    ListConfigModel: [{ id: 7, levelid: 70, PriceShows: '', Normal: [1, 1], Luxury: [] }],
  });
  fileDocument('fundJ', { ListConfigModel: [{ id: 3, propType: 5, level: 30, reward: [5, 100], ...price }] });
  const rows = [1, 2, 3, 4, 5, 6, 7].map((id) => ({ id, propType: 8, describe: '', lvArr1: [], ...price }));
  fileDocument('novice', { ListConfigModel: rows });

  const { Treasure, fund, novice } = vv.gameMgr;
  expect([Object.keys(Treasure).length, Treasure[4][7].levelid, fund[10][3].level]).toEqual([8, 70, 30]);
  // Seven rows fill two days of three, and the seventh stands alone on day 3.
  expect(X.getjsonArr(novice).map((day) => X.getjsonArr(day).map(({ proId }) => proId).join()))
    .toEqual(['11,12,13', '21,22,23', '31']);
});

test('mapping takes one or two key columns, and the later row wins', () => {
  const rows = [{ type: 1, id: 10, n: 'a' }, { type: 2, id: 2, n: 'b' }, { type: 1, id: 10, n: 'c' }];
  // Rows "a" and "c" share id 10, so "c" remains. "b" comes first because integer keys are listed
  // in ascending order.
  expect(X.getjsonArr(X.getMapData(rows)).map(({ n }) => n)).toEqual(['b', 'c']);
  expect(X.getMapData(rows, ['type', 'id'])).toEqual({ 1: { 10: rows[2] }, 2: { 2: rows[1] } });
  // With no key column, or with three, the result is an empty map and not an error.
  expect([X.getMapData(rows, []), X.getMapData(rows, ['type', 'id', 'n'])]).toEqual([{}, {}]);
});

test('a file that is no keyed table arrives whole, and one that is missing never', () => {
  const player = startEngine();
  const loaded = vi.fn();
  X.loadJson('grading', 'textrue/gjson/grading', loaded);
  X.loadJson('nothing', 'samejson/nothing', loaded);
  player.step();
  // The one recorded call belongs to the first file. The missing one leaves only a logged error,
  // so a caller that waits for its callback would wait forever.
  expect(loaded.mock.calls).toEqual([[expect.objectContaining({ gradeList: expect.any(Array) })]]);
  expect(takeErrors()).toEqual([expect.stringContaining('load asset err')]);
});
