/*
 * Merges the feature groups' exports into one object of keyed tables and one of documents. The
 * groups are spread in turn, so if two share a key, the later one silently replaces the earlier.
 * The `satisfies` clauses make the compiler report a table or document name that no group
 * supplies, and the types below are derived from the merged values.
 */
import type { DocumentName, TableName } from '#rules/tables';
import { allianceTables } from './alliance/index.ts';
import { formula } from './battle/formula.ts';
import { monsterDocument } from './enemies/index.ts';
import { eventDocuments, eventLists, eventTables } from './events/index.ts';
import {
  equipmentLists,
  generalLists,
  generalTables,
  heroDocument,
  skillDocument,
} from './generals/index.ts';
import { itemTables } from './items/index.ts';
import { lordDocuments, lordTables, weaponLists } from './lord/index.ts';
import { modeDocuments, modeLists, modeTables } from './modes/index.ts';
import { platformTables } from './platform.ts';
import { pvpDocuments, pvpLists, pvpTables } from './pvp/index.ts';
import { rowList } from './rows.ts';
import { shopDocuments, shopLists, shopTables } from './shop/index.ts';
import { stringDocument } from './strings.ts';

/** The rows of every keyed table. */
export const keyedTables = {
  ...allianceTables,
  ...eventTables,
  ...generalTables,
  ...itemTables,
  ...lordTables,
  ...modeTables,
  ...platformTables,
  ...pvpTables,
  ...shopTables,
  formula,
} satisfies Record<TableName, object[]>;

/** The members of every game document. */
export const documents = {
  ...eventDocuments,
  ...lordDocuments,
  ...modeDocuments,
  ...pvpDocuments,
  ...shopDocuments,
  equip: { ...equipmentLists, ...weaponLists },
  hero: heroDocument,
  monster: monsterDocument,
  save: rowList<{ id: number }>(),
  skill: skillDocument,
  string: stringDocument,
  /** Lists of many features. */
  tabel: { ...eventLists, ...generalLists, ...modeLists, ...pvpLists, ...shopLists },
} satisfies Record<DocumentName, object>;

/**
 * Taken from the value, since `satisfies` checks without widening. Annotating the constant instead
 * would reduce the rows to plain objects, and `RowOf` would lose their columns.
 */
export type KeyedTables = typeof keyedTables;
export type Documents = typeof documents;

/** The row of a keyed table: `RowOf<'mount'>`. */
export type RowOf<Name extends TableName> = KeyedTables[Name][number];
