import type { DocumentName, TableName } from '#rules/tables';
import { allianceTables } from './alliance.ts';
import { formula } from './battle/formula.ts';
import { fbTerrain } from './battle/terrains.ts';
import { monsterDocument } from './enemies/index.ts';
import { equipmentLists } from './generals/equipment.ts';
import { eventLists, eventTables } from './events.ts';
import { floorLists, floorTables } from './modes/floors.ts';
import { heroDocument, jbanList, skillDocument } from './generals/index.ts';
import { itemTables } from './items/index.ts';
import { lordDocument, lordTables } from './lord/index.ts';
import { skinUpExpend } from './lord/skins.ts';
import { heroEquip, weaponLevels } from './lord/weapons.ts';
import { wingDocument } from './lord/wings.ts';
import { manorDocuments } from './manor.ts';
import { fbleve, modeDocuments, modeLists, modeTables } from './modes.ts';
import { platformTables } from './platform.ts';
import { pvpDocuments, pvpLists, pvpTables } from './pvp.ts';
import { ranchTables } from './lord/ranch.ts';
import { recruitingLists, recruitingTables } from './generals/recruit.ts';
import { rowList } from './rows.ts';
import { sanguoTables } from './alliance/campWar.ts';
import { marketLists, shopDocuments, shopTables } from './shop.ts';
import { starSoulTables } from './generals/starSouls.ts';
import { stringDocument } from './strings.ts';
import { taskDocuments, taskTables } from './shop/tasks.ts';
import { tokenTables } from './generals/tokens.ts';
import { welfareDocuments, welfareLists, welfareTables } from './welfare.ts';

/** The rows of every keyed table. */
export const keyedTables = {
  ...allianceTables,
  ...eventTables,
  ...floorTables,
  ...itemTables,
  ...lordTables,
  ...modeTables,
  ...platformTables,
  ...pvpTables,
  ...ranchTables,
  ...recruitingTables,
  ...sanguoTables,
  ...shopTables,
  ...starSoulTables,
  ...taskTables,
  ...tokenTables,
  ...welfareTables,
  formula,
} satisfies Record<TableName, object[]>;

/** The members of every game document. */
export const documents = {
  ...manorDocuments,
  ...modeDocuments,
  ...pvpDocuments,
  ...shopDocuments,
  ...taskDocuments,
  ...welfareDocuments,
  equip: { ...equipmentLists, heroEquip, ...weaponLevels },
  equipLeve: { fbleve, fbTerrain },
  hero: heroDocument,
  lord: lordDocument,
  monster: monsterDocument,
  save: rowList<{ id: number }>(),
  skill: skillDocument,
  skinlv: { skinUpExpend },
  string: stringDocument,
  /** Lists of many rooms. */
  tabel: {
    ...eventLists,
    ...floorLists,
    ...marketLists,
    ...modeLists,
    ...pvpLists,
    ...recruitingLists,
    ...welfareLists,
    jbanList,
  },
  wing: wingDocument,
} satisfies Record<DocumentName, object>;

export type KeyedTables = typeof keyedTables;
export type Documents = typeof documents;

/** The row of a keyed table: `RowOf<'mount'>`. */
export type RowOf<Name extends TableName> = KeyedTables[Name][number];
