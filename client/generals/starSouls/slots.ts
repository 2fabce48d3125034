/** A general's 27 slots. What he wears lies in his record of `PDA.General`. */
import type { StarSoulBonus, StarSoulRow } from '#content/tables/generals/starSouls';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { request } from '#net/request';
import { statOfColumn } from '#rules/generals/bonus';
import { slotPlace, wornSouls } from '#rules/generals/starSouls';
import { unlocks } from '#rules/unlocks';
import { askForPower } from '#shared/generals/askForPower';
import { addBonusSource } from '#shared/generals/statBonuses';
import { Mingwen } from './record.ts';

declare module '#core/events' {
  interface GameEvents {
    /** The slots of the general with that id have changed. */
    [slotsChanged: `${number}starSoulData_change`]: void;
  }
}

export const slotEvents = (generalId: number) =>
  [`${generalId}starSoulData_change`, 'starSoulData_change'] as const;

export const soulColumns = Object.keys(statOfColumn) as (keyof StarSoulBonus)[];

const slotsOf = (generalId: number) => PDA.General.generalData[generalId]?.starSoulData ?? [];

export const soulsOf = (generalId: number): StarSoulRow[] =>
  wornSouls(slotsOf(generalId), (id) => G.gc.davids[id]);

export const isSlotOpen = (generalId: number, key: number): boolean =>
  (PDA.General.generalData[generalId]?.level ?? 0) >= G.gc.xhunlock[key].lv;

/** The star soul in a slot, or 0. */
export function getWearMinwenId(generalId: number, key: number): number {
  const { row, column } = slotPlace(key);
  return slotsOf(generalId)[row]?.[column] ?? 0;
}

export const isWearMingwen = (generalId: number): boolean => soulsOf(generalId).length > 0;

/** What the worn star souls add up to, in percent; `range` in its own units. */
export function getMingwenAttr(generalId: number): StarSoulBonus {
  const souls = soulsOf(generalId);
  const sums = soulColumns.map((
    column,
  ) => [column, souls.reduce((sum, soul) => sum + soul[column], 0) / 100]);
  return Object.fromEntries(sums);
}

/** Whether a slot is open and empty, while the bag holds something of its colour. */
export const canFillSlot = (generalId: number, key: number): boolean =>
  isSlotOpen(generalId, key) && !getWearMinwenId(generalId, key)
  && Mingwen.getListByTypeAndLv(G.gc.xhunlock[key].typs).length > 0;

export const areStarSoulsOpen = (): boolean => g_DataMgr.pinfo.gkNum >= unlocks.zhanxing.gkNum;

export const checkMingwenRed = (generalId: number): boolean =>
  areStarSoulsOpen() && Object.values(G.gc.xhunlock).some(({ id: key }) => canFillSlot(generalId, key));

function onWire(key: number, generalId: number) {
  const { row, column } = slotPlace(key);
  return { xhType: row + 1, xhIndex: column + 1, generalId };
}

export function equipStarSoul(key: number, xhId: number, generalId: number, done: () => void): void {
  request('WearStarSoul', { ...onWire(key, generalId), xhId }, done);
}

export function disStarSoul(key: number, generalId: number, done: () => void): void {
  request('TakeOffStarSoul', onWire(key, generalId), done);
}

export function disAllStarSoul(generalId: number, done: () => void): void {
  request('TakeOffAllStarSouls', { generalId }, done);
}

for (const call of ['WearStarSoul', 'TakeOffStarSoul', 'TakeOffAllStarSouls'] as const) {
  G_onMessage.on(call, ({ changeStarSoulData, starSoulData }, { generalId: id }) => {
    Mingwen.saveToStarSoulData(changeStarSoulData);
    g_DataMgr.saveGeneralData({ id, starSoulData: starSoulData.map((value) => ({ value })) });
    G.event.emit(`${id}starSoulData_change`);
    G.event.emit('updatesx');
    if (g_DataMgr.generalRecord(id)?.szState === 1) controllers.g_gameContol?.updateSZwj(id);
    askForPower(id);
  });
}

addBonusSource((bonus, { id }) => {
  if (!isWearMingwen(id)) return;
  const sums = getMingwenAttr(id);
  for (const column of soulColumns) bonus[statOfColumn[column]] += sums[column];
});
