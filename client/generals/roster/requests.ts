/**
 * The requests that change a general. Each writes its reply into the records and onto the field, whether or not the
 * window that asked is still open, and then calls back.
 */
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr, type GeneralPatch } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { Tool } from '#core/Tool';
import { requestChange } from '#net/catchUp';
import type { ReplyOf } from '#protocol/calls';
import type { ResolveData } from '#protocol/messages/generals/roster';
import { nextRank } from '#rules/generals/growth';
import { recordOf } from './records.ts';

type Done = () => void;

/** How many levels a piece may rise when all are raised at once. */
const ALL_THE_WAY = 400;

function change(id: number, patch: GeneralPatch, done?: Done): void {
  g_DataMgr.saveGeneralData({ ...recordOf(id), ...patch });
  if (recordOf(id).szState === 1) controllers.g_gameContol?.updateSZwj(id);
  G.event.emit('updatesx');
  done?.();
}

/** One level is also how a breakthrough is asked for. */
export function levelUp(id: number, lv: number, done: Done): void {
  requestChange('UpLevel', { id, lv }, ({ general }) => change(id, general, done));
}

export function rankUp(id: number, done: Done): void {
  requestChange('UpQuality', { id }, ({ num, power }) => {
    const record = recordOf(id);
    change(id, { ...nextRank(record), chipNum: record.chipNum - num, power });
    // What a rank unlocks can reach the neighbours too.
    if (record.szState === 1) controllers.g_gameContol?.updataWJJban();
    done();
  });
}

export function resetGeneral(id: number, done?: Done): void {
  requestChange('ResetGeneral', { id }, (reply) => {
    // The cards come with the record: as an award they might be exchanged on arrival.
    Tool.creditAward(reply);
    Tool.showCreditedAward(reply, id);
    change(id, reply.general);
    if (reply.general.szState === 1) controllers.g_gameContol?.updataWJJban();
    done?.();
  });
}

/** The caller credits the soul coins, with or without a popup. */
export function resolveCards(generalList: ResolveData[], gained: (jjCoin: number) => void): void {
  requestChange('ResolveGeneral', { generalList }, (reply) => {
    for (const { id, num } of reply.generalList) change(id, { chipNum: recordOf(id).chipNum - num });
    gained(reply.jjCoin);
  });
}

export function setAutoResolve(id: number, isAuto: boolean): void {
  requestChange('SetAutoResolve', { id, isAuto }, (reply) => change(id, { isDuiHuan: Number(reply.isAuto) }));
}

export function wearSkin(generalId: number, skinId: number, done: Done): void {
  requestChange('UseGeneralSkin', { generalId, skinId }, ({ power }) => change(generalId, { power }, done));
}

const takeEquipment = (id: number, done: Done) => ({ power, equipList }: ReplyOf<'UpGeneralEquip'>) =>
  change(id, { power, equipList }, done);

/** `slot` counts from 0. */
export function raisePiece(id: number, slot: number, lv: number, done: Done): void {
  requestChange('UpGeneralEquip', { id, index: slot + 1, lv }, takeEquipment(id, done));
}

export function raiseAllPieces(id: number, done: Done): void {
  requestChange('AllUpGeneralEquip', { id, lv: ALL_THE_WAY }, takeEquipment(id, done));
}

export function forgePiece(id: number, slot: number, done: Done): void {
  PDA.General.enhanceSz(id, slot, ({ power }) => change(id, { power }, done));
}

export function resetPieces(id: number): void {
  requestChange('AllResetGeneralEquip', { id }, (reply) => {
    Tool.showAward(reply, id);
    change(id, { power: reply.power, equipList: reply.equipList, foundryDeplete: [0, 0, 0, 0] });
  });
}

/** Takes a general off the field. */
export function leaveBattle(id: number, done: Done): void {
  requestChange('GeneralLeaveBattle', { id }, ({ curSZArr }) => {
    g_DataMgr.pinfo.curSZArr = curSZArr;
    change(id, { szState: 0 });
    controllers.g_gameContol?.setWjPos();
    done();
  });
}
