/*
 * Makes one JSON recipe for each legal document, under the document's own key.
 */
import { json, type Recipe } from '../recipes.ts';
import { legalDocuments } from './legal.ts';

export const recipes: Recipe[] = Object.entries(legalDocuments).map(([name, document]) =>
  json('resources', name, () => document)
);
