/** 恶龙火鸡 breathes fire like 辣子鸡 and spits three fireballs. Big skills and the lord's do less to it. */
import { HitFlag } from '../../records.ts';
import { skillRules } from '../../registry.ts';
import { isBigSkill } from '../bonuses.ts';
import { shootGenerals, stuns } from '../deeds.ts';
import { enemyTraits } from '../rules.ts';

skillRules.define({ 1041: { enemy: { on: { shoot3: shootGenerals(3) } }, onGeneral: stuns } });

enemyTraits.define({
  128: {
    defends(_, hit) {
      if (hit.flag === HitFlag.lord || isBigSkill(hit)) hit.damage = Math.floor(hit.damage * 80 / 100);
    },
  },
});
