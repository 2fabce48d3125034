/** 赵云: nine spear shadows fan out; his big skill hits all near again and again. */
import { skillRules } from '../../registry.ts';
import { setAttackBuff } from '../attackCycle.ts';
import { areaBlow } from '../habits.ts';
import { createBulletByAngle } from '../shots/launchers.ts';

skillRules.define({
  510: {
    shoot(cast) {
      setAttackBuff(cast);
      createBulletByAngle(cast, 9, 40);
    },
  },
  10: { blow: areaBlow, repeat: areaBlow, area: { wave: 'ice' } },
});
