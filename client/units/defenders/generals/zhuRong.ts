/** 祝融: her wheel jumps through six hits; her great wheel spins on the spot. */
import { skillRules } from '../../registry.ts';
import { chain, leavesBuff, sparingBigBosses, stacksBuff } from '../habits.ts';

skillRules.define({
  536: { shot: { ...chain(6), brittle: true, spins: true }, onEnemy: leavesBuff() },
  36: {
    shot: { flight: 'zone' },
    zone: { clip: 'animation', flat: true, wholePulses: true },
    onEnemy: sparingBigBosses(stacksBuff()),
  },
});
