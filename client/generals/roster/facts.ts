/** What the windows read of one of the player's generals. */
import { G } from '#core/G';
import { g_Data, g_DataMgr, type GeneralRecord } from '#core/g_DataMgr';
import { playerRoster, tables } from '#shared/generals/generalRoster';
import { generalRefund } from '#rules/generals/growth';
import { generalPower } from '#rules/power';
import { type Raised, unraised } from '#rules/generals/roster';

export const recordOf = (id: number): Readonly<GeneralRecord> =>
  g_DataMgr.generalRecord(id) ?? { ...g_Data.generalData(), id };

/** The record together with its steps of forging. */
export const raisedOf = (id: number): Raised => playerRoster().raised(id) ?? unraised;

export const statRowOf = (id: number, rank = recordOf(id).jjLevel) => G.gc.sxList[G.gc.hero[id].jsArr + rank];

/** A general's power: the server's figure, or that of a fresh general until the server has given one. */
export const powerOf = (id: number): number => recordOf(id).power || generalPower(statRowOf(id), 0, 0);

export const refundOf = (id: number) => generalRefund(tables, id, raisedOf(id));
