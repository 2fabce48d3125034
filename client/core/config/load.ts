/** The loading scene asks for every name of `documentNames` and `tableNames`, and counts the answers. */
import type { Documents } from '#content/tables/index';
import {
  type DocumentName,
  documentPath,
  fundKinds,
  fundTiers,
  getMapData,
  type RowList,
  type TableName,
  tablePath,
  treasureDocumentNames,
} from '#rules/tables';
import { G } from '../G.ts';
import { ResourceMgr } from '../ResourceMgr.ts';
import { hooks } from '../services.ts';
import { initSaveGeneralData } from '../store/generals.ts';
import { configFiling, managerFiling } from './documents.ts';
import { entriesOfTable, loadJson, type Mapped } from './tables.ts';
import { vv } from '../vv.ts';

/** Documents that are filed as one entry of a member of the game manager. */
const placesInSeries = new Map<string, [series: 'Treasure' | (typeof fundKinds)[number], entry: number]>();
treasureDocumentNames.forEach((name, index) => placesInSeries.set(name, ['Treasure', index + 1]));
for (const kind of fundKinds)
  fundTiers.forEach((tier, index) => placesInSeries.set(kind + tier, [kind, index + 1]));

export function fileDocument<Name extends DocumentName>(name: Name, file: Documents[Name]): void {
  Object.assign(vv.gameMgr, managerFiling[name]?.(file));
  Object.assign(G.gc, configFiling[name]?.(file));
  const place = placesInSeries.get(name);
  if (place) {
    const [series, entry] = place;
    const rows = (file as RowList<{ id: number }>).ListConfigModel;
    Object.assign(vv.gameMgr, { [series]: { ...vv.gameMgr[series], [entry]: getMapData(rows) } });
  }
  if (name === 'hero') initSaveGeneralData(vv.gameMgr.generalList);
  hooks.emit('documentFiled', name);
}

function fileTable<Name extends TableName>(name: Name, table: Mapped<Name>): void {
  Object.assign(G.gc, entriesOfTable(name, table));
}

/** Loads a game document and files its members in `vv.gameMgr` and `G.gc`. */
export function loadDocument<Name extends DocumentName>(name: Name, done?: () => void): void {
  ResourceMgr.loadRes(documentPath(name), 'json', (file) => {
    fileDocument(name, file as Documents[Name]);
    done?.();
  });
}

/** Loads a keyed table into `G.gc`. */
export function loadTable(name: TableName, done?: () => void): void {
  loadJson(name, tablePath(name), (table) => {
    fileTable(name, table);
    done?.();
  });
}
