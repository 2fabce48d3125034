/** 巨石毁灭者 shields all near and throws boulders; its stone skin is a talent of its row. */
import { skillRules } from '../../registry.ts';
import { shieldsAllies, shootNearestGeneral, stuns } from '../deeds.ts';

skillRules.define({
  1033: shieldsAllies,
  1034: { enemy: { on: { hit: shootNearestGeneral } }, onGeneral: stuns },
});
