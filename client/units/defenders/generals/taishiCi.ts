/** 太史慈: five arrows, now and then five more, that grind armour down. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { grindsArmour } from '../habits.ts';
import { createBulletByNum } from '../shots/launchers.ts';

skillRules.define({
  533: {
    ...grindsArmour,
    shoot(cast) {
      createBulletByNum(cast, 5);
      if (rollsBelow(10)) cast.general.scheduleOnce(() => createBulletByNum(cast, 5), 0.1);
    },
  },
});
