/** 郭嘉: his spark may leave a chicken twitching; his cloud slows all who walk into it. */
import { showRim, skillEffectPath, startBuffZone } from '../../effects/index.ts';
import type { Hit } from '../../records.ts';
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { buffRow } from '../../rows.ts';
import { raiseDamage } from '../habits.ts';

/** The hits that have won the first of the two rolls for a paralysis. */
const sparking = new WeakSet<Hit>();

skillRules.define({
  539: {
    hit: {
      beforeNumber(hit) {
        if (!rollsBelow(buffRow(hit.buffs[0])?.glv) || hit.target.isHeld('paralysis')) return;
        sparking.add(hit);
        if (hit.step === 0) return;
        raiseDamage(hit, 50);
        hit.target.setClearZYBuff();
      },
      afterNumber(hit) {
        const buff = buffRow(hit.buffs[0]);
        if (!buff || !(hit.target.isBigBoss || rollsBelow(buff.glv)) || !sparking.has(hit)) return;
        raiseDamage(hit, 50);
        hit.target.hold('paralysis', buff.time);
      },
    },
  },
  39: {
    start({ general, skill, buff }) {
      const path = skillEffectPath(skill.effectID);
      if (!path || !buff) return;
      const cloud = startBuffZone(general.nodes.effect, general, path, buff, 'enemy');
      showRim(cloud.node, buff.distance ?? 0, 'cloud');
    },
  },
});
