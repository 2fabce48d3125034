/** 甘宁: one ball, from rank 1 two; his big skill whirls them through all near. */
import { skillRules } from '../../registry.ts';
import { areaBlow, stacksBuff } from '../habits.ts';
import { createBullet, createBulletByNum } from '../shots/launchers.ts';

skillRules.define({
  532: {
    shoot: (cast) => cast.general.trained ? createBulletByNum(cast, 2) : createBullet(cast),
    shot: { spins: true },
  },
  32: { blow: areaBlow, area: { wave: 'storm' }, onEnemy: stacksBuff() },
});
