/*
 * Joins the rows of generals, lord, enemies and tokens into the objects that the rest of the
 * program reads. The rows arrive finished from the imports, and here they are merely spread or
 * listed together.
 */
import { enemyBuffs, enemySkills } from '../enemies/skills.ts';
import { lordSkillBuffs } from '../lord/skills.ts';
import { lordSkinBuffs, lordSkinSkills } from '../lord/skinSkills.ts';
import { jbanList } from './bonds.ts';
import { generalNpc } from './cast.ts';
import { ckday, cklist, recruitPacks } from './contest.ts';
import { levelLimit, sxList } from './growth.ts';
import { catalogue, recruitingLists } from './recruit.ts';
import { generalBuffs, generalSkills, talents } from './skills.ts';
import type { SkillDocument } from './skillTypes.ts';
import { generalSkin, SkinSuit } from './skins.ts';
import { starSoulTables } from './starSouls.ts';
import { tokenTables } from './tokens.ts';
import { tokenBuffs } from './tokenSkills.ts';
import type { HeroDocument } from './types.ts';

export { equipmentLists } from './equipment.ts';
export { wjSkillStr } from './texts.ts';

/**
 * Where two spread tables share a key, the later one silently wins, and the tables named at the
 * end win over both.
 */
export const generalTables = { ...starSoulTables, ...tokenTables, catalogue, ckday, cklist, recruitPacks };

export const generalLists = { ...recruitingLists, jbanList };

export const heroDocument: HeroDocument = { generalNpc, sxList, levelLimit, generalSkin, SkinSuit };

/**
 * Lists are appended without removing duplicates, so an id used by two sources would stay in
 * twice.
 */
export const skillDocument: SkillDocument = {
  talents,
  skills: [...generalSkills, ...lordSkinSkills, ...enemySkills],
  buffList: [...generalBuffs, ...lordSkinBuffs, ...lordSkillBuffs, ...enemyBuffs, ...tokenBuffs],
};
