/** 孙坚: every fourth cut sends out ice; his big skill freezes the ground. */
import { skillRules } from '../../registry.ts';
import { areaBlow, everyFourthBlow, grandSweep, sethitEff, sweepAround } from '../habits.ts';

const COLD_FURY = 15501;

skillRules.define({
  555: {
    blow: everyFourthBlow((cast) => {
      cast.general.addBuff(COLD_FURY);
      grandSweep(cast, true);
    }),
    area: { wave: 'ice' },
  },
  55: {
    start(cast) {
      sethitEff(cast.general, cast.general._curHero.Skill[0]);
      sweepAround(cast, true);
    },
    blow: areaBlow,
    area: { widen: 1.2, wave: 'ice' },
  },
});
