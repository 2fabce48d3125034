/** 典韦 throws a halberd at the nearest fence. His rage is a plain buff. */
import { skillRules } from '../../registry.ts';
import { shootNearestFence } from '../deeds.ts';

skillRules.define({ 5028: { enemy: { on: { shoot: shootNearestFence } } } });
