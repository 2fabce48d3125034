/** 黄月英: her bolts burst, and from rank 1 sometimes come in threes. */
import { skillRules } from '../../registry.ts';
import { leavesBuff, luckySpread } from '../habits.ts';

skillRules.define({ 530: { shoot: luckySpread(3), area: { splash: 100 }, onEnemy: leavesBuff(1) } });
