/** 董卓's drunken blows weaken the generals near him. */
import { skillRules } from '../../registry.ts';
import { strikeGenerals, weakens } from '../deeds.ts';

skillRules.define({ 5002: { enemy: { on: { hit: strikeGenerals } }, onGeneral: weakens } });
