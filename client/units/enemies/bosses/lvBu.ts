/** Little holds 吕布 while his dome stands, and his stare weakens. */
import { skillRules } from '../../registry.ts';
import { strikeGenerals, weakens } from '../deeds.ts';
import { showSkillEffect } from './bossEffects.ts';

skillRules.define({
  5014: { enemy: { start: showSkillEffect } },
  5015: { enemy: { start: strikeGenerals }, onGeneral: weakens },
});
