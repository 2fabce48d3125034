/** The tables as the JSON documents that the client loads. */
import { json, type Recipe } from '#content/recipes';
import { documentNames, documentPath, tableNames, tablePath } from '#rules/tables';
import { documents, keyedTables } from './index.ts';

export const recipes: Recipe[] = [
  ...tableNames.map((name) =>
    json('resources', tablePath(name), () => ({ ListConfigModel: keyedTables[name] }))
  ),
  ...documentNames.map((name) => json('resources', documentPath(name), () => documents[name])),
];
