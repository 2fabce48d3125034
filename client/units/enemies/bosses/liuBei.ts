/** 刘备 talks so kindly that two generals put down their weapons. His sprint is a plain buff. */
import { skillRules } from '../../registry.ts';
import { secondsOf, strikeGenerals, weakens } from '../deeds.ts';

skillRules.define({
  5006: {
    enemy: { start: strikeGenerals },
    area: { cap: 2 },
    onGeneral(general, buffs) {
      weakens(general, buffs);
      general.setJiaoxie(secondsOf(buffs));
    },
  },
});
