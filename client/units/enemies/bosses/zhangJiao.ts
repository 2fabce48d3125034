/** 张角's five bolts stun the generals near him. */
import { skillRules } from '../../registry.ts';
import { strikeGenerals, stuns } from '../deeds.ts';

skillRules.define({ 5001: { enemy: { on: { hit: strikeGenerals } }, onGeneral: stuns } });
