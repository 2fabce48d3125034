/** One record for every general of the table, owned or not. */
import type { GeneralData } from '#protocol/messages/generals/roster';
import { TOP_RANK } from '#rules/generals/growth';
import { equipIds } from '#rules/generals/outfit';
import { defaultSkinOf, equipmentTier, generalOfSkin } from '#rules/items';
import { G } from '../G.ts';
import { hooks, services } from '../services.ts';
import { session } from '../session.ts';
import { copyFields, g_Data, type GeneralPatch, type GeneralRecord, store } from './records.ts';
import { vv } from '../vv.ts';

const savedFields = [
  'chipNum',
  'getType',
  'level',
  'limitLv',
  'pzLevel',
  'szState',
  'jjLevel',
  'jjStarLv',
  'starIsLq',
  'skillLv',
  'isDuiHuan',
  'equipList',
  'skinList',
  'curSkinId',
  'power',
] as const;

type TableRow = { id: number; quality: number };

/** The store's own record: change it only through `saveGeneralData`. */
export const generalRecord = (id: number): Readonly<GeneralRecord> | undefined => find(id);

const find = (id: number | undefined) => store.generalSaveArr.find((record) => record.id === id);

/** Sets the tiers of equipment from its levels. */
export function getWjEquipLvUpjEquiType<Record extends Pick<GeneralRecord, 'equip' | 'equipList'>>(
  records: Record[],
) {
  for (const record of records) record.equip = record.equipList.map(equipmentTier);
  return records;
}

function take(record: GeneralRecord, patch: GeneralPatch): void {
  copyFields(record, patch, savedFields);
  // A newer server may know higher ranks than the tables.
  record.jjLevel = Math.min(record.jjLevel, TOP_RANK);
  // Looking at a general brings his record, but only an owned one has power.
  if (!record.getType) record.power = 0;
  // The wire leaves out a list that is empty.
  while (record.equipList.length < 4) record.equipList.push(0);
  getWjEquipLvUpjEquiType([record]);
}

function build(rows: readonly TableRow[], fromServer: readonly GeneralData[]): void {
  store.generalSaveArr = rows.map(({ id, quality }) => {
    const skin = defaultSkinOf(id);
    const entry = fromServer.find(({ wjId }) => wjId === id);
    const record = { ...g_Data.generalData(), id, pzLevel: quality, skinList: [skin], curSkinId: skin };
    if (entry) take(record, entry);
    return record;
  });
}

/** Takes the seated generals off the field, so that the tutorial can seat them again. */
function restartTutorial(): void {
  store.pinfo.guideNum = 0;
  const seated = store.pinfo.curSZArr.map(({ id }) => id);
  store.pinfo.curSZArr = [];
  // One after the other: the connection drops a request while the same one is unanswered.
  const withdraw = ([id, ...others]: number[]) =>
    services.request?.('GeneralLeaveBattle', { id }, () => {
      store.pinfo.curSZArr = [];
      saveGeneralData({ ...find(id), id, szState: 0 });
      if (others.length) withdraw(others);
    });
  if (seated.length) withdraw(seated);
}

/** Builds the records from the table and the login. */
export function initSaveGeneralData(rows: readonly TableRow[]): void {
  build(rows, session.gameLoadData?.generalList ?? []);
  if (store.pinfo.guideNum < 2) restartTutorial();
}

/** Rebuilds the generals' records from the server's list of all generals. */
export function saveGeneralArr(fromServer: readonly GeneralData[]): void {
  build(vv.gameMgr.generalList, fromServer);
  if (fromServer.length && store.pinfo.guideNum >= 36) hooks.emit('seatsChanged');
}

/** Writes a server's entry (`wjId`) or a changed copy of a record (`id`) into the store. */
export function saveGeneralData(patch: GeneralPatch): void {
  hooks.emit('generalSaved', patch);
  const record = find(patch.wjId || patch.id);
  if (!record) return;
  const wasOwned = record.getType !== 0;
  take(record, patch);
  if (!wasOwned && store.pinfo.guideNum >= 25) hooks.emit('seatsChanged');
}

/** The ids of the four pieces that a general wears. */
export function getWjEquipIdt(id: number): number[] {
  return equipIds(G.gc.hero[id].job, find(id)?.equipList ?? []);
}

/** The levels of a general's equipment, which begin at 1. */
export const getWjEquipLv = (id: number): number[] => find(id)?.equipList.map((level) => level || 1) ?? [];

/** Whether the player has a general's skin, with or without the general. */
export const ownsSkin = (skin: number): boolean =>
  find(generalOfSkin(skin))?.skinList.includes(skin) ?? false;

/** The skins of a suit that the player owns. */
export function getSkinSuit(suitId: number | undefined): number[] | undefined {
  if (!suitId) return undefined;
  return vv.gameMgr.SkinSuit[suitId]?.base.filter(ownsSkin);
}
