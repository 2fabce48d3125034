/*
 * Saves records through `g_DataMgr` and reads them back from the store behind `PDA.General`, to
 * pin down how levels are converted and how partial records are merged.
 */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { GeneralData } from '#protocol/messages/generals/roster';
import { gameWithGeneral } from '#testing/generals';
import { recordOf } from './facts.ts';

// The list's 4 is stored as 5. The second save names no level, so the 5 must stay and not rise
// again.
test('the store counts levels from 1, the list from 0, however often a record is saved', () => {
  gameWithGeneral(9, { level: 4 });
  g_DataMgr.saveGeneralData({ ...recordOf(9) });
  g_DataMgr.saveGeneralData({ id: 9, chipNum: 2 });
  expect([recordOf(9).level, PDA.General.getDataById(9)?.level]).toEqual([4, 5]);
  expect(PDA.General.getDataById(9, true)).toMatchObject({ name: '关羽', chipNum: 2 });
  expect([PDA.General.getDataById(60), PDA.General.isHaveThisGeneral(60)]).toEqual([null, false]);
});

// '头盔' is slot 1 and so reads 2 from the four steps; '披风' names no slot, and its index of -1 falls
// back to 0.
test('a server record without star souls or forging leaves both as they are', () => {
  gameWithGeneral(9, { foundryDeplete: [1, 2, 3, 4] });
  g_DataMgr.saveGeneralData({ wjId: 9, starSoulData: [{ value: [20001] }, { value: [] }, { value: [] }] });
  g_DataMgr.saveGeneralData(GeneralData.create({ wjId: 9, getType: 1 }));
  expect(PDA.General.getDataById(9)?.starSoulData[0]).toEqual([20001]);
  expect(['头盔', '披风'].map((slot) => PDA.General.getEquipSz(9, slot))).toEqual([2, 0]);
});
