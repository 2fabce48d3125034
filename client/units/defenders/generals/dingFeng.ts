/** 丁奉: every third snow arrow bursts and slows all near. */
import { skillRules } from '../../registry.ts';
import { afterExtras, explodingRound, leavesBuff } from '../habits.ts';

skillRules.define({
  542: { ...explodingRound(3), area: { reach: 150, wave: 'ice' }, onEnemy: afterExtras(leavesBuff()) },
});
