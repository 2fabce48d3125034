import { enemyBuffs, enemySkills } from '../enemies/skills.ts';
import { lordSkillBuffs } from '../lord/skills.ts';
import { lordSkinBuffs, lordSkinSkills } from '../lord/skinSkills.ts';
import { generalNpc } from './cast.ts';
import { levelLimit, sxList } from './growth.ts';
import { generalBuffs, generalSkills, talents } from './skills.ts';
import type { SkillDocument } from './skillTypes.ts';
import { generalSkin, SkinSuit } from './skins.ts';
import type { HeroDocument } from './types.ts';

export { jbanList } from './bonds.ts';
export { wjSkillStr } from './texts.ts';

export const heroDocument: HeroDocument = { generalNpc, sxList, levelLimit, generalSkin, SkinSuit };

export const skillDocument: SkillDocument = {
  talents,
  skills: [...generalSkills, ...lordSkinSkills, ...enemySkills],
  buffList: [...generalBuffs, ...lordSkinBuffs, ...lordSkillBuffs, ...enemyBuffs],
};
