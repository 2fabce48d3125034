/** 徐庶: his seal tosses a chicken up; his big skill frees and guards every general, himself too. */
import { playOnce, skillEffectPath } from '../../effects/index.ts';
import { raisedDistance } from '../../geometry.ts';
import { HitFlag } from '../../records.ts';
import { skillRules } from '../../registry.ts';
import { leavesBuff } from '../habits.ts';
import { generalRules } from '../moments.ts';

skillRules.define({
  540: { shot: { flag: HitFlag.knockUp, upright: true, clip: 'a1' }, onEnemy: leavesBuff() },
  40: {
    start({ general, skill, buff }) {
      const path = skillEffectPath(skill.effectID);
      if (!path || !buff) return;
      for (const ally of general.field._szwjArr) {
        // The reach is the buff's distance, or 0 if it has none, plus what the caster's own stats
        // add.
        if (raisedDistance(general.node, ally.node) > (buff.distance ?? 0) + general._addSkillDistance)
          continue;
        // Clearing comes first, so that it cannot touch the buff given next.
        ally.setClearBuff();
        ally.addBuff(buff.id);
        playOnce(ally.node, path, { around: true });
      }
    },
  },
});

// He may cast while held, or a stun would block the very skill that lifts it. The head start is 0
// at rank 4 and 5 from rank 5 on.
generalRules.define({ 40: { castsWhileHeld: true, headStart: ({ rank }) => rank >= 5 ? 5 : 0 } });
