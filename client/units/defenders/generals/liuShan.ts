/** 刘禅: one false note in five hurts the neighbours too; his song costs all near a share of their health. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { leavesBuff, sweepAround } from '../habits.ts';
import { livingWithin } from '../targets.ts';

const VERSES = 7;

skillRules.define({
  558: {
    shot: { upright: true },
    hit: {
      afterFormula({ target, attacker, skill, result, step }) {
        if (!rollsBelow(20)) return;
        // Rounded down so that damage stays whole: 101 becomes 131, not 131.3.
        result.rattack = Math.floor(result.rattack * 1.3);
        for (const enemy of livingWithin(target.field, target.node, 100)) {
          enemy.setHPpercent(skill.id, attacker);
          if (step >= 1) enemy.showXY(1.5);
        }
        if (step === 0) return 'end';
      },
    },
  },
  58: {
    start(cast) {
      const { general } = cast;
      for (let verse = 0; verse < VERSES; verse++) {
        // The verses start one second of battle apart, from 0 to 6. At a speedRate of 2 the delays
        // halve, so the last comes after 3 seconds.
        general.scheduleOnce(() => sweepAround(cast), verse / general.field.speedRate);
      }
    },
    area: { reach: 280, wave: 'gold' },
    onEnemy: leavesBuff(),
    hit: {
      afterFormula({ target, attacker, skill }) {
        // This runs for each sweep that hits, so a chicken that stays near through the whole song
        // pays its share seven times.
        target.setHPpercent(skill.id, attacker);
        target.setSkillBuff(skill.id, attacker);
        return 'end';
      },
    },
  },
});
