/** The names and forms under which configuration ships. The build, the client and the server all go by them. */

const keyedById = [
  'zonename',
  'operationA',
  'Mission',
  'cjtasklist',
  'formula',
  'ssskin',
  'exchanges',
  'weaponry',
  'xsTask',
  'rewarddA',
  'rewarddB',
  'rewarddC',
  'overlord',
  'encourage',
  'xhunlock',
  'davids',
  'addclock',
  'mxGiftPack',
  'tips',
  'Blindbox',
  'unionlv',
  'catalogue',
  'mount',
  'mountup',
  'lassohorse',
  'racetrack',
  'lassorope',
  'lmskill',
  'lmlv',
  'unionstore',
  'unionboss',
  'unionking',
  'MountLB',
  'mctask',
  'msstore',
  'hhequip',
  'hhjihun',
  'hhspecies',
  'lylb',
  'tslb',
  'wdlb',
  'elqs',
  'bslz',
  'jzmb',
  'today',
  'integral',
  'title',
  'kfshop',
  'kfdaily',
  'kfrankin',
  'spshop',
  'overall',
  'flop',
  'operaPacks',
  'ckday',
  'cklist',
  'recruitPacks',
  'gdactivity',
  'longActivity',
  'yjJourney',
  'gameCircle',
  'yjMonopoly',
  'Item',
  'mountAdv',
  'token',
  'dragonTreasure',
  'nameGroup',
  'customizePacks',
  'treasury',
  'wxTray',
  'uncharted',
] as const;

const otherKeys = {
  chest: ['type', 'id'],
  sevendays: ['type', 'id'],
  activityTask: ['type', 'id'],
  activityList: ['type', 'id'],
  activityPacks: ['type', 'id'],
  exchangeMall: ['exchangeType', 'id'],
  xhstore: ['propType'],
  zqstore: ['propType'],
  zqskill: ['uid'],
  Refinement: ['skillId'],
  enumeration: ['enumeration'],
} as const;

export type TableKeys = Record<(typeof keyedById)[number], readonly ['id']> & typeof otherKeys;
export type TableName = keyof TableKeys;

/** The key columns of every keyed table. */
export const tableKeys = {
  ...Object.fromEntries(keyedById.map((name) => [name, ['id']])),
  ...otherKeys,
} as TableKeys;

export const tableNames = Object.keys(tableKeys) as TableName[];

/** The endings of the ten documents of a fund, from tier 1 to tier 10. */
export const fundTiers = ['A', 'B', 'C', 'D', 'E', 'F', 'G', 'H', 'I', 'J'] as const;
export const fundKinds = ['fund', 'cutter', 'strengthen'] as const;
export type FundKind = (typeof fundKinds)[number];
export type FundDocumentName = `${FundKind}${(typeof fundTiers)[number]}`;

/** The documents of the reward road, from section 1 to section 8. */
export const treasureDocumentNames = [
  'Treasure',
  'TreasureA',
  'TreasureB',
  'TreasureC',
  'TreasureD',
  'TreasureE',
  'TreasureF',
  'TreasureG',
] as const;

const fundDocumentNames = fundKinds.flatMap((kind) =>
  fundTiers.map((tier): FundDocumentName => `${kind}${tier}`)
);

/** The game documents, in the order in which they are asked for. */
export const documentNames = [
  'string',
  'hero',
  'monster',
  'skill',
  'tabel',
  'lord',
  'shopping',
  'equip',
  'equipLeve',
  'pkaward',
  'skinlv',
  'grading',
  'save',
  ...treasureDocumentNames,
  'Task',
  'accumulate',
  ...fundDocumentNames,
  'period',
  'novice',
  'uiActivity',
  'BOSSreward',
  'relic',
  'wing',
  'angling',
] as const;
export type DocumentName = (typeof documentNames)[number];

/** The file of a keyed table, and of a document that holds one list. */
export interface RowList<Row> {
  ListConfigModel: Row[];
}

/** Paths in the bundle "resources". */
export const tablePath = (name: TableName): string => `samejson/${name}`;
export const documentPath = (name: DocumentName): string => `textrue/gjson/${name}`;

/** Rows by key. A number and its text are the same key, and whole-number keys are walked in rising order. */
export type Keyed<Row> = Record<string, Row>;

/** Of two rows with the same key, the later one stays. */
export function keyBy<Row>(rows: readonly Row[], column: keyof Row): Keyed<Row> {
  const map: Keyed<Row> = {};
  for (const row of rows) map[row[column] as string] = row;
  return map;
}

/** Maps rows by one key column, or by two into a map of maps. Any other number of columns gives an empty map. */
export function getMapData<Row extends { id: number }>(rows: readonly Row[]): Keyed<Row>;
export function getMapData<Row>(rows: readonly Row[], keys: readonly [keyof Row]): Keyed<Row>;
export function getMapData<Row>(
  rows: readonly Row[],
  keys: readonly [keyof Row, keyof Row],
): Keyed<Keyed<Row>>;
export function getMapData<Row>(rows: readonly Row[], keys: readonly (keyof Row)[]): Keyed<unknown>;
export function getMapData<Row>(
  rows: readonly Row[],
  keys: readonly (keyof Row)[] = ['id' as keyof Row],
): Keyed<unknown> {
  if (keys.length === 1) return keyBy(rows, keys[0]);
  const groups: Keyed<Keyed<unknown>> = {};
  if (keys.length === 2) {
    for (const row of rows) (groups[row[keys[0]] as string] ??= {})[row[keys[1]] as string] = row;
  }
  return groups;
}
