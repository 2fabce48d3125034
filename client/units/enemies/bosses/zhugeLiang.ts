/** 诸葛亮 may vanish behind the eight gates when he is hit; his falling stars stun three generals. */
import { appearing, playStanding, skillEffectPath } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { secondsOf, strikeGenerals, stuns } from '../deeds.ts';
import { buffOf, defineBigBoss } from '../rules.ts';
import { showSkillEffect } from './bossEffects.ts';

const EIGHT_GATES = 5031;

skillRules.define({
  [EIGHT_GATES]: {
    enemy: {
      passive: true,
      start(cast) {
        const { caster, buff } = cast;
        showSkillEffect(cast);
        // Raised at the cast and lowered after the buff's time, which is also how long
        // showSkillEffect keeps the effect standing.
        caster._isWD = true;
        caster.scheduleOnce(() => caster._isWD = false, buff?.time);
      },
    },
  },

  5032: {
    enemy: { start: strikeGenerals },
    area: { cap: 3 },
    onGeneral(general, buffs, skill) {
      stuns(general, buffs);
      const path = skillEffectPath(skill.effectID);
      // The effect's time is divided by the field's speed rate, so a 3-second buff at rate 2 shows
      // for 1.5 seconds; the stun gets the undivided buffs.
      if (path)
        playStanding(general.node, path, {
          ...appearing,
          seconds: secondsOf(buffs) / general.field.speedRate,
        });
    },
  },
});

defineBigBoss(518, {
  provoked({ caster }) {
    // The chance is rolled before readiness is asked, so a lucky roll while slot 1 isn't ready is
    // lost.
    if (rollsBelow(buffOf(EIGHT_GATES)?.glv) && caster.isReady(1)) caster.setAttack(1);
  },
});
