import type { GeneralPatch } from '#core/g_DataMgr';
import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { hooks } from '#core/services';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import type { GeneralRow } from '#content/tables/generals/types';
import type { ReplyOf } from '#protocol/calls';
import { LoginGeneral } from '#protocol/messages/generals/roster';
import { getEquipSzSx } from '#rules/generals/outfit';
import { emptySlots } from '#rules/generals/roster';
import { GENERAL_COUNT } from '#rules/roles';
import { featureServices } from '#shared/featureServices';

declare module '#core/PDA' {
  interface Features {
    General: Data_General;
  }
}

/** Unlike in every other record of a general, `level` counts from 1 here. */
export interface StoredGeneral extends Omit<LoginGeneral, 'starSoulData'> {
  /** 3 rows of 9 star-soul ids; 0 is an empty slot. */
  starSoulData: number[][];
}

const slotNames = ['武器', '头盔', '衣服', '靴子'];

/** The generals whom the player owns. It alone knows their star souls and how far their gear is forged. */
class Data_General {
  generalData: Record<number, StoredGeneral | undefined> = {};

  readonly getEquipSzSx = getEquipSzSx;

  init(generalList: readonly LoginGeneral[]): void {
    this.generalData = {};
    for (const record of generalList) this.setData(record);
  }

  /** A copy of a general's record; `withTable` adds the columns of his row in the table. */
  getDataById(id: number): StoredGeneral | null;
  getDataById(id: number, withTable: true): StoredGeneral & GeneralRow | null;
  getDataById(id: number, withTable = false): StoredGeneral | null {
    const record = this.generalData[id];
    return record ? structuredClone({ ...withTable && G.gc.hero[id], ...record }) : null;
  }

  /**
   * Merges what `g_DataMgr.saveGeneralData` was given; what that leaves out stays as it is. Generals of a newer server
   * are left out.
   */
  setData(patch: GeneralPatch): void {
    const wjId = patch.wjId || patch.id;
    if (!wjId || wjId > GENERAL_COUNT || !(patch.getType ?? this.isHaveThisGeneral(wjId))) return;
    const held = this.generalData[wjId]
      ?? { ...LoginGeneral.create({}), level: 1, foundryDeplete: [0, 0, 0, 0], starSoulData: emptySlots() };
    this.generalData[wjId] = { ...held, ...this.resetData(structuredClone(patch), held), wjId };
  }

  /** Turns a record from the server's form into the form that is kept here. */
  private resetData(patch: GeneralPatch, held: StoredGeneral) {
    const { id: _id, equip: _tiers, level, starSoulData, foundryDeplete, ...rest } = patch;
    return {
      ...rest,
      level: level === undefined ? held.level : level + 1,
      starSoulData: starSoulData?.length ? starSoulData.map(({ value }) => value) : held.starSoulData,
      foundryDeplete: foundryDeplete?.length ? foundryDeplete : held.foundryDeplete,
    };
  }

  isHaveThisGeneral(id: number): boolean {
    return this.generalData[id] !== undefined;
  }

  /** The steps of forging in the slot of that name. */
  getEquipSz(id: number, slotName: string): number {
    return this.generalData[id]?.foundryDeplete?.[slotNames.indexOf(slotName)] ?? 0;
  }

  /** Forges the piece in a slot (0 to 3) one step further. */
  enhanceSz(generalId: number, equipIndex: number, done: (reply: ReplyOf<'ForgeEquip'>) => void): void {
    request('ForgeEquip', { generalId, equipIndex }, (reply) => {
      this.setData({ id: generalId, foundryDeplete: reply.foundryDeplete });
      done(reply);
    });
  }
}

const General = defineFeature('General', () => new Data_General());

onLogin(({ generalList }) => General.init(generalList));
hooks.on('generalSaved', (patch) => General.setData(patch));
featureServices.forgeSteps = (id) => General.generalData[id]?.foundryDeplete;
