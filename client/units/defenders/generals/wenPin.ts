/** 文聘: his bolt cracks armour. */
import { skillRules } from '../../registry.ts';
import { leavesBuff } from '../habits.ts';

skillRules.define({ 521: { onEnemy: leavesBuff() } });
