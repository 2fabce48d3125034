/** 吕蒙: from rank 1, one thrust in four is a wave. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { strike } from '../attackCycle.ts';
import { leavesBuff, sethitEff, sweepAround } from '../habits.ts';

skillRules.define({
  534: {
    blow(cast, target) {
      if (!cast.general.trained || !rollsBelow(25)) return strike(cast, target);
      sethitEff(cast.general, cast.skill.id, 'a1');
      sweepAround(cast);
    },
    area: { wave: 'ice' },
    onEnemy: leavesBuff(),
  },
});
