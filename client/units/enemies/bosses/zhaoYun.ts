/** 赵云 sweeps the generals near him. His charge is a plain buff. */
import { skillRules } from '../../registry.ts';
import { strikeGenerals, weakens } from '../deeds.ts';

skillRules.define({ 5012: { enemy: { start: strikeGenerals }, onGeneral: weakens } });
