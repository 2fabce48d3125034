import { counterOf, generalType, isGeneral, isToken } from '#rules/items';
import { generalNpc } from '../generals/cast.ts';
import {
  fish,
  generals,
  generalSkins,
  mounts,
  skins,
  starSouls,
  tokens,
  weapons,
  wings,
} from './collections.ts';
import { props } from './props.ts';
import type { Description, ItemRow, TipRow } from './types.ts';

export type { ItemRow, TipRow };

const festivalPacks = [1001, 1002, 1003];

/** Counters that only fill a bar, and so don't lie in the bag. */
const progressCounters = [6, 14, 44, 48, 2010, 2028, 2029, 2037];

/** The jump behind the bag's "use" button. */
const uses: Record<number, number> = {
  3: 10201,
  4: 10201,
  7: 10101,
  10: 10301,
  13: 10602,
  20: 20006,
  21: 20006,
  22: 20006,
  23: 20007,
  24: 20007,
  25: 20007,
  32: 20005,
  34: 20004,
  36: 20004,
  39: 20008,
  41: 20009,
};

const nameColours = ['d8d8d8', '44fd48', '25e0fc', 'fd44e9', 'ffb400', 'ff4d4d', 'ffe680'];

function itemRow([id, Name, quality, Introduce]: Description): ItemRow {
  const sName = counterOf(id) ?? '';
  const isPack = festivalPacks.includes(id);
  return {
    id,
    Name,
    quality,
    ItemType: isPack ? 4 : isGeneral(id) ? 2 : 1,
    isbag: sName && !progressCounters.includes(id) ? 1 : 0,
    sName,
    isopen: isPack ? 1 : 0,
    useAdd: uses[id] ?? '',
    StackMax: 999_999_999,
    Introduce,
  };
}

function tipRow([id, name, quality, describe]: Description): TipRow {
  return {
    id,
    name,
    describe,
    icon: `${isToken(id) ? 'tokenPz' : 'zb'}_${quality}`,
    wordsize: nameColours[quality - 1],
  };
}

const only = (types: number[], all: Description[]) => all.filter(([type]) => types.includes(type));

const common = [...props, ...tokens, ...fish, ...generalSkins, ...weapons, ...wings, ...mounts];

// A few types stand twice in the shipped tables, where the later row counts. Generals but one, and two of the
// lord's skins, have no tooltip.
const Item = [...only([4001], fish), ...common, ...skins, ...generals].map(itemRow);

const tips = [
  ...only([30, 31, 32, 105], [...props, ...generals]),
  ...common,
  ...skins.filter(([type]) => type !== 501 && type !== 602),
  ...only([105], generals),
  ...starSouls,
].map(tipRow);

export const itemTables = { Item, tips };

const names = new Map([
  ...generalNpc.map(({ id, name }) => [generalType(id), name] as const),
  ...itemTables.tips.map(({ id, name }) => [id, name] as const),
]);

export const itemName = (type: number): string => names.get(type) ?? '道具';
