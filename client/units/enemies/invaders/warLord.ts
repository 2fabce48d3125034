/** 战争领主 stamps, throws a spear and blows the war horn. */
import { skillRules } from '../../registry.ts';
import { shootNearestGeneral, strikeGenerals, stuns, takeBuffs, weakens } from '../deeds.ts';

skillRules.define({
  1051: { enemy: { on: { hit: strikeGenerals } }, onGeneral: stuns },
  1052: { enemy: { on: { shoot: shootNearestGeneral } }, onGeneral: weakens },
  1053: {
    enemy: {
      start(cast) {
        takeBuffs(cast);
        strikeGenerals(cast);
      },
    },
    onGeneral: weakens,
  },
});
