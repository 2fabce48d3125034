/** 黄盖: his fire pot splashes and goes on burning. */
import { skillRules } from '../../registry.ts';
import { afflicts, stacksBuff } from '../habits.ts';

skillRules.define({ 517: { area: { splash: true }, onEnemy: stacksBuff(1), hit: afflicts('fire') } });
