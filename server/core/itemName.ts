/*
 * Finds an item type's display name, with one generic name for unlisted types.
 */
import { itemTables } from '#content/tables/items/index';

const names = new Map(itemTables.tips.map(({ id, name }) => [id, name]));

export const itemName = (type: number): string => names.get(type) ?? '道具';
