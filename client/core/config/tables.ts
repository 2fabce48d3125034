/** The form that the keyed tables take in `G.gc`. */
import type { RowOf } from '#content/tables/index';
import {
  getMapData,
  type Keyed,
  type RowList,
  type TableKeys,
  tableKeys,
  type TableName,
} from '#rules/tables';
import { ResourceMgr } from '../ResourceMgr.ts';

export type Mapped<Name extends TableName> = TableKeys[Name] extends readonly [string, string]
  ? Keyed<Keyed<RowOf<Name>>>
  : Keyed<RowOf<Name>>;

/** The keys of the items that the bag shows, by kind. */
function bagItemList(items: Mapped<'Item'>): Record<number, string[] | undefined> {
  const kinds: Record<number, string[] | undefined> = {};
  for (const [key, item] of Object.entries(items))
    if (item.isbag === 1) (kinds[item.ItemType] ??= []).push(key);
  return kinds;
}

export interface MappedTables extends Omit<{ [Name in TableName]: Mapped<Name> }, 'overlord' | 'encourage'> {
  overlord: RowOf<'overlord'>['reward'];
  encourage: RowOf<'encourage'>;
  bagItemList: ReturnType<typeof bagItemList>;
}

const fixUps: { [Name in TableName]?: (table: Mapped<Name>) => Partial<MappedTables> } = {
  overlord: (table) => ({ overlord: table[1].reward }),
  encourage: (table) => ({ encourage: table[1] }),
  Item: (Item) => ({ Item, bagItemList: bagItemList(Item) }),
};

/** What a mapped table adds to `G.gc`. */
export function entriesOfTable<Name extends TableName>(name: Name, table: Mapped<Name>): object {
  return fixUps[name]?.(table) ?? { [name]: table };
}

function mapTable<Name extends TableName>(name: Name, file: unknown): Mapped<Name> {
  return getMapData((file as RowList<Keyed<unknown>>).ListConfigModel, [...tableKeys[name]]) as Mapped<Name>;
}

const isTable = (name: string): name is TableName => Object.hasOwn(tableKeys, name);

/** Loads a JSON file of "resources": a keyed table arrives mapped, any other file whole. */
export function loadJson<Name extends TableName>(
  name: Name,
  path: string,
  done: (table: Mapped<Name>) => void,
): void;
export function loadJson(name: string, path: string, done: (document: unknown) => void): void;
export function loadJson(name: string, path: string, done: (result: never) => void): void {
  ResourceMgr.loadRes(path, 'json', (file) => done((isTable(name) ? mapTable(name, file) : file) as never));
}
