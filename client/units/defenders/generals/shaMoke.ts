/** 沙摩柯: his thorn poisons. */
import { skillRules } from '../../registry.ts';
import { poisons } from '../habits.ts';

skillRules.define({ 529: poisons });
