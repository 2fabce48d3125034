/** 张任: his arrow flies through the whole line. */
import { skillRules } from '../../registry.ts';
import { leavesBuff } from '../habits.ts';

skillRules.define({ 545: { shot: { flight: 'pierce' }, onEnemy: leavesBuff() } });
