/** 张郃: about one arrow in ten explodes; from rank 1 he sometimes shoots two. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { luckySpread } from '../habits.ts';

skillRules.define({
  541: {
    shoot: luckySpread(2),
    shot: {
      arrive(shot, target) {
        if (!rollsBelow(10)) return shot.hit(target);
        target.sethitEff(shot.skill.id);
        shot.explode();
      },
    },
    area: { reach: 150, wave: 'fire' },
    hit: { secondClip: 'animation' },
  },
});
