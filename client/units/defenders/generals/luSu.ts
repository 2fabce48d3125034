/** 鲁肃: his rice hurts every beak near. */
import { skillRules } from '../../registry.ts';
import { areaBlow } from '../habits.ts';

skillRules.define({ 515: { blow: areaBlow } });
