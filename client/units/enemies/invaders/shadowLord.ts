/** 暗影领主 throws three blades, shrieks, and leaves a double that stands still and taunts. */
import { raisedDistance } from '../../geometry.ts';
import { skillRules } from '../../registry.ts';
import { shootGenerals, strikeGenerals, weakens } from '../deeds.ts';
import type { EnemyUnit } from '../EnemyUnit.ts';
import { enemyTraits } from '../rules.ts';
import { summonHelpers } from './summonHelpers.ts';

const TAUNT_REACH = 150;
/** A little longer than the second between two taunts. */
const TAUNT_SECONDS = 1.1;

skillRules.define({
  1058: { enemy: { on: { hit: shootGenerals(3) } }, onGeneral: weakens },
  1059: { enemy: { start: summonHelpers } },
  1060: { enemy: { on: { hit: strikeGenerals } }, onGeneral: weakens },
});

function setUpDataCf(double: EnemyUnit): void {
  if (double._curHP === 0) return;
  for (const general of double.field._szwjArr) {
    if (raisedDistance(double.node, general.node) <= TAUNT_REACH) general.setChaoFeng(double, TAUNT_SECONDS);
  }
}

enemyTraits.define({
  498: {
    enters(double) {
      setUpDataCf(double);
      double.schedule(() => setUpDataCf(double), 1);
    },
  },
});
