/** The one place where items enter and leave the store. Replies come here through `net/books.ts`. */
import {
  type AwardPair,
  type CounterKey,
  counterOf,
  generalOfSkin,
  generalOfType,
  isGeneral,
  isGeneralSkin,
  isLordSkin,
  isLordSkinAward,
  isWeapon,
  lordSkinOfAward,
  primeWeaponId,
} from '#rules/items';
import { generalPower } from '#rules/power';
import { controllers } from '../controllers.ts';
import { G } from '../G.ts';
import { g_DataMgr } from '../g_DataMgr.ts';
import { setPinfoBy } from '../store/counters.ts';
import { generalRecord, saveGeneralData } from '../store/generals.ts';
import { ownedWeapon } from '../store/weapons.ts';
import { type Award, type Counters, pairsOf } from './format.ts';

/** What a reply means for the player's items. */
export interface Booking {
  gain?: Award;
  cost?: Award;
  /** Counters as they now stand on the server. A balance holds the gain and the cost beside it already. */
  balance?: Counters;
}

/** What a booking has done, for the screen that shows it. */
export interface Booked {
  gain: AwardPair[];
  /** The generals whom the player did not own before. */
  newGenerals: number[];
  /** By how much each counter has moved. */
  change: Counters;
}

type Keeper = (type: number, count: number, booked: Booked) => void;

function keepGeneral(type: number, copies: number, { change, newGenerals }: Booked): void {
  const id = generalOfType(type);
  const record = generalRecord(id);
  if (!record) return;
  if (!record.getType) {
    // A new general only becomes the player's: however many copies the entry names, none is left as a spare.
    saveGeneralData({ ...record, getType: 1, power: generalPower(G.gc.sxList[G.gc.hero[id].jsArr], 0, 0) });
    newGenerals.push(id);
  } else if (record.isDuiHuan && copies > 0)
    change.jjCoin = (change.jjCoin ?? 0) + copies * G.gc.hero[id].dhnum;
  else saveGeneralData({ ...record, chipNum: record.chipNum + copies });
}

function keepGeneralSkin(skin: number): void {
  const record = generalRecord(generalOfSkin(skin));
  if (!record || record.skinList.includes(skin)) return;
  saveGeneralData({ ...record, skinList: [...record.skinList, skin] });
  // The skin may complete a suit, which strengthens all who wear a piece of it.
  controllers.g_gameContol?.updataWJJban();
}

/** Every copy of a lord's skin counts as a spare one, the first too. */
function keepLordSkin(gID: number, copies: number): void {
  const held = g_DataMgr.pinfo.knapsack.find((skin) => skin.gID === gID);
  if (held) held.gNum += copies;
  else {
    g_DataMgr.pinfo.knapsack.push({ gID, glv: 1, gNum: copies });
    g_DataMgr.zhugData.skinHasMap[gID] = 1;
  }
}

/** The first copy is the weapon itself, and the others are its shards. */
function keepWeapon(WeaponryId: number, copies: number): void {
  const owned = ownedWeapon(WeaponryId);
  const JjLevel = WeaponryId - primeWeaponId(WeaponryId) + 1;
  if (owned) owned.ChipNum += copies;
  else g_DataMgr.pinfo.weaponry.push({ WeaponryId, Level: 1, JjLevel, ChipNum: copies - 1 });
}

const keepers: [matches: (type: number) => boolean, keep: Keeper][] = [
  [isGeneral, keepGeneral],
  [isGeneralSkin, keepGeneralSkin],
  [isLordSkin, keepLordSkin],
  [isLordSkinAward, (type, copies) => keepLordSkin(lordSkinOfAward(type), copies)],
  [isWeapon, keepWeapon],
];

/**
 * Hands a feature the items that live in its own record, such as mounts or fish: `keep` gets each entry of every
 * booking, with a count below 0 for a cost. A feature calls this once, as it loads.
 */
export function keepItems(
  matches: (type: number) => boolean,
  keep: (type: number, count: number) => void,
): void {
  keepers.push([matches, keep]);
}

/** Writes a booking into the store. The counters move last and together, so that they are announced once. */
export function credit({ gain = [], cost = [], balance = {} }: Booking): Booked {
  const booked: Booked = { gain: pairsOf(gain), newGenerals: [], change: {} };
  const { change } = booked;
  const moves = [...booked.gain, ...pairsOf(cost).map(([type, count]): AwardPair => [type, -count])];
  for (const [type, count] of moves) {
    const key = counterOf(type);
    if (key) change[key] = (change[key] ?? 0) + count;
    else keepers.find(([matches]) => matches(type))?.[1](type, count, booked);
  }
  for (const [key, value] of Object.entries(balance) as [CounterKey, number?][])
    if (value !== undefined) change[key] = value - g_DataMgr.pinfo[key];
  setPinfoBy(change);
  if (moves.some(([type]) => isGeneral(type) || isGeneralSkin(type))) G.event.emit('updatesx');
  return booked;
}
