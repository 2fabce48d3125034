/** Owning generals, and what they add to the player's power. */
import { generalNpc } from '#content/tables/generals/cast';
import { sxList } from '#content/tables/generals/growth';
import type { GeneralRow } from '#content/tables/generals/types';
import type { CurSZData, GeneralData } from '#protocol/messages/generals';
import { defaultSkinOf, generalOfSkin } from '#rules/items';
import { generalPower } from '#rules/power';
import { type Account, type Context, refuse, zeros } from '../core/index.ts';

/** What the account keeps of a general; the rest of its record follows from this. */
export type OwnedGeneral = Omit<GeneralData, 'getType' | 'pzLevel' | 'szState' | 'power'>;

declare module '../core/account.ts' {
  interface Account {
    generals: {
      owned: Record<number, OwnedGeneral | undefined>;
      seats: CurSZData[];
      /** Pieces of inscriptions by item type. */
      inscriptions: Record<number, number>;
      /** Skins that came before their general. */
      waitingSkins: number[];
    };
  }
}

const rows = new Map(generalNpc.map((row) => [row.id, row]));
const statRows = new Map(sxList.map((row) => [row.id, row]));

/**
 * An unknown id ends the request with a refusal, so callers needn't check the result.
 */
export function rowOf(id: number): GeneralRow {
  return rows.get(id) ?? refuse('武将不存在');
}

export function ownedGeneral(account: Account, id: number): OwnedGeneral {
  return account.generals.owned[id] ?? refuse('尚未拥有该武将');
}

/**
 * Starts a fresh record and would overwrite an existing one, progress included, so call it only
 * for a general who isn't owned yet. An unknown id is refused before anything changes.
 */
export function addGeneral(context: Context, id: number): OwnedGeneral {
  const { generals } = context.account;
  const defaultSkin = defaultSkinOf(rowOf(id).id);
  const waiting = generals.waitingSkins.filter((skin) => generalOfSkin(skin) === id);
  // Skins that waited for this general move into his record; those of others keep waiting. The
  // `Set` below drops the default skin if it was among them.
  generals.waitingSkins = generals.waitingSkins.filter((skin) => !waiting.includes(skin));
  const general: OwnedGeneral = {
    wjId: id,
    level: 0,
    limitLv: 20,
    chipNum: 0,
    jjLevel: 0,
    jjStarLv: 0,
    starIsLq: 0,
    skillLv: 0,
    isDuiHuan: 0,
    equipList: zeros(4),
    skinList: [...new Set([defaultSkin, ...waiting])],
    curSkinId: defaultSkin,
  };
  generals.owned[id] = general;
  context.bump('generalOwned');
  return general;
}

export function powerOf({ wjId, level, jjLevel }: OwnedGeneral): number {
  // Each `jjLevel` has its own row, counted on from the general's `jsArr`: a base of 40 at
  // `jjLevel` 3 reads row 43. Without such a row the power is 0.
  const stats = statRows.get(rowOf(wjId).jsArr + jjLevel);
  return stats ? generalPower(stats, level, jjLevel) : 0;
}

/**
 * Adds the fields that aren't stored, worked out anew on each call, so they can't fall behind a
 * change of level or seat.
 */
export function generalRecord(account: Account, general: OwnedGeneral): GeneralData {
  return {
    ...general,
    getType: 1,
    pzLevel: rowOf(general.wjId).quality,
    szState: account.generals.seats.some(({ id }) => id === general.wjId) ? 1 : 0,
    power: powerOf(general),
  };
}

export function generalList(account: Account): GeneralData[] {
  // Integer keys come in ascending order, so the list is sorted by id; empty entries are dropped.
  return Object.values(account.generals.owned).flatMap((general) =>
    general ? generalRecord(account, general) : []
  );
}
