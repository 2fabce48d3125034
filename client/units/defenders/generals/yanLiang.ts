/** 颜良: his knife flies through the line; his big skill sends two blades round him. */
import { tween } from '#engine';
import { skillRules } from '../../registry.ts';
import { leavesBuff } from '../habits.ts';
import { generalRules } from '../moments.ts';
import { addOrbitingDarts } from '../shots/dartItem.tsx';

const DEGREES_A_SECOND = 220;

skillRules.define({
  548: { shot: { flight: 'pierce' } },
  48: {
    start({ general, skill, buff }) {
      const holder = general.nodes.dartPar;
      // While blades still circle, another cast adds none and leaves their time as it is.
      if (!buff || holder.children.length > 0) return;
      addOrbitingDarts(holder, general, skill.id, buff.dartTime ?? 0);
      tween(holder).set({ scale: 0.2 }).to(0.2, { scale: 1 }).start();
    },
    onEnemy: leavesBuff(),
  },
});

generalRules.define({
  48: {
    step({ nodes, field }, seconds) {
      // Turning the holder carries the blades round with it. A step of 0.05 s at speedRate 2 turns
      // it by 22 degrees, and the remainder keeps the angle under 360.
      nodes.dartPar.angle = (nodes.dartPar.angle + seconds * DEGREES_A_SECOND * field.speedRate) % 360;
    },
  },
});
