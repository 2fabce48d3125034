/**
 * The requests that change a general. Each writes its reply into the records and onto the field, whether or not the
 * window that asked is still open, and then calls back.
 */
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr, type GeneralPatch } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { Tool } from '#core/Tool';
import { request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import type { ResolveData } from '#protocol/messages/generals/roster';
import { nextRank } from '#rules/generals/growth';
import { emptySlots } from '#rules/generals/roster';
import { askForPower } from '#shared/generals/askForPower';
import { recordOf } from './facts.ts';

type Done = () => void;

/** A level of 0 for each of the four pieces. */
const zeros = () => [0, 0, 0, 0];

/** How many levels a piece may rise when all are raised at once. */
const ALL_THE_WAY = 400;

function change(id: number, patch: GeneralPatch, done?: Done): void {
  g_DataMgr.saveGeneralData({ ...recordOf(id), ...patch });
  if (recordOf(id).szState === 1) controllers.g_gameContol?.updateSZwj(id);
  G.event.emit('updatesx');
  done?.();
}

export function levelUp(id: number, lv: number, done: Done): void {
  request('UpLevel', { id, lv }, ({ general: { level, power } }) => change(id, { level, power }, done));
}

/** Lifts the general over his level cap. The server is asked for it as for one level. */
export function breakThrough(id: number, done: Done): void {
  request(
    'UpLevel',
    { id, lv: 1 },
    ({ general: { limitLv, power } }) => change(id, { level: recordOf(id).level + 1, limitLv, power }, done),
  );
}

export function rankUp(id: number, done: Done): void {
  request('UpQuality', { id }, ({ num, power }) => {
    const record = recordOf(id);
    change(id, { ...nextRank(record), chipNum: record.chipNum - num, power });
    // What a rank unlocks can reach the general's neighbours too.
    if (record.szState === 1) controllers.g_gameContol?.updataWJJban();
    done();
  });
}

export function resetGeneral(id: number, done?: Done): void {
  request('ResetGeneral', { id }, (reply) => {
    Tool.showAward(reply, id);
    change(id, {
      starSoulData: emptySlots().map((value) => ({ value })),
      ...reply.general,
      foundryDeplete: zeros(),
    });
    if (reply.general.szState === 1) controllers.g_gameContol?.updataWJJban();
    done?.();
  });
}

/** `lost` runs when no reply came, though the server may have taken the cards. */
export function resolveCards(
  generalList: ResolveData[],
  gained: (jjCoin: number) => void,
  lost?: () => void,
): void {
  request(
    'ResolveGeneral',
    { generalList },
    ({ jjCoin }) => gained(jjCoin),
    (why) => why === 'lost' && lost?.(),
  );
}

export function setAutoResolve(id: number, isAuto: boolean): void {
  request('SetAutoResolve', { id, isAuto }, (reply) => change(id, { isDuiHuan: Number(reply.isAuto) }));
}

export function wearSkin(generalId: number, skinId: number, done: Done): void {
  request('UseGeneralSkin', { generalId, skinId }, ({ power }) => change(generalId, { power }, done));
}

const takeEquipment = (id: number, done: Done) => ({ power, equipList }: ReplyOf<'UpGeneralEquip'>) =>
  change(id, { power, equipList }, done);

/** Raises the piece in a slot. `slot` counts from 0, and in the request from 1. */
export function raisePiece(id: number, slot: number, lv: number, done: Done): void {
  request('UpGeneralEquip', { id, index: slot + 1, lv }, takeEquipment(id, done));
}

/** Raises all pieces as far as the player can pay. Unchanged levels mean that he could pay for none. */
export function raiseAllPieces(id: number, rose: Done, failed: Done): void {
  const before = recordOf(id).equipList;
  request('AllUpGeneralEquip', { id, lv: ALL_THE_WAY }, (reply) => {
    const hasRisen = reply.equipList.some((level, slot) => level !== before[slot]);
    if (hasRisen) takeEquipment(id, rose)(reply);
    else failed();
  });
}

export function forgePiece(id: number, slot: number, done: Done): void {
  PDA.General.enhanceSz(id, slot, ({ power }) => {
    change(id, power ? { power } : {}, done);
    if (!power) askForPower(id);
  });
}

export function resetPieces(id: number): void {
  request('AllResetGeneralEquip', { id }, (reply) => {
    Tool.showAward(reply, id);
    change(id, { power: reply.power, equipList: reply.equipList, foundryDeplete: zeros() });
  });
}

/** Takes a general off the field. */
export function leaveBattle(id: number, done: Done): void {
  request('GeneralLeaveBattle', { id }, ({ curSZArr }) => {
    g_DataMgr.pinfo.curSZArr = curSZArr;
    change(id, { szState: 0 });
    controllers.g_gameContol?.setWjPos();
    done();
  });
}
