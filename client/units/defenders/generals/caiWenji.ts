/** 蔡文姬: her note jumps through three hits. */
import { skillRules } from '../../registry.ts';
import { chain } from '../habits.ts';

skillRules.define({ 518: { shot: { ...chain(3), upright: true } } });
