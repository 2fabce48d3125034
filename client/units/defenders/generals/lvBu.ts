/** 吕布: every third blade bursts, a critical hit makes him stronger, and his spin throws all up. */
import { skillRules } from '../../registry.ts';
import { areaBlow, explodingRound, risesOnCritical, sparingBigBosses, stacksBuff } from '../habits.ts';

skillRules.define({
  507: {
    ...explodingRound(3),
    area: { reach: 150, wave: 'blood' },
    hit: {
      skinned: true,
      // The skill's buff is what a critical hit earns, so the hit itself must do without it.
      afterFormula(hit) {
        const { target, attacker, skill, followUp } = hit;
        if (target.isBigBoss) return;
        const plain = { ...skill, buffid: 0 };
        hit.result = target.field.getAttackNum(attacker._heroSxData, target._heroSxData, plain, followUp);
      },
      afterNumber: risesOnCritical,
    },
  },
  7: {
    blow: areaBlow,
    area: { wave: 'blood' },
    onEnemy: sparingBigBosses(stacksBuff()),
    hit: { knocksUp: true },
  },
});
