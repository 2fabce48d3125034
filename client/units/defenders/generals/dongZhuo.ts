/** 董卓: his jar hits all near and leaves some weak. */
import { skillRules } from '../../registry.ts';
import { areaBlow, byChance, stacksBuff } from '../habits.ts';

skillRules.define({ 505: { blow: areaBlow, onEnemy: byChance(stacksBuff()) } });
