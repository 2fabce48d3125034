/** 孙策: every fourth thrust is a cold wave; his big skill draws on his countrymen. */
import { skillRules } from '../../registry.ts';
import { buffRow, buffsAt, levelStep } from '../../rows.ts';
import { afterExtras, everyFourthBlow, grandSweep, leavesBuff } from '../habits.ts';

const RISING_TIDE = 10441;
const KEEN_EYE = 10443;
const MOST_COUNTRYMEN = 5;

skillRules.define({
  544: {
    blow: everyFourthBlow((cast) => {
      if (cast.general.trained) cast.general.buffs.addOnce(KEEN_EYE);
      cast.general.addBuff(RISING_TIDE);
      grandSweep(cast, true);
    }),
    area: { wave: 'ice' },
    onEnemy: afterExtras((target, buffs, skill, source) => {
      leavesBuff()(target, buffs, skill, source);
      const chill = buffRow(buffs[0]);
      if (chill) target.chill(chill);
    }),
  },
  44: {
    start({ general, skill }) {
      const { nation } = general._curHero;
      const countrymen = general.field._szwjArr.filter((ally) => ally._curHero.nation === nation).length;
      const share = buffRow(buffsAt(skill.fjbuffid, levelStep(skill, general._sLevel))[0])?.value ?? 0;
      const gain = general.baseAttack * share * Math.min(countrymen, MOST_COUNTRYMEN) / 100;
      // Stats that are computed anew meanwhile never had the gain, so it is taken off these very ones.
      const stats = general._heroSxData;
      stats.attack += gain;
      general.scheduleOnce(() => stats.attack -= gain, 5);
    },
  },
});
