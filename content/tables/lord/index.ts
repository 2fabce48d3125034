/** Hands the tables of this group to the files in which they ship. */
import { assistboost, assistRestrict } from './assists.ts';
import { attributeNames } from './attributes.ts';
import { wxTray } from './elements.ts';
import { lordLevels, mylord } from './levels.ts';
import { mountTables } from './mounts.ts';
import { nameGroup } from './names.ts';
import { ranchTables } from './ranch.ts';
import { zgSkill, zgSSXList } from './skills.ts';
import { lordSkins, skinUpExpend } from './skins.ts';
import { zgsuit } from './suits.ts';
import { title } from './titles.ts';
import { heroEquip, weaponLevels, weaponry, zgEquipList } from './weapons.ts';
import { wingDocument } from './wings.ts';

/**
 * The keys are the table names that `RowOf` takes, so renaming a shorthand constant renames its
 * table too.
 */
export const lordTables = {
  ...mountTables,
  ...ranchTables,
  nameGroup,
  weaponry,
  title,
  wxTray,
  enumeration: attributeNames,
};

/**
 * Spread after the equipment lists into the `equip` document, where a shared key would take the
 * value from here.
 */
export const weaponLists = { heroEquip, ...weaponLevels };

/**
 * The outer keys are document names, the inner ones the lists within. `zgList` and `skinList`
 * differ from their constants, so look them up by key.
 */
export const lordDocuments = {
  lord: {
    zgList: lordLevels,
    zgSkill,
    zgSSXList,
    skinList: lordSkins,
    zgEquipList,
    mylord,
    zgsuit,
    assistboost,
    assistRestrict,
  },
  skinlv: { skinUpExpend },
  wing: wingDocument,
};
