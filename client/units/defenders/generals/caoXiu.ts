/** 曹休: his arrow poisons. */
import { skillRules } from '../../registry.ts';
import { poisons } from '../habits.ts';

skillRules.define({ 543: poisons });
