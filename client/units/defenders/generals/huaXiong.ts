/** 华雄: one chop in four bursts all round him; from rank 1 it takes a share of their health. */
import { chance } from '#engine';
import { showWave } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import { strike } from '../attackCycle.ts';
import { sethitEff } from '../habits.ts';
import { livingWithin } from '../targets.ts';

const BLOODLUST = 16202;
/** At or below this share of its health, a chicken loses twice as much. */
const BEHEADING = 0.2;

skillRules.define({
  562: {
    blow(cast, target) {
      if (chance.int(0, 100) > 25) return strike(cast, target);
      const { general, skill } = cast;
      const { field, node } = general;
      const reach = 250 + general._addSkillDistance;
      sethitEff(general, skill.id);
      showWave(field.groundNode, node, reach, 'blood');
      general.addBuff(BLOODLUST);
      strike(cast, target);
      for (const enemy of livingWithin(field, node, reach)) {
        strike(cast, enemy);
        if (general.trained)
          enemy.setHPpercent(skill.id, general, enemy._curHP / enemy._maxHP <= BEHEADING ? 2 : 1);
      }
    },
  },
});
