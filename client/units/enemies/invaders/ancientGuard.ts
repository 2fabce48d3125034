/** 远古卫士 whirls its axes, and after its first death stays up for five more seconds. */
import { perUnit, skillRules } from '../../registry.ts';
import { debuffGenerals, weakens } from '../deeds.ts';
import { enemyTraits } from '../rules.ts';

const UNDYING_SECONDS = 5;

const dying = perUnit(() => ({ hasBegun: false }));

skillRules.define({ 1040: { enemy: { start: debuffGenerals }, onGeneral: weakens } });

enemyTraits.define({
  127: {
    refusesDeath(unit) {
      if (!dying(unit).hasBegun) unit.scheduleOnce(() => unit.health.die(), UNDYING_SECONDS);
      dying(unit).hasBegun = true;
      return true;
    },
  },
});
