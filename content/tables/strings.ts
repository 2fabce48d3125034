import { zgSpeekStr } from './lord/speeches.ts';
import { guideStr } from '../texts/tutorial.ts';
import { modeRules, rules } from '../texts/rules.ts';
import { heroNameStr, wjSkillStr } from './generals/texts.ts';
import { godEquipstr } from './lord/duelSkills.ts';

/** The document "string": texts that several features show. */
export const stringDocument = {
  wjSkillStr,
  /** The pages of the rules popup. */
  rules,
  guideStr,
  modeRules,
  /** What the lord says in battle. */
  zgSpeekStr,
  heroNameStr,
  godEquipstr,
};
