/** 水镜先生: his big skill hits the whole field. His aura is part of his neighbours' stats. */
import { skillRules } from '../../registry.ts';
import { areaBlow } from '../habits.ts';

skillRules.define({ 46: { blow: areaBlow, area: { reach: 1000 } } });
