/** 左慈: every fourth ball bursts, a bolt seeks the weakest chicken, and his drums clap five times. */
import { skillEffectPath, startPulses } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import type { Enemy } from '../../unit.ts';
import type { Genneral } from '../genneral.ts';
import { afterExtras, explodingRound, leavesBuff, sweepAround } from '../habits.ts';
import { generalRules } from '../moments.ts';
import { isAlive, livingWithin } from '../targets.ts';

const CHARGED = 15602;
const BOLT = 5601;

/**
 * Strikes the living chicken with the least health, and everyone living within 100 of it. With
 * none alive, no bolt falls.
 */
function setzuociLD(general: Genneral): void {
  let weakest: Enemy | undefined;
  for (const enemy of general.field._monsterArr) {
    // Starting from Infinity lets the first living one in, and the strict comparison keeps the
    // earlier of two equals: of 300, 200 and 200 the second is taken.
    if (isAlive(enemy) && enemy._curHP < (weakest?._curHP ?? Infinity)) weakest = enemy;
  }
  if (!weakest) return;
  weakest.showLDEffect(BOLT, weakest.isBigBoss ? 'animation' : 'skill', general._wjSkinId);
  for (const enemy of livingWithin(general.field, weakest.node, 100)) enemy.byAttack(general, BOLT);
}

skillRules.define({
  556: {
    ...explodingRound(4, (general) => general.buffs.addOnce(CHARGED)),
    area: { reach: 100, showsExtras: true },
    onEnemy: afterExtras(leavesBuff()),
    hit: { skinned: true },
  },
  56: {
    start(cast) {
      const { general } = cast;
      const path = skillEffectPath(cast.skill.effectID);
      // The sweeps hang on the pulses of the effect, so a skill row without an effect path deals
      // no damage here.
      if (path) startPulses(general.nodes.effect, general, path, general._wjSkinId, () => sweepAround(cast));
    },
    area: { wave: 'storm' },
  },
});

// The bolt needs no cast of the big skill: it is registered as an automatic action with an
// interval of 5.
generalRules.define({ 56: { stunSpacing: 0, automatic: { every: 5, fire: setzuociLD } } });
