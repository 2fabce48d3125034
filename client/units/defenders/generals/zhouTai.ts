/** 周泰: his anchor may throw up or stun all near; his big skill slams three times. */
import { chance } from '#engine';
import { perUnit, skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { buffRow, levelBuffs, skillRow } from '../../rows.ts';
import { grandSweep, sethitEff } from '../habits.ts';
import { generalRules } from '../moments.ts';

const QUAKE = 19;
const LAST_SLAM = 3;

/** From the first lucky roll on, all his blows stun small chickens. */
const tempers = perUnit(() => ({ _colonyXy: false }));

skillRules.define({
  519: {
    start({ general, buff }) {
      general._glvJF = chance.percent(buff?.glv ?? 0);
    },
    blow({ general, skill }) {
      const temper = tempers(general);
      if (general.trained && rollsBelow(20)) temper._colonyXy = true;
      sethitEff(general, skill.id);
      general.field.checkAttack(general, skill.id, { groupStun: temper._colonyXy });
    },
    hit: { groupStun: 0.5 },
  },
  [QUAKE]: {
    start({ general }) {
      general._jfCount = 0;
    },
    area: { slams: true, wave: 'earth' },
    blow(cast) {
      cast.general._jfCount++;
      grandSweep(cast);
    },
    hit: {
      landed(target, { general, _heroSxData }) {
        const skill = skillRow(QUAKE);
        if (!skill || general?._jfCount !== LAST_SLAM) return;
        target.showXY(buffRow(levelBuffs(skill, _heroSxData._sLevel)[0])?.time ?? 0);
      },
    },
  },
});

generalRules.define({ 19: { stunSpacing: 0 } });
