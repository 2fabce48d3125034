/** 文丑: every fourth cut, and his big skill, hit all near. */
import { skillRules } from '../../registry.ts';
import { areaBlow, everyFourthBlow, grandSweep } from '../habits.ts';

skillRules.define({
  549: { blow: everyFourthBlow(grandSweep), area: { wave: 'fire' } },
  49: { blow: areaBlow, area: { wave: 'fire' } },
});
