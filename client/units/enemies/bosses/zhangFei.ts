/** 张飞 has an iron skin, and his roar stuns. */
import { skillRules } from '../../registry.ts';
import { innate, strikeGenerals, stuns } from '../deeds.ts';

skillRules.define({
  5010: { enemy: { start: strikeGenerals }, onGeneral: stuns },
  5011: innate,
});
