/** Owning generals, and what they add to the player's power. */
import type { GeneralRow } from '#content/tables/generals/types';
import type { CurSZData, LoginGeneral } from '#protocol/messages/generals/roster';
import { FIRST_CAP } from '#rules/generals/growth';
import { totalPower } from '#rules/generals/power';
import type { Raised } from '#rules/generals/roster';
import { defaultSkinOf, generalOfSkin } from '#rules/items';
import { type Account, type Context, refuse, zeros } from '../../core/index.ts';
import { type Adorned, adornmentPower } from './adornments.ts';
import { tables } from './tables.ts';

/** What the account keeps of a general; the rest of its record follows from this. */
export type OwnedGeneral =
  & Omit<LoginGeneral, 'getType' | 'pzLevel' | 'szState' | 'power' | 'starSoulData'>
  & Adorned;

declare module '../../core/account.ts' {
  interface Account {
    generals: {
      owned: Record<number, OwnedGeneral | undefined>;
      seats: CurSZData[];
      /** The skins that the player won before their general. */
      waitingSkins: number[];
    };
  }
}

export function rowOf(id: number): GeneralRow {
  return tables.general(id) ?? refuse('武将不存在');
}

/** The list in which a skin is held, or would be. */
export const skinListFor = ({ generals }: Readonly<Account>, skin: number): number[] =>
  generals.owned[generalOfSkin(skin)]?.skinList ?? generals.waitingSkins;

export function ownedGeneral(account: Account, id: number): OwnedGeneral {
  return account.generals.owned[id] ?? refuse('尚未拥有该武将');
}

/** A general as he would join this account now. */
function freshGeneral({ generals }: Account, id: number): OwnedGeneral {
  const defaultSkin = defaultSkinOf(rowOf(id).id);
  const waiting = generals.waitingSkins.filter((skin) => generalOfSkin(skin) === id);
  return {
    wjId: id,
    level: 0,
    limitLv: FIRST_CAP,
    chipNum: 0,
    jjLevel: 0,
    jjStarLv: 0,
    starIsLq: 0,
    skillLv: 0,
    isDuiHuan: 0,
    equipList: zeros(4),
    foundryDeplete: zeros(4),
    skinList: [...new Set([defaultSkin, ...waiting])],
    curSkinId: defaultSkin,
  };
}

export function addGeneral(context: Context, id: number): OwnedGeneral {
  const { generals } = context.account;
  const general = freshGeneral(context.account, id);
  generals.waitingSkins = generals.waitingSkins.filter((skin) => !general.skinList.includes(skin));
  generals.owned[id] = general;
  context.bump('generalOwned');
  return general;
}

export const raisedOf = (general: OwnedGeneral): Raised => ({ ...general, getType: 1 });

export const powerOf = (general: OwnedGeneral): number =>
  totalPower(tables, general.wjId, raisedOf(general)) + adornmentPower(general);

export function generalRecord(account: Account, general: OwnedGeneral): LoginGeneral {
  // The token is left out: the client gets all tokens by a message of their own.
  const { souls, token: _token, ...shown } = general;
  return {
    ...shown,
    ...souls && { starSoulData: souls.map((value) => ({ value })) },
    getType: 1,
    pzLevel: rowOf(general.wjId).quality,
    szState: account.generals.seats.some(({ id }) => id === general.wjId) ? 1 : 0,
    power: powerOf(general),
  };
}

/** The record of any general of the table, owned or not. */
export function recordOf(account: Account, id: number): LoginGeneral {
  const owned = account.generals.owned[id];
  return { ...generalRecord(account, owned ?? freshGeneral(account, id)), getType: owned ? 1 : 0 };
}

/** The owned generals, and those of whom the player has only a skin so far. */
export function generalList(account: Account): LoginGeneral[] {
  const { owned, waitingSkins } = account.generals;
  const ids = new Set([...Object.keys(owned).map(Number), ...waitingSkins.map(generalOfSkin)]);
  return [...ids].map((id) => recordOf(account, id));
}
