/** 曹彰's arrows lock three generals in cages. His run is a plain buff. */
import { skillRules } from '../../registry.ts';
import { secondsOf, shootGenerals, weakens } from '../deeds.ts';

skillRules.define({
  5019: {
    enemy: { on: { shoot3: shootGenerals(3) } },
    onGeneral(general, buffs) {
      weakens(general, buffs);
      general.lock(secondsOf(buffs));
    },
  },
});
