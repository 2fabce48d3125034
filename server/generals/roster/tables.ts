/*
 * Wraps the content tables in lookup functions for the growth and power formulas, so that these
 * depend on `GrowthTables` alone.
 */
import { equipmentLists } from '#content/tables/generals/equipment';
import { heroDocument, skillDocument } from '#content/tables/generals/index';
import { jbanList } from '#content/tables/generals/bonds';
import type { GrowthTables } from '#rules/generals/growth';

/**
 * The map is built once, when the table is wrapped. An unknown id gives undefined, which callers
 * must handle.
 */
function byId<Row extends { id: number }>(rows: readonly Row[]) {
  const map = new Map(rows.map((row) => [row.id, row]));
  return (id: number) => map.get(id);
}

/** The tables as the formulas in `#rules/generals` read them. */
export const tables: GrowthTables = {
  general: byId(heroDocument.generalNpc),
  statRow: byId(heroDocument.sxList),
  skill: byId(skillDocument.skills),
  buff: byId(skillDocument.buffList),
  skin: byId(heroDocument.generalSkin),
  suit: byId(heroDocument.SkinSuit),
  equip: byId(equipmentLists.wjequipArr),
  bonds: () => jbanList,
  // Shown levels start at 1, so level 1 reads entry 0.
  level: (shown) => heroDocument.levelLimit[shown - 1],
  equipLevel: byId(equipmentLists.equipUpLv),
};
